import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type Check,
  type Form,
  FormHeading,
  type FormPageProps,
  FormScreen,
  hasLength,
  Loaded,
  LockedField,
  needed,
  SelectField,
  TextField,
  useForm,
  useNewest,
  type Wording,
} from '../../components/form';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import { isSuccess } from '../../network/answer';
import { loadLookup } from '../lookups';
import { learnUserInfo } from '../serverData/refreshUserInfo';
import { submitForm } from '../submitForm';
import { accountNumber, bankOfAccount, id } from './conversions';
import { createSection, type Section, type SectionSettings } from './createSection';
import { isSameText } from './sectionRows';

type BankDraft = Pick<typeof onBoardingBorrowerStore, 'bankName' | 'bankNameVal' | 'accountNumber'>;

/** The account to which loans are paid out. Products differ in their calls, in the locks and in what goes along. */
export const bankSection = (
  settings: Pick<SectionSettings<BankDraft>, 'load' | 'save'> & Partial<SectionSettings<BankDraft>>,
): Section<BankDraft> => {
  const section = createSection<BankDraft>({
    name: 'bank',
    draft: onBoardingBorrowerStore,
    rows: {
      bankName: { load: 'nomorRekening', as: bankOfAccount, id: 'bankNameVal' },
      bankNameVal: { load: 'bankId', save: 'bankId', as: id },
      accountNumber: { load: 'nomorRekening', save: 'nomorRekening', as: accountNumber },
    },
    opensAt: ['TRUE', 'true'],
    ...settings,
  });
  /** The last save got no answer: the next record tells whether it arrived. */
  let isInDoubt = false;
  /** Before a cash loan he is asked about the account that the server has taken, whichever product he gave it for. */
  const learnAccount = () => {
    const { bankName, accountNumber } = section.record();
    if (accountNumber) learnUserInfo({ bankName, accountNumber });
  };
  return {
    ...section,
    async load(heard) {
      const loaded = await section.load(heard);
      if (loaded !== true) return loaded;
      if (isInDoubt && !section.isUnsaved()) learnAccount();
      isInDoubt = false;
      return true;
    },
    async save(instead) {
      const answer = await section.save(instead);
      isInDoubt = answer.kind === 'none';
      if (isSuccess(answer)) learnAccount();
      return answer;
    },
  };
};

const checks: Check<BankDraft>[] = [
  needed('bankNameVal', 'bank_unknown'),
  needed('accountNumber', 'account_number_empty'),
  { field: 'accountNumber', passes: hasLength(6, 16), message: 'account_number_length' },
];

interface Settings {
  section: Section<BankDraft>;
  next: PlainDestination;
  /** Any bank can be chosen. Otherwise it is the one on record, or the partner bank; he chooses where neither is known. */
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
    <Loaded {...page} load={() => loadSection(settings.section)}>
      {() => <Fields {...settings} page={page} />}
    </Loaded>
  );
}

function loadSection({ load }: Section<BankDraft>) {
  // Needed next, and kept for a while.
  void loadLookup('bank');
  return load();
}

/** The banks, and among them the one on record; without its id nothing may be saved, as money will go there. */
function useBanks(form: Form<BankDraft>, { isStored }: Section<BankDraft>) {
  const { value: options, isAsking, hasFailed, refusal, ask } = useNewest(loadLookup);
  const load = async () => {
    const banks = await ask('bank');
    const { bankNameVal, bankName } = form.draft;
    // A first account is one at the partner bank.
    const name = bankName || (isStored('accountNumber') ? '' : t('BANK_NAME_BORROWER'));
    const bank = banks?.find(({ pickerValue, pickerName }) =>
      bankNameVal === '' ? isSameText(pickerName, name) : isSameText(pickerValue, bankNameVal),
    );
    if (bank) form.fill({ bankName: bank.pickerName, bankNameVal: bank.pickerValue });
    else if (banks && bankNameVal === '') form.fill({ bankName: '' });
  };
  const retry = () => form.waitFor(load(), 'bankNameVal');
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(retry, []);
  const isUnknown = hasFailed || (options !== undefined && form.draft.bankName === '');
  return { isUnknown, options: options ?? [], loading: { isAsking, hasFailed, refusal, retry } };
}

const Fields = observer(function Fields({ section, next, picks, top, line, page }: Settings & { page: FormPageProps }) {
  const form = useForm(section.draft, checks, { isLocked: section.isLocked }, section.edited);
  const bank = form.choice('bankName', 'bankNameVal');
  const { isUnknown, ...banks } = useBanks(form, section);
  const submit = () => {
    if (banks.loading.hasFailed) banks.loading.retry();
    return submitForm(
      form,
      () => section.save(),
      () => RouterDirector(next),
      { text: 'loading_save' },
    );
  };
  return (
    <FormScreen {...page} line={line} isUnsaved={section.isUnsaved} onSubmit={submit}>
      {top}
      <FormHeading text="why_bank" />
      {/* Without its list, also the one bank that is given says so, and a tap asks for it again. What he chose stays open. */}
      {picks || isUnknown || section.edited.has('bankName') ? (
        <SelectField {...bank} searchable label="bank_name" placeholder="bank_name" {...banks} />
      ) : (
        <LockedField
          label="BANK_NAME_LABEL"
          placeholder="BANK_NAME_BORROWER"
          value={section.draft.bankName}
          error={bank.field.error}
        />
      )}
      <LockedField label="ACCOUNT_BANK_NAME_LABEL" value={informationStoreBorrower.name} />
      <TextField
        {...form.field('accountNumber')}
        label="ACCOUNT_NUMBER"
        note="account_number_which"
        type="numeric"
        length={picks && 16}
        inputUngrouped
      />
      {picks && (
        <>
          <View style={styles.line} />
          <Text textLabel={t('LABEL_GLOBAL_ATTENTION')} kind="body" role="heading" />
          <Text textLabel={t('bankDrawdownInfo')} kind="small" />
          <Text textLabel={t('validBankText')} kind="small" />
        </>
      )}
    </FormScreen>
  );
});

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: Colors.SHADE_GREY } });
