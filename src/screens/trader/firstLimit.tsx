/*
 * Lets a trader choose his first limit, files it and shows the server's verdict. CreatePlafon
 * loads the amounts on offer, checks the choice and sends it through useFiling. The answer then
 * travels as a screen parameter to CreatePlafonResult, which works out the verdict and the next
 * screen from it.
 */
import { useEffect } from 'react';
import { type Check, FormHeading, FormScreen, needed, SelectField, useForm, useNewest } from '../../components/form';
import { rupiah } from '../../core/formatters';
import { openOutcome, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { productInProgress } from '../../core/productInProgress';
import { dataPengajuanPlafonStore } from '../../core/stores/dataPengajuanPlafonStore';
import { ResultPage, useFiling, verdictOf } from '../../features/loans';
import { t } from '../../i18n/t';
import { accepted, refusalOf } from '../../network/accepted';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asNumber, listOf, recordOf } from '../../network/readAnswer';
import { secureSubmit } from '../../network/secureSubmit';

const checks: Check<typeof dataPengajuanPlafonStore>[] = [
  needed('approvalAmount', 'dataPengajuanPlafonPaguPinjamanErr'),
];

const readLimits = recordOf({ plafon: listOf(recordOf({ amount: asNumber })) });

async function loadLimits() {
  const answer = await postAPIEncryptBackground(Endpoints.LOAN_LIST, { reads: readLimits });
  const limits = accepted(answer)?.value.plafon;
  // An amount of 1500000 becomes the name 'Rp 1.500.000' with the value 1500000. An accepted but
  // empty list stays an empty list; refusalOf steps in only when nothing was accepted.
  return limits?.map(({ amount }) => ({ pickerName: rupiah(amount), pickerValue: amount })) ?? refusalOf(answer);
}

/** The trader, whose registration is complete, asks for his first limit. */
export function CreatePlafon() {
  const form = useForm(dataPengajuanPlafonStore, checks);
  // Until a list has arrived the field gets an empty one, while isAsking, hasFailed and refusal
  // tell it why.
  const { value: limits = [], isAsking, hasFailed, refusal, ask } = useNewest(loadLimits);
  const { file, unknownOutcome } = useFiling('limit');
  useEffect(() => void ask(), [ask]);

  async function submit() {
    // Nothing is built or sent before the check passes, so the request below can count on a chosen
    // amount.
    if (!form.check()) return;
    const { approvalAmount } = form.draft;
    // The amount goes out in two forms: 1500000 gives amount '1500000' and valueCeiling 1500000.
    const request = {
      amount: String(approvalAmount),
      valueCeiling: approvalAmount,
      loanProductId: productInProgress().id,
    };
    // A refusal has its page too.
    const answer = await file(options => secureSubmit('LOAN_SUBMIT3', request, options), { accepts: Boolean });
    // Without an answer there is nothing for the result page to show, so the form stays open.
    if (answer) openOutcome('CREATE_PLAFON_RESULT', { data: answer });
  }

  return (
    <FormScreen title="dataPengajuanPlafonPaguPinjaman" onSubmit={() => void submit()}>
      <FormHeading text="limit_choose" />
      <SelectField
        {...form.choice('amount', 'approvalAmount')}
        label="dataPengajuanPlafonPaguPinjaman"
        placeholder="dataPengajuanPlafonPaguPinjaman"
        options={limits}
        loading={{ isAsking, hasFailed, refusal, retry: () => void ask() }}
      />
      {unknownOutcome}
    </FormScreen>
  );
}

/** What the server said to it; an approved limit leads on to the loan. */
export function CreatePlafonResult({ data }: ScreenParams['CreatePlafonResult']) {
  // The verdict is worked out once, so that the line about the next step and the route agree:
  // 'approved' promises the loan and opens it, and any other verdict leads to the dashboard
  // without that line.
  const verdict = verdictOf(data);
  return (
    <ResultPage
      title="plafon_filling_data"
      verdict={verdict}
      message={data.message}
      button="submit_button"
      line={verdict === 'approved' ? { text: t('next_step', { step: t('then_loan') }) } : undefined}
      next={() => RouterDirector(verdict === 'approved' ? 'CREATE_LOAN' : 'DASHBOARD_BORROWER')}
    />
  );
}
