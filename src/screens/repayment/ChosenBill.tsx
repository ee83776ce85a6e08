/*
 * Shows the bill held in dataPenghasilanStore.selectedLoan, with the account it is paid to, and
 * leaves the screen once that bill is known to be paid. A visit saves the standing, loads it anew
 * and hands leavePaid to keepReporting; coming back from another app reloads it too. Age reads the
 * state of the same bills from standingStore and decides whether a note about their age stands
 * below the panel. Without a chosen bill nothing is drawn, though the hooks still run.
 */
import { untracked } from 'mobx';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Figure, Panel, PanelRow } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { unbroken } from '../../components/unbroken';
import { isToday } from '../../core/dateHelpers';
import { rupiah } from '../../core/formatters';
import { gates } from '../../core/navigation/gates';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { useComingBack } from '../../core/navigation/useComingBack';
import { useVisits } from '../../core/navigation/useOnTop';
import { dataPenghasilanStore } from '../../core/stores/dataPenghasilanStore';
import { loginStore } from '../../core/stores/loginStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { chosenKnownAt, dropMessages, isChosenKnown, isChosenPaid } from '../../features/standing/chosenBill';
import { keepReporting } from '../../features/standing/doubts';
import { LastKnownNote, OnceLate } from '../../features/standing/LastKnownNote';
import { keepStanding } from '../../features/standing/lastStanding';
import { loadStanding, reloadStanding } from '../../features/standing/loadStanding';
import { expectNews, standingStore } from '../../features/standing/standingStore';
import { t } from '../../i18n/t';
import { isInForeground } from '../../platform/device/appState';
import { VirtualAccount } from './VirtualAccount';

/** The home says that he has paid, and what is left. */
function leavePaid(): void {
  // All three are read outside untracked, so a MobX reaction that runs this function depends on
  // them, but not on what the navigation below reads.
  if (!isChosenPaid() || !isUnlocked() || !isInForeground()) return;
  untracked(() => {
    // "Nomor berhasil disalin" would seem to speak of the next bill.
    dropMessages();
    openOutcome('DASHBOARD_BORROWER');
  });
}

/**
 * The session comes first and is awaited, as the bills are asked for under it; if renewing it
 * throws, loadStanding isn't reached.
 */
async function retry() {
  expectNews();
  // The home below may have opened none.
  if (loginStore.session === null) await gates.renewSession();
  await loadStanding();
}

/** What is owed, by when, and where to pay it. */
export const ChosenBill = observer(function ChosenBill() {
  useComingBack(reloadStanding, { onlyFromApps: true });
  useVisits(() => {
    // The app may end before the answer is there.
    keepStanding();
    // He may have paid it before he tapped it.
    void loadStanding();
    return keepReporting(leavePaid);
  });
  // This early return must stay below the hooks: React needs the same hooks in the same order at
  // every render, with a bill or without.
  const bill = dataPenghasilanStore.selectedLoan;
  if (!bill) return null;
  return (
    <>
      <Panel>
        <Text textLabel={bill.productName} kind="title" textColor={Colors.WHITE} />
        <PanelRow>
          <Figure
            large
            label={t('LABEL_GLOBAL_BILL')}
            value={rupiah(bill.totalTagihan)}
            note={bill.penalty ? t('home_penalty', { amount: unbroken(rupiah(bill.penalty)) }) : undefined}
          />
          <Figure label={t('home_due_on')} value={bill.dueDate || '-'} />
        </PanelRow>
        <View style={styles.account}>
          <VirtualAccount />
        </View>
      </Panel>
      <Age />
    </>
  );
});

/** Stands there when it may cost something else by now. */
const Age = observer(function Age() {
  // The note gets its retry only after a failure and while nothing is being asked, so a tap can't
  // start a second request beside a running one.
  const { failed, isAsked } = standingStore.bills;
  const knownAt = chosenKnownAt();
  const note = (
    <View style={styles.age}>
      <LastKnownNote knownAt={knownAt} retry={failed && !isAsked ? retry : undefined} />
    </View>
  );
  // Any one of these shows the note at once. A bill known since 23:50 yesterday gets it at 00:10
  // even when online, since a penalty may have been added overnight.
  if (!netInfoStore.isOnline || failed || !isChosenKnown() || !isToday(knownAt)) return note;
  return isAsked && <OnceLate>{note}</OnceLate>;
});

const styles = StyleSheet.create({
  account: { gap: 12, padding: 12, borderRadius: Sizes.bdr_rds_1, backgroundColor: Colors.WHITE },
  age: { marginTop: 16 },
});
