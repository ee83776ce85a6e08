/*
 * Shows the order kept in `emoneyStore` and takes it through its last steps. The pay button asks
 * the server for the card's limit, then `step` moves from the terms to the PIN. An accepted PIN
 * closes the pad and sends the purchase through the gate. Leaving the page or declining puts
 * `step` back to undefined, and the order stays in the store.
 */
import { useState } from 'react';
import { Dialog } from '../../../components/Dialog';
import { Foot } from '../../../components/Foot';
import { Page } from '../../../components/Page';
import { Text } from '../../../components/Text';
import { TermCondition } from '../../../components/terms/TermCondition';
import { tell } from '../../../core/dialogs';
import { gates } from '../../../core/navigation/gates';
import { openOutcome, RouterDirector } from '../../../core/navigation/RouterDirector';
import { rememberTurn } from '../../../core/navigation/turn';
import { useVisits } from '../../../core/navigation/useOnTop';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { loginStore } from '../../../core/stores/loginStore';
import { usePinEntry } from '../../../features/credentials/usePinEntry';
import { renewSession } from '../../../features/session/serverSession';
import { t } from '../../../i18n/t';
import { accepted } from '../../../network/accepted';
import { postAPI, postAPIEncryptV2 } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asRecord, asText } from '../../../network/readAnswer';
import { logPost } from '../../../network/remoteLog';
import { isBought, sendPurchase } from '../sendPurchase';
import { usePurchaseGate } from '../usePurchaseGate';
import { CardAdvice } from './CardAdvice';
import { emoneyStore } from './emoneyStore';
import { PinPad } from './PinPad';
import { SummaryRows } from './SummaryRows';

/**
 * Used for the back key and after a refused purchase, whose message is told first.
 */
const backToForm = () => RouterDirector('PURCHASE_PREPAID_EMONEY');

/** Whether the card can take so much; a refusal has been told. */
async function fitsCard(): Promise<boolean> {
  const { cardNumber, typeBank, productPrice } = emoneyStore;
  const answer = await postAPI(Endpoints.CHECK_LIMIT_EMONEY, {
    fields: {
      msisdn: cardNumber,
      accountCategory: loginStore.userType,
      provider: typeBank,
      productType: 'UANG_ELEKTRONIK',
      productPrice,
    },
  });
  const checked = accepted(answer);
  if (!checked) return false;
  // An answer can be accepted and still say that the card has no room. Its text is then told, or a
  // general refusal where it is empty.
  const limitStatus = asText(asRecord(checked.data).limitStatus);
  if (limitStatus === t('SUCCESS')) return true;
  tell(limitStatus || t('request_refused'));
  return false;
}

async function buy(): Promise<void> {
  const { cardNumber: msisdn, nominal, productCode, productPrice, typeBank: provider } = emoneyStore;
  // Without a code or a price there is no order, and nothing is sent.
  if (productCode === null || productPrice === null) return;
  const order = { msisdn, productCode, productName: nominal ?? '', productPrice, provider };
  const answer = await sendPurchase('PURCHASE_PULSA_SEND3', order);
  // With no answer at all it isn't known here whether the purchase went through, so neither
  // outcome is shown.
  if (answer.kind === 'none') return;
  if (isBought(answer.status)) openOutcome('NOTIF_PREPAID');
  else tell(answer.message, backToForm);
}

/** A last look at the top-up: the card's limit, the terms and the PIN, then it is paid. */
export function PurchaseSummaryEmoney() {
  const { run, questions } = usePurchaseGate({ cachesMenu: true });
  // Undefined while neither dialog is open; one value for both means that they can't show
  // together.
  const [step, setStep] = useState<'terms' | 'pin'>();
  const stop = () => setStep(undefined);
  // The lock asks with the same words: whoever comes back from it finds no PIN of an order that he had left.
  useVisits(() => stop);

  const check = async () => {
    const isWanted = rememberTurn();
    // The limit may be answered after the borrower has left, and then no terms open.
    if ((await whileLoading(fitsCard(), 'prepaid_checking')) && isWanted()) setStep('terms');
  };

  // Gets the PIN from the keypad's entry, has it checked by the server, and buys only after that.
  const entry = usePinEntry(async pin => {
    const isWanted = rememberTurn();
    logPost('PIN');
    // Both come before the PIN is sent: if the gate says no, the session isn't renewed, and if
    // that fails, the PIN stays here.
    if (!(await gates.isHeldHere('submit')) || !(await renewSession())) return;
    const answer = await postAPIEncryptV2(Endpoints.VALIDATION_PIN, { data: { username: loginStore.telephone, pin } });
    // A wrong PIN leaves the keys open for another try.
    if (answer.kind === 'answer' && answer.status === 'BLOCK_PIN') stop();
    // Even a right PIN buys nothing once the page was left during the check.
    if (!accepted(answer) || !isWanted()) return;
    // The pad closes before the gate runs, as the gate may put questions of its own on this page.
    stop();
    await run(buy);
  });

  return (
    <Page
      title={t('HEADER_PURCHASE_EMONEY')}
      look="navy"
      back={backToForm}
      foot={<Foot button={{ label: t('LABEL_GLOBAL_PAY'), action: () => void check() }} />}
    >
      <Text role="heading" textLabel={t('LABEL_TOPUP_CONFIRMATION')} textFontAlign="center" />
      <SummaryRows typeWord="Top-up" />
      <CardAdvice />
      <Dialog
        visible={step === 'terms'}
        close={stop}
        label={t('TERM_AND_CONDITIONS')}
        button={{ label: t('VERIFICATION_VALID_PIN_ACCEPT'), action: () => setStep('pin') }}
        second={{ label: t('VERIFICATION_VALID_PIN_DECLINE'), action: stop }}
      >
        <TermCondition agreeLabel={t('LABEL_GLOBAL_I_AGREE_TO_LONG')} />
      </Dialog>
      <PinPad
        visible={step === 'pin'}
        close={stop}
        entry={entry}
        forgotten={() => {
          // Closed first, so the pad isn't still open when he returns from changing the PIN.
          stop();
          RouterDirector('CHANGE_PIN');
        }}
      />
      {questions}
    </Page>
  );
}
