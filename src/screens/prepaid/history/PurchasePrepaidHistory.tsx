/*
 * Lists the purchases of a range of days, page by page, under two date fields and a legend. On
 * opening it first asks `unansweredSince` where the range should begin, and only then puts up
 * `Purchases`. That one loads the pages, reports what has been seen to `sawPurchases`, and shows a
 * notice if the list may be incomplete. A single purchase can be asked for anew from its token
 * dialog or its own page, and the result also replaces the row.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateField, FieldRow, useForm, Waiting } from '../../../components/form';
import { HeaderPlain } from '../../../components/headers/HeaderPlain';
import { Legend } from '../../../components/Legend';
import { Notice } from '../../../components/Notice';
import { PageContainer } from '../../../components/PageContainer';
import { PagedList } from '../../../components/PagedList/PagedList';
import { type Pages, usePages } from '../../../components/PagedList/usePages';
import { Colors } from '../../../components/theme/colors';
import { PagePop, RouterDirector } from '../../../core/navigation/RouterDirector';
import { useVisits } from '../../../core/navigation/useOnTop';
import { useOpening } from '../../../core/navigation/useOpening';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { getWallet } from '../../../features/serverData/balances';
import { keepReporting } from '../../../features/standing/doubts';
import { t } from '../../../i18n/t';
import { sawPurchases, unansweredSince } from '../unanswered';
import { findPurchase, hasToken, loadFilters, loadPurchases, type PrepaidHistoryEntry, type Range } from './entries';
import { PurchaseRow } from './PurchaseRow';
import { TokenDialog } from './TokenDialog';

/** From midnight, which east of Jakarta is still the day before for the server there. */
const NOON = 12 * 3600_000;

interface Props {
  from?: 'notificationSuccess';
  /**
   * Also part of the list's key: another count puts up a new list even if the days are the same.
   */
  openings?: number;
}

/** What was bought on the chosen days: today at first, or since the purchase whose outcome he hasn't seen. */
export const PurchasePrepaidHistory = observer(function PurchasePrepaidHistory({ from, openings }: Props) {
  // Read once for both ends, so that they can't fall on either side of midnight.
  const now = Date.now();
  const form = useForm<Range>({ from: now, to: now }, []);
  const back = from === 'notificationSuccess' ? () => RouterDirector('PURCHASE_PREPAID') : PagePop;
  // A copy made for this render, so that a list keeps the days it was put up for whatever happens
  // to the draft afterwards.
  const range = { ...form.draft };
  // Holds the list back until the range is settled. Otherwise one for today would be put up first
  // and thrown away as soon as an earlier start was filled in. It is never set back to false.
  const [isBegun, setIsBegun] = useState(false);
  useOpening(openings, () => {
    void unansweredSince().then(sentAt => {
      // Undefined means that no purchase is waiting for its outcome, and the range stays as it is.
      if (sentAt !== undefined) form.fill({ from: sentAt, to: Date.now() });
      setIsBegun(true);
      // Takes the draft anew, because `range` was copied before the start was filled in.
      void loadFilters({ ...form.draft });
    });
  });
  useEffect(() => void getWallet({ quiet: true }), []);
  return (
    <PageContainer statusBarColor={Colors.MAIN_PRIMARY}>
      <HeaderPlain textLabel={t('LABEL_GLOBAL_PREPAID_HISTORY')} action={back} />
      <View style={styles.top}>
        <FieldRow days>
          <DateField {...form.field('from')} label="kit_period_from" />
          <DateField {...form.field('to')} label="kit_period_until" onPicked={day => form.fill({ to: day + NOON })} />
        </FieldRow>
        <Legend
          signs={[
            [Colors.GREEN, t('LABEL_GLOBAL_CAPS_SUCCESS')],
            [Colors.LIGHT_YELLOW, t('LABEL_GLOBAL_CAPS_PENDING')],
            [Colors.RED, t('LABEL_GLOBAL_CAPS_FAILED')],
          ]}
        />
      </View>
      {/* Other days are another list: nothing of the last one stays. */}
      {isBegun ? <Purchases key={`${range.from} ${range.to} ${openings}`} range={range} /> : <Waiting />}
    </PageContainer>
  );
});

/**
 * The range can't change during the life of this component: its key is made of both ends, so other
 * days mean a new one. The functions below rely on that.
 */
function Purchases({ range }: { range: Range }) {
  const pages = usePages(pageNumber => loadPurchases(range, pageNumber));
  const [isIncomplete, setIsIncomplete] = useState(false);
  // The short arrow hands what `keepReporting` returns on to `useVisits`; with braces it would be
  // lost.
  useVisits(() =>
    keepReporting(() => {
      // Taken from `pages` at the moment of the call, so that the rows and the time they were
      // asked for belong together. Without such a time there is nothing to report.
      const { rows, askedAt } = pages;
      if (askedAt !== undefined) void sawPurchases(range, { rows, askedAt }).then(setIsIncomplete);
    }),
  );
  const [shown, setShown] = useState<PrepaidHistoryEntry>();

  // Gives back the purchase as the server has it now, or the one passed in if none was found, so
  // callers can show the result without checking it.
  async function askAgain(purchase: PrepaidHistoryEntry): Promise<PrepaidHistoryEntry> {
    const found = await whileLoading(findPurchase(range, purchase), 'kit_loading_data');
    // `renew` gets the old entry to know which row to replace, so a caller who asks twice should
    // pass the entry it got last.
    if (found) pages.renew(purchase, found);
    return found ?? purchase;
  }
  // Made once and kept, so that each row gets the same `askAgain` every time and its `memo` can
  // take effect. It goes on using the range and `pages` of the first render.
  const [renderRow] = useState(() => (purchase: PrepaidHistoryEntry) => (
    <PurchaseRow purchase={purchase} showToken={setShown} askAgain={askAgain} />
  ));
  return (
    <>
      <PagedList
        pages={pages}
        renderRow={renderRow}
        header={isIncomplete && <MoreMayCome pages={pages} />}
        empty={{
          hint: `${t('prepaid_history_late')} ${t('prepaid_history_days')}`,
          second: { label: t('kit_load_again'), action: () => void pages.restart() },
        }}
      />
      <TokenDialog
        purchase={shown}
        // One that has failed meanwhile has no token, as its row says.
        askAgain={() => shown && void askAgain(shown).then(found => setShown(hasToken(found) ? found : undefined))}
        close={() => setShown(undefined)}
      />
    </>
  );
}

/** Stands above the rows, which stay while they are asked for anew. */
const MoreMayCome = observer(function MoreMayCome({ pages }: { pages: Pages<PrepaidHistoryEntry> }) {
  const again = {
    label: t('kit_load_again'),
    // The overlay shows that loading is under way, as the rows don't go away meanwhile. The button
    // of the empty list restarts without it.
    action: () => void whileLoading(pages.restart(), 'kit_loading_data'),
  };
  // A list that has failed offers it already.
  return <Notice tone="doubtful" text={t('prepaid_history_late')} way={pages.failed === 1 ? undefined : again} />;
});

const styles = StyleSheet.create({ top: { gap: 12, padding: 16, paddingBottom: 8 } });
