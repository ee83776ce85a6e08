import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { GetCurrentScene } from '../../../core/navigation/RouterDirector';
import { useVisits } from '../../../core/navigation/useOnTop';
import { loginStore } from '../../../core/stores/loginStore';
import { netInfoStore } from '../../../core/stores/netInfoStore';
import { isUnlocked } from '../../../core/stores/statusUserStore';
import { tellPaid } from '../../../features/standing/chosenBill';
import { keepReporting, sawHome } from '../../../features/standing/doubts';
import { LastKnownNote, OnceLate } from '../../../features/standing/LastKnownNote';
import { loadStanding } from '../../../features/standing/loadStanding';
import { countReturn, isInDebt, isUpToDate, standing, standingStore } from '../../../features/standing/standingStore';
import { onReturn } from '../../../platform/device/appState';
import { reloadHome } from '../loads/startHome';
import { BillCard } from './BillCard';
import { CashLoanOffer } from './CashLoanOffer';
import { LoanInProcessCard } from './LoanInProcessCard';
import { UnknownStanding } from './UnknownStanding';

type Props = Parameters<typeof CashLoanOffer>[0];

// Without a session nothing else has come either.
const retry = () => void (loginStore.session === null ? reloadHome() : loadStanding());

/** The answer to why the app was opened: what is in process, what is owed, or what may be had. */
export const LoanCard = observer(function LoanCard({ menuIsOpen }: Props) {
  const isNew = useRef(true);
  useVisits(() => {
    // He may have sent something meanwhile, or the bank tells of his payment only now. A new home loads all by itself.
    if (!isNew.current && (isInDebt() || !isUpToDate())) void loadStanding();
    isNew.current = false;
    const stops = [keepReporting(sawHome), keepReporting(tellPaid)];
    return () => {
      for (const stop of stops) stop();
    };
  });
  useEffect(
    () =>
      onReturn(() => {
        // He may have paid in his bank's app, or the loan was decided.
        if (!isInDebt()) return;
        countReturn();
        // After the PIN the home loads all by itself.
        if (isUnlocked() && GetCurrentScene() === 'DashboardBorrower') void loadStanding();
      }),
    [],
  );
  const { bills, inProcess } = standingStore;
  const [bill, ...others] = bills.value;
  const shown = standing();
  const isUnknown = shown === 'loading' || shown === 'failed';
  const isOld = !isUnknown && (!netInfoStore.isOnline || bills.failed || inProcess.failed);
  // An offer rests on both answers, and so does a loan in process beside bills; the older one counts.
  const facts = shown === 'billDue' ? [bills] : shown === 'inProcess' && !bill ? [inProcess] : [bills, inProcess];
  const isAsked = facts.some(fact => fact.isAsked);
  const knownAt = Math.min(...facts.map(fact => fact.knownAt));
  const note = <LastKnownNote knownAt={knownAt} retry={isOld && !isAsked ? retry : undefined} />;
  return (
    <>
      {shown === 'inProcess' && inProcess.value && <LoanInProcessCard {...inProcess.value} bills={bills.value} />}
      {shown === 'billDue' && bill && <BillCard bill={bill} others={others} knownAt={bills.knownAt} />}
      {shown === 'offer' && <CashLoanOffer menuIsOpen={menuIsOpen} />}
      {isUnknown && <UnknownStanding failed={shown === 'failed' && !isAsked} retry={retry} />}
      {isOld ? note : !isUnknown && isAsked && <OnceLate>{note}</OnceLate>}
    </>
  );
});
