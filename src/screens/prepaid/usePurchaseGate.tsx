import { useRef, useState } from 'react';
import { VerificationValidLender } from '../../components/overlays/VerificationValidLender';
import { tell } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { whileLoading } from '../../core/overlays/whileLoading';
import { verificationStore } from '../../core/stores/verificationStore';
import { usePinQuestion } from '../../features/credentials/usePinQuestion';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { rememberProduct } from '../../features/products/openProduct';
import { getWallet } from '../../features/serverData/balances';
import { hasPin } from '../../features/session/pinVerification';
import { postAPIBackground, postAPIEncryptBackground } from '../../network/clients';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { checkBuyer, checkPin, lacksOnlyPin, obstacle, turnAway } from './checkBuyer';

const menu = TransactionIdentities.PREPAID_TRANSACTION_BORROWER;

type Step = () => void | Promise<void>;

function completeData(): void {
  rememberProduct('PREPAID_RESELLER_FORM');
  RouterDirector('REGISTRATION_BORROWER_NAVIGATOR');
}

/**
 * Stands before every purchase: whoever buys has given his data, has a PIN, and an app that is new enough. It asks
 * about the borrower whenever the screen comes on top, so that a press seldom waits. The screen draws `questions`.
 */
export function usePurchaseGate({ cachesMenu: cached }: { cachesMenu?: boolean }) {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  const { offerPin, pinQuestion } = usePinQuestion();
  const [asksForData, setAsksForData] = useState(false);
  const checked = useRef(Promise.resolve(false));
  const pinChecked = useRef<Promise<unknown>>(undefined);
  // Another one each time the screen comes on top: a press ends with the visit in which it was made.
  const visit = useRef<object>(undefined);
  const pressed = useRef<object>(undefined);

  useVisits(() => {
    const here = {};
    visit.current = here;
    void getWallet({ quiet: true });
    if (isSignedIn()) {
      checked.current = checkBuyer(postAPIEncryptBackground);
      // A press that waits for the answer tells it by itself.
      void checked.current.then(isKnown => isKnown && visit.current === here && pressed.current !== here && turnAway());
      pinChecked.current = checkPin(postAPIBackground);
    }
    return () => {
      visit.current = undefined;
    };
  });

  /** A busy server refuses too, so it must say twice that there is none. */
  async function canConfirm(): Promise<boolean> {
    if (!hasPin()) await pinChecked.current;
    if (hasPin()) return true;
    const answer = await checkPin();
    if (answer === 'none') offerPin();
    return answer === 'has';
  }

  async function pass(step: Step, isHere: () => boolean): Promise<void> {
    // What failed quietly is asked for once more, and a second failure is told.
    await checked.current;
    const isKnown = isHere() && (verificationStore.verificationDataServerLoaded || (await checkBuyer()));
    if (!isKnown || !isHere() || turnAway()) return;
    const inTheWay = obstacle();
    if (inTheWay === 'data') setAsksForData(true);
    else if (inTheWay) {
      tell(verificationStore.verificationDataResponseMessage);
      // A busy server refuses, too: the next press asks anew.
      verificationStore.verificationDataServerLoaded = false;
    } else if ((await canConfirm()) && (await menuIsOpen(menu, { cached })) && isHere()) await step();
  }

  /** Runs the step once the way is free; a second press while the first is under way does nothing. */
  async function run(step: Step): Promise<void> {
    const here = visit.current;
    if (!here || pressed.current === here) return;
    pressed.current = here;
    try {
      await whileLoading(
        pass(step, () => visit.current === here),
        'prepaid_checking',
      );
    } finally {
      if (pressed.current === here) pressed.current = undefined;
    }
  }

  const close = () => setAsksForData(false);
  const questions = (
    <>
      <VerificationValidLender
        verificationVisible={asksForData}
        verificationClose={close}
        action={() => {
          close();
          if (lacksOnlyPin() && !hasPin()) offerPin();
          else completeData();
        }}
      />
      {pinQuestion}
      {updateQuestion}
    </>
  );
  return { run, questions };
}
