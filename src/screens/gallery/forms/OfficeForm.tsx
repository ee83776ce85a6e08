/*
 * Tries out a form about somebody's work, in which one field can have several checks. `useForm`
 * joins the empty `office` draft with the `checks`, the fields bind to it by name, and
 * `submitForm` is handed both the form and `sampleSave`. The salary is passed through a formatter
 * that depends on the current language. Years and months are picked from generated lists in which
 * 0 is a valid answer, so empty and zero must be kept apart throughout.
 */
import { observer } from 'mobx-react-lite';
import { needed } from '../../../components/form/checks';
import { FieldRow } from '../../../components/form/FieldRow';
import type { Check } from '../../../components/form/Form';
import { FormScreen } from '../../../components/form/FormScreen';
import { SelectField } from '../../../components/form/SelectField';
import { submitForm } from '../../../components/form/submitForm';
import { TextField } from '../../../components/form/TextField';
import { useForm } from '../../../components/form/useForm';
import { DigitSeperatorInput } from '../../../core/formatters';
import { CustomAlert } from '../../../core/overlays/CustomAlert';
import { t } from '../../../i18n/t';
import { choices, sampleSave } from './sampleChoices';

/**
 * The two experience fields start as an empty string and not as 0, because 0 is an answer that can
 * be picked.
 */
const office = {
  officeName: '',
  industry: '',
  industryCode: '' as string | number,
  salary: '',
  salaryPaymentDate: '',
  officePhone: '',
  workExperienceYear: '' as string | number,
  workExperienceMonth: '' as string | number,
};
type Office = typeof office;

/**
 * Payment day and phone have two entries each, the one for an empty field first, so that an empty
 * field and a wrong value have messages of their own.
 */
const checks: Check<Office>[] = [
  needed('officeName', 'errBorrowerEmployeeDataCompanyName'),
  needed('industry', 'errBorrowerEmployeeDataCompanyCategory'),
  needed('salary', 'errBorrowerEmployeeDataSalary'),
  needed('salaryPaymentDate', 'errBorrowerEmployeeDataSalaryDatePayment'),
  {
    field: 'salaryPaymentDate',
    // '1' and '31' pass, '0' and '32' don't. Text that is no number becomes NaN, for which both
    // comparisons are false, so it is refused too.
    passes: day => Number(day) >= 1 && Number(day) <= 31,
    message: 'errBorrowerEmployeeDataSalaryDatePaymentRange',
  },
  needed('officePhone', 'company_phone_empty'),
  { field: 'officePhone', passes: phone => !phone.startsWith('08'), message: 'company_phone_not_mobile' },
  needed('workExperienceYear', 'errBorrowerEmployeeDataLengthOfWorkYear'),
  needed('workExperienceMonth', 'errBorrowerEmployeeDataLengthOfWorkMonth'),
];

/**
 * Counts from 0 up to one less than `count`: `numbers(12)` offers 0 to 11 months, since twelve
 * would be a year, and `numbers(41)` offers 0 to 40 years.
 */
const numbers = (count: number) =>
  Array.from({ length: count }, (_, pickerValue) => ({ pickerValue, pickerName: String(pickerValue) }));
const industries = choices('Perdagangan', 'Pertanian', 'Jasa keuangan dan asuransi', 'Pendidikan');

/** Several rules for one field, an amount that is grouped while it is typed, and zero as a real choice. */
export const OfficeForm = observer(function OfficeForm() {
  const form = useForm(office, checks);
  return (
    <FormScreen
      title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
      submitLabel="next_button"
      onSubmit={() => submitForm(form, sampleSave, () => CustomAlert('Tersimpan'))}
    >
      <TextField label="borrowerEmployeeDataCompanyName" type="NumericAlphabetic" {...form.field('officeName')} />
      <SelectField
        label="borrowerEmployeeDataCompanyCategory"
        options={industries}
        {...form.choice('industry', 'industryCode')}
      />
      <TextField
        label="borrowerEmployeeDataSalary"
        placeholder={{ text: 'Rp.' }}
        type="numeric"
        format={text => DigitSeperatorInput(text, t('languageType'))}
        {...form.field('salary')}
      />
      <TextField
        label="borrowerEmployeeDataSalaryDatePayment"
        placeholder="borrowerEmployeeDataSalaryDatePaymentBetween"
        type="numeric"
        length={2}
        {...form.field('salaryPaymentDate')}
      />
      <TextField label="borrowerEmployeeDataCompanyPhone" type="numeric" length={13} {...form.field('officePhone')} />
      <FieldRow>
        <SelectField label={{ text: 'Tahun bekerja' }} options={numbers(41)} {...form.field('workExperienceYear')} />
        <SelectField label={{ text: 'Bulan bekerja' }} options={numbers(12)} {...form.field('workExperienceMonth')} />
      </FieldRow>
    </FormScreen>
  );
});
