/*
 * Builds the fields of a borrower's job, which a page picks and orders as its product needs. Most
 * come from the makers `typed` and `listed`; the pay day, the office phone and the length of work
 * draw themselves, as they have ranges or rules of their own. The pay day and the length of work
 * come in two variants each, which share their checks through `payDayFrom` and `workTime`. The
 * values stay strings in the draft, also where they are numbers.
 */
import {
  FieldRow,
  FormHeading,
  type FormPart,
  needed,
  type PickerItem,
  SelectField,
  TextField,
} from '../../../components/form';
import { DigitSeperatorInput } from '../../../core/formatters';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import type { PageField } from '../SectionPage';
import { street } from './addressFields';
import type { JobDraft } from './drafts';
import { listed, typed } from './makers';

type Field = PageField<JobDraft>;

/**
 * Ends both the list of days and the range in the check, so the two can't drift apart.
 */
const LAST_DAY = 31;
/** 0 stands for no fixed day. */
const noDay = { pickerValue: '0', pickerName: t('pay_day_open') };

/**
 * Both ends are included, hence the + 1: `numbers(0, 11)` gives twelve items, "0" to "11".
 */
const numbers = (from: number, to: number): PickerItem[] =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index)).map(number => ({
    pickerValue: number,
    pickerName: number,
  }));

export const companyName: Field = typed('officeName', 'errBorrowerEmployeeDataCompanyName', {
  label: 'borrowerEmployeeDataCompanyName',
  type: 'NumericAlphabetic',
});

/** Sent by its name. */
export const industry: Field = listed(['industry'], 'errBorrowerEmployeeDataCompanyCategory', {
  list: 'industry',
  keepsUnknown: true,
  label: 'borrowerEmployeeDataCompanyCategory',
  placeholder: 'borrowerEmployeeDataCompanyCategory',
});

export const salary: Field = typed('salary', 'errBorrowerEmployeeDataSalary', {
  label: 'borrowerEmployeeDataSalary',
  placeholder: { text: 'Rp.' },
  type: 'numeric',
  // The language is asked for at each formatting, not once when the module loads.
  format: digits => DigitSeperatorInput(digits, t('languageType')),
});

const payDayNeeded = needed('salaryPaymentDate', 'errBorrowerEmployeeDataSalaryDatePayment');
/**
 * An empty day becomes 0 in `Number`, which `payDayFrom(0)` lets pass, so `payDayNeeded` has to
 * stand beside it. "0" passes from 0 but not from 1, "32" fails in both, and text that is no
 * number becomes NaN, which fails every comparison.
 */
const payDayFrom = (first: number) =>
  ({
    field: 'salaryPaymentDate',
    passes: (day: string) => Number(day) >= first && Number(day) <= LAST_DAY,
    message: 'errBorrowerEmployeeDataSalaryDatePaymentRange',
  }) as const;

export const payDay: Field = {
  draw: form => (
    <SelectField
      {...form.field('salaryPaymentDate')}
      label="borrowerEmployeeDataSalaryDatePayment"
      placeholder="borrowerEmployeeDataSalaryDatePaymentBetween"
      options={[noDay, ...numbers(1, LAST_DAY)]}
    />
  ),
  checks: [payDayNeeded, payDayFrom(0)],
};

/** An older form has it typed, and knows no open day. */
export const typedPayDay: Field = {
  draw: form => (
    <TextField
      {...form.field('salaryPaymentDate')}
      label="borrowerEmployeeDataSalaryDatePayment"
      placeholder="borrowerEmployeeDataSalaryDatePaymentBetween"
      type="numeric"
      length={2}
    />
  ),
  checks: [payDayNeeded, payDayFrom(1)],
};

/**
 * The texts replace the default of `street` as a whole, so the messages are given again although
 * only the label and the `type` differ.
 */
export const officeStreet = street({
  label: 'addressOffice',
  street: 'LABEL_STREET_ERROR',
  rt: 'LABEL_RT_ERROR',
  rw: 'LABEL_RW_ERROR',
  type: 'street',
});

/**
 * "021…" passes the second check, "08…" doesn't. The length is checked as well as given to the
 * field, which also covers a number that was loaded and not typed.
 */
export const officePhone: Field = {
  draw: form => (
    <TextField {...form.field('officePhone')} label="borrowerEmployeeDataCompanyPhone" type="numeric" length={13} />
  ),
  checks: [
    needed('officePhone', 'company_phone_empty'),
    { field: 'officePhone', passes: phone => !phone.startsWith('08'), message: 'company_phone_not_mobile' },
    { field: 'officePhone', passes: phone => phone.length <= 13, message: 'invalid_phone_number' },
  ],
};

/**
 * The check is on `jobId`, which is what the employment section saves; `job` is the name that goes
 * with it.
 */
export const jobTitle: Field = listed(['job', 'jobId'], 'errBorrowerEmployeeDataJobTitle', {
  list: 'position',
  label: 'borrowerEmployeeDataJobTitle',
  placeholder: 'borrowerEmployeeDataJobTitle',
});

export const employmentStatus: Field = listed(
  ['employmentStatus', 'employmentStatusId'],
  'errBorrowerEmployeeDataEmployeeStatus',
  {
    list: 'employmentStatus',
    label: 'borrowerEmployeeDataEmployeeStatus',
    placeholder: 'borrowerEmployeeDataEmployeeStatus',
  },
);

const workTime = (noYears: TextKey, noMonths = noYears): Field => ({
  // `LengthOfWork` is defined further down, which works because `draw` runs only after the module
  // has loaded.
  draw: form => <LengthOfWork form={form} />,
  checks: [needed('workExperienceYearName', noYears), needed('workExperienceMonthName', noMonths)],
});

export const lengthOfWork = workTime(
  'errBorrowerEmployeeDataLengthOfWorkYear',
  'errBorrowerEmployeeDataLengthOfWorkMonth',
);

/** With one message for both. */
export const lengthOfWorkAsOne = workTime('errBorrowerEmployeeDataLengthOfWork');

/**
 * The "0" in each field is a placeholder, not a value: who has worked for less than a year still
 * has to pick 0 years. Months end at 11, as twelve make a year.
 */
const LengthOfWork = ({ form }: { form: FormPart<JobDraft> }) => (
  <>
    <FormHeading text="borrowerEmployeeDataLenghOfWork" />
    <FieldRow>
      <SelectField
        {...form.field('workExperienceYearName')}
        label="LABEL_GLOBAL_YEAR"
        title="list_years"
        placeholder={{ text: '0' }}
        options={numbers(0, 40)}
      />
      <SelectField
        {...form.field('workExperienceMonthName')}
        label="LABEL_GLOBAL_MONTHS"
        title="list_months"
        placeholder={{ text: '0' }}
        options={numbers(0, 11)}
      />
    </FieldRow>
  </>
);
