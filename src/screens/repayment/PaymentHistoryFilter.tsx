/*
 * Shows the form that picks status, payment status, product and period for the loan history. One
 * background request fetches the options of all three select fields, while the form's draft holds
 * what is chosen. Searching doesn't ask the server here: it opens the history with a copy of the
 * draft, and that screen makes the request.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import {
  DateField,
  FieldRow,
  FormScreen,
  type PickerItem,
  SelectField,
  useForm,
  useNewest,
} from '../../components/form';
import { tellNatively } from '../../core/dialogs';
import { openHome } from '../../core/navigation/openHome';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { t } from '../../i18n/t';
import { accepted, refusalOf, tellMissing, tellOf } from '../../network/accepted';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asFilled, listOf, type Reader, recordOf } from '../../network/readAnswer';
import { firstFilter } from './paymentFilter';

/**
 * Both parts must be filled.
 */
const readItem = recordOf({ key: asFilled, value: asFilled });
/**
 * The server's `value` is what the user reads, its `key` what is sent back: { key: 'A', value:
 * 'Active' } becomes { pickerName: 'Active', pickerValue: 'A' }. A list that can't be read stays
 * undefined.
 */
const readItems: Reader<PickerItem[]> = sent =>
  listOf(readItem)(sent)?.map(({ key, value }) => ({ pickerName: value, pickerValue: key }));
/**
 * Turns a list that is absent or can't be read into an empty one, so it doesn't count as a
 * failure.
 */
const readIfSent: Reader<PickerItem[]> = sent => readItems(sent) ?? [];

/**
 * Only the statuses are read strictly; the other two lists may be left out of the answer.
 */
const readChoices = recordOf({
  loanHistoryStatus: readItems,
  overdueStatusFilter: readIfSent,
  productFilter: readIfSent,
});

/**
 * Gives the choices, or else what `refusalOf` makes of the answer, so that the fields can show why
 * there are none.
 */
async function loadChoices() {
  const answer = await postAPIBackground(Endpoints.NEW_LOOKUP_HISTORY, { reads: readChoices });
  tellMissing(answer, 'HISTORY');
  const choices = accepted(answer)?.value;
  // An empty list of statuses still counts as an answer, so it is told in a dialog. The other two
  // may be empty without a word.
  if (choices?.loanHistoryStatus.length === 0) tellOf(answer, () => void tellNatively('', t('kit_empty_list')));
  return choices ?? refusalOf(answer);
}

/** These loans have no payment that could be late. */
const WITHOUT_PAYMENT = ['ON_PROCESS', 'CLOSED'];

/** Chooses what the loan history shows. */
export const PaymentHistoryFilter = observer(function PaymentHistoryFilter({
  defaultFilterPayment,
}: ScreenParams['PaymentHistoryFilter']) {
  // Starts from the filter it was opened with, or from `firstFilter()` when it was opened without
  // one.
  const form = useForm(defaultFilterPayment ?? firstFilter(), []);
  const { value, isAsking, hasFailed, refusal, ask } = useNewest(loadChoices);
  // `void` matters: React takes what an effect returns for its cleanup, and a promise is none.
  useEffect(() => void ask(), [ask]);
  // Shared by the three select fields, since one request serves them all; a retry from one of them
  // renews the options of each.
  const loading = { isAsking, hasFailed, refusal, retry: () => void ask() };
  // The spread gives the history an object of its own instead of the form's draft.
  const search = () => RouterDirector('LOAN_PAYMENT_HISTORY', { defaultFilterPayment: { ...form.draft } });
  return (
    <FormScreen
      look="white"
      title="PAYMENT_HISTORY_TITLE"
      back={openHome}
      submitLabel="search_button"
      onSubmit={search}
    >
      <SelectField
        label="filter_label_loan_status"
        options={value?.loanHistoryStatus ?? []}
        loading={loading}
        {...form.choice('pickerFundLabel', 'pickerFundValue')}
      />
      <SelectField
        label="filter_label_payment_status"
        options={value?.overdueStatusFilter ?? []}
        loading={loading}
        disabled={WITHOUT_PAYMENT.includes(form.draft.pickerFundValue)}
        {...form.choice('pickerPaymentLabel', 'pickerPaymentValue')}
      />
      <SelectField
        label="filter_label_product"
        options={value?.productFilter ?? []}
        loading={loading}
        {...form.choice('pickerProductLabel', 'pickerProductValue')}
      />
      <FieldRow days title="filter_label_periode">
        <DateField titled label="kit_period_from" {...form.field('pickerfilterDateFrom')} />
        <DateField titled label="kit_period_until" {...form.field('pickerfilterDateTo')} />
      </FieldRow>
    </FormScreen>
  );
});
