import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import {
  type Check,
  FormHeading,
  type FormPageProps,
  FormScreen,
  hasLength,
  Loaded,
  LockedField,
  needed,
  type PickerItem,
  SelectField,
  submitForm,
  TextField,
  useForm,
  type Wording,
} from '../../components/form';
import { Text } from '../../components/Text';
import { Sizes } from '../../components/theme/sizes';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import { loadLookup } from '../lookups';
import { accountNumber, bankOfAccount, id } from './conversions';
import { createSection, type Section, type SectionSettings } from './createSection';

type BankDraft = Pick<typeof onBoardingBorrowerStore, 'bankName' | 'bankNameVal' | 'accountNumber'>;

/** The account to which loans are paid out. Products differ in their calls, in the locks and in what goes along. */
export const bankSection = (
  settings: Pick<SectionSettings<BankDraft>, 'load' | 'save'> & Partial<SectionSettings<BankDraft>>,
): Section<BankDraft> =>
  createSection<BankDraft>({
    name: 'bank',
    draft: onBoardingBorrowerStore,
    rows: {
      bankName: { load: 'nomorRekening', as: bankOfAccount },
      bankNameVal: { load: 'bankId', save: 'bankId', as: id },
      accountNumber: { load: 'nomorRekening', save: 'nomorRekening', as: accountNumber },
    },
    opensAt: ['TRUE', 'true'],
    ...settings,
  });

const checks: Check<BankDraft>[] = [
  needed('bankNameVal', 'bank_unknown'),
  needed('accountNumber', 'account_number_empty'),
  { field: 'accountNumber', passes: hasLength(6, 16), message: 'account_number_length' },
];

interface Settings {
  section: Section<BankDraft>;
  next: PlainDestination;
  /** Any bank can be chosen. Otherwise it is the one on record, or the partner bank. */
  picks?: true;
  /** Above the fields. */
  top?: ReactNode;
  /** Above the button: what comes next. */
  line?: Wording;
}

export function BankPage({
  title = 'register_as_borrower',
  look,
  back,
  ...settings
}: Settings & Partial<FormPageProps>) {
  const page: FormPageProps = { title, look, back };
  return (
    <Loaded {...page} load={() => loadBanks(settings.section)}>
      {banks => <Fields {...settings} page={page} banks={banks} />}
    </Loaded>
  );
}

/** The banks, and among them the one on record; without its id nothing may be saved, as money will go there. */
async function loadBanks({ load, draft }: Section<BankDraft>): Promise<readonly PickerItem[] | undefined> {
  const [isLoaded, banks] = await Promise.all([load(), loadLookup('bank')]);
  if (!isLoaded || !banks) return undefined;
  const { bankNameVal } = draft;
  const bank = banks.find(({ pickerValue, pickerName }) =>
    bankNameVal === '' ? pickerName === t('BANK_NAME_BORROWER') : String(pickerValue) === String(bankNameVal),
  );
  if (bank) Object.assign(draft, { bankName: bank.pickerName, bankNameVal: bank.pickerValue });
  return banks;
}

const Fields = observer(function Fields({
  section,
  next,
  picks,
  top,
  line,
  banks,
  page,
}: Settings & { page: FormPageProps; banks: readonly PickerItem[] }) {
  const form = useForm(section.draft, checks, { isLocked: section.isLocked }, section.edited);
  const bank = form.choice('bankName', 'bankNameVal');
  return (
    <FormScreen {...page} line={line} onSubmit={() => submitForm(form, section.save, () => RouterDirector(next))}>
      {top}
      <FormHeading text="why_bank" />
      {picks ? (
        <SelectField {...bank} searchable label="bank_name" placeholder="bank_name" options={banks} />
      ) : (
        <LockedField label="BANK_NAME_LABEL" value={section.draft.bankName} error={bank.field.error} />
      )}
      <LockedField label="ACCOUNT_BANK_NAME_LABEL" value={informationStoreBorrower.name} />
      <TextField
        {...form.field('accountNumber')}
        label="ACCOUNT_NUMBER"
        note="account_number_which"
        type="numeric"
        length={picks && 16}
      />
      {picks && (
        <>
          <Text textLabel={t('bankDrawdownInfo')} textSize={Sizes.fnt_3} />
          <Text textLabel={t('validBankText')} textSize={Sizes.fnt_3} />
        </>
      )}
    </FormScreen>
  );
});
