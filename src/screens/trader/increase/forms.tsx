/*
 * Asks for a higher limit in two form pages and a confirmation. Both pages write to
 * paguPinjamanStore and note what was typed in edited, which keptRequest.ts saves on the phone.
 * Restored brings a kept request back before either form is mounted. The first page checks its own
 * fields and opens the second; the second loads the limits on offer, checks its fields and files
 * the whole store as one request. Once that is accepted, the kept copy is dropped and the server's
 * message is shown.
 */
import { type ReactElement, useEffect } from 'react';
import {
  DateField,
  FormScreen,
  hasLength,
  type ListLoading,
  Loaded,
  LockedField,
  needed,
  type PickerItem,
  SelectField,
  TextField,
  useForm,
  useNewest,
} from '../../../components/form';
import { tell } from '../../../core/dialogs';
import { rupiah } from '../../../core/formatters';
import { openOutcome, RouterDirector } from '../../../core/navigation/RouterDirector';
import { productInProgress } from '../../../core/productInProgress';
import { loginStore } from '../../../core/stores/loginStore';
import { ResultPage, useFiling } from '../../../features/loans';
import { type PageField, PageFields, business as registered } from '../../../features/registration';
import { businessAge, Gender, gender, regions, street, typed } from '../../../features/registration/fields';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import { accepted, refusalOf, tellMissing } from '../../../network/accepted';
import { postAPIEncryptBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asNumber, listOf, recordOf } from '../../../network/readAnswer';
import { secureSubmit } from '../../../network/secureSubmit';
import { dropRequest, edited, restoreRequest } from './keptRequest';
import { BANK, limitRequest } from './limitRequest';
import { paguPinjamanStore } from './paguPinjamanStore';

const HEADER: TextKey = 'paguPinjamanHeaderPenambahan';

type Field = PageField<typeof paguPinjamanStore>;

/**
 * Name and bank are locked: limitRequest sends the constant BANK and no name. The account number
 * stays text, so the leading zeros of '0012345678' survive.
 */
const account: Field = {
  draw: form => (
    <>
      <LockedField label="LABEL_GLOBAL_NAME" value={loginStore.name} />
      <LockedField label="BANK_NAME_LABEL" value={BANK} />
      <TextField {...form.field('noRekening')} label="ACCOUNT_NUMBER" note="account_number_which" type="numeric" />
    </>
  ),
  checks: [
    needed('noRekening', 'paguPinjamanErrNoRekeningKosong'),
    { field: 'noRekening', passes: hasLength(6, 16), message: 'paguPinjamanErrNoRekeningLimit' },
  ],
};

const address = street({
  label: 'ADDRESS_BORROWER',
  street: 'empty_address',
  rt: 'paguPinjamanErrRTKosong',
  rw: 'paguPinjamanErrRWKosong',
});

const first: readonly Field[] = [account, address, regions('keeps')];
/**
 * These fields never change, so their checks are gathered once, outside the component.
 */
const firstChecks = first.flatMap(field => field.checks);

/** Draws a page once it has what was typed before the phone ended the app. */
const Restored = ({ children }: { children: ReactElement }) => (
  <Loaded title={HEADER} load={restoreRequest}>
    {() => children}
  </Loaded>
);

/** Where the money goes, and where the trader lives. */
export const PaguPinjamanData1 = () => (
  <Restored>
    <AccountAndHome />
  </Restored>
);

/**
 * A component of its own, so that useForm first runs when Restored has put the kept values into
 * the store.
 */
function AccountAndHome() {
  const form = useForm(paguPinjamanStore, firstChecks, { allAtOnce: true }, edited);
  // A failed check stops here. The next page needs no parameters, since it works on the same
  // store.
  const next = () => form.check() && RouterDirector('BORROWER_PAGU_PINJAMAN_DATA_2');
  return (
    <FormScreen title={HEADER} submitLabel="next_button" line="next_person_limit" onSubmit={next}>
      <PageFields fields={first} form={form} />
    </FormScreen>
  );
}

const birthplace = typed('placeOfBirth', 'place_of_birthValid', { label: 'place_of_birth' });

/**
 * Only the drawing is replaced, for another label; the checks of gender stay.
 */
const sex: Field = { ...gender, draw: form => <Gender form={form} label="gender" /> };

const birthDate: Field = {
  draw: form => <DateField {...form.field('tglInMilis')} ofBirth label="birth_date" placeholder="birth_date" />,
  checks: [needed('tglInMilis', 'birth_dateValid')],
};

/**
 * '081299990000' passes all three checks: it isn't empty, its 12 digits lie within the length, and
 * it starts with 08. '628129999000' is as long but fails the last one.
 */
const otherPhone: Field = {
  draw: form => (
    <TextField {...form.field('noHandphone')} label="paguPinjamanHandphoneLabel" type="phone-pad" length={13} />
  ),
  checks: [
    needed('noHandphone', 'HANDPHONE_REQUIRED'),
    { field: 'noHandphone', passes: hasLength(10, 14), message: 'HANDPHONE_INVALID' },
    { field: 'noHandphone', passes: number => number.startsWith('08'), message: 'PHONE_NUMBER_START' },
  ],
};

const business = typed('namaUsaha', 'paguPinjamanErrNamaUsahaKosong', { label: 'paguPinjamanNamaUsahaLabel' });

/** How long he has it is that of his registration. */
const age: Field = {
  ...businessAge,
  checks: [needed('lamaUsahaCode', 'paguPinjamanErrTahunLebih')],
};

const readLimits = recordOf({ plafonAmount: listOf(recordOf({ amount: asNumber })) });

/** What the trader may ask for. */
async function loadLimits() {
  const data = { idProduct: productInProgress().id };
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_UPGRADE_PLAFON_DATA, { data, reads: readLimits });
  tellMissing(answer, 'PLAFON LIST');
  const limits = accepted(answer)?.value.plafonAmount;
  // As long as the answer is accepted an empty list is kept as it is; otherwise the result of
  // refusalOf is returned instead of options.
  return limits?.map(({ amount }) => ({ pickerName: rupiah(amount), pickerValue: amount })) ?? refusalOf(answer);
}

/**
 * Built by a function, because the options and the loading state change between renders while the
 * check stays the same.
 */
const limitFrom = (limits: readonly PickerItem[], loading: ListLoading): Field => ({
  draw: form => (
    <SelectField
      {...form.field('pilihPlafon')}
      label="paguPinjamanPlafonLabel"
      placeholder="dataPengajuanPlafonTitlePopUp"
      title="dataPengajuanPlafonTitlePopUp"
      options={limits}
      loading={loading}
    />
  ),
  checks: [needed('pilihPlafon', 'paguPinjamanErrPlafonKosong')],
});

/** Who the trader is, and the limit that he asks for. */
export const PaguPinjamanData2 = () => (
  <Restored>
    <PersonAndLimit />
  </Restored>
);

function PersonAndLimit() {
  const { value: limits = [], isAsking, hasFailed, refusal, ask } = useNewest(loadLimits);
  useEffect(() => {
    // The store of businesses may hold a farmer's.
    const { lamaUsaha, lamaUsahaCode } = registered.record();
    // Emptying pilihPlafon keeps a limit from an earlier visit from being sent without a new
    // choice. The age is copied only if the registration has one: an empty lamaUsaha spreads
    // nothing, and the restored age stays. This runs after Restored is done, so a registered age
    // wins over a kept one.
    Object.assign(paguPinjamanStore, { pilihPlafon: '', ...(lamaUsaha && { lamaUsaha, lamaUsahaCode }) });
    void ask();
  }, [ask]);
  const fields: readonly Field[] = [
    birthplace,
    sex,
    birthDate,
    otherPhone,
    business,
    age,
    limitFrom(limits, { isAsking, hasFailed, refusal, retry: () => void ask() }),
  ];
  // Gathered on each render, as the limit field is built anew each time.
  const checks = fields.flatMap(field => field.checks);
  const form = useForm(paguPinjamanStore, checks, { allAtOnce: true }, edited);
  const { file, unknownOutcome } = useFiling('increase');

  async function submit() {
    // Only the fields of this page are checked; AccountAndHome has checked its own before opening
    // it.
    if (!form.check()) {
      tell(t('limit_invalid'));
      return;
    }
    // The draft covers the whole store, so the account, the address and the photos go along with
    // what this page shows.
    const request = limitRequest(form.draft);
    const answer = await file(options => secureSubmit('BORROWER_UPGRADE_PLAFON_PROCESS2', request, options));
    // After a refusal or a lost answer the function ends here, and what was typed stays kept for
    // another try.
    if (!answer) return;
    // This must wait for the answer: dropped any earlier, the typed data would be gone after a
    // failed attempt.
    dropRequest();
    // The confirmation takes no parameters and reads the message from the store, so it is written
    // before that page opens.
    paguPinjamanStore.paguPinjamanResult = answer.message;
    openOutcome('BORROWER_PAGU_PINJAMAN_CONFIRMATION');
  }
  return (
    <FormScreen title={HEADER} submitLabel="next_button" line="next_filed" onSubmit={() => void submit()}>
      <PageFields fields={fields} form={form} />
      {unknownOutcome}
    </FormScreen>
  );
}

/**
 * The verdict is fixed at 'waits' and not worked out from an answer as in CreatePlafonResult; only
 * the message varies.
 */
export const PaguConfirmation = () => (
  <ResultPage
    title="paguPinjamanHeaderPengajuan"
    verdict="waits"
    message={paguPinjamanStore.paguPinjamanResult}
    next={() => RouterDirector('DASHBOARD_BORROWER')}
  />
);
