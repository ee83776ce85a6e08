import { observer } from 'mobx-react-lite';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { DateField, FieldRow, useForm, Waiting } from '../../../components/form';
import { HeaderPlain } from '../../../components/headers/HeaderPlain';
import { Legend } from '../../../components/Legend';
import { PageContainer } from '../../../components/PageContainer';
import { PagedList } from '../../../components/PagedList/PagedList';
import { usePages } from '../../../components/PagedList/usePages';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { millisToDayAndTime } from '../../../core/dateHelpers';
import { money } from '../../../core/formatters';
import { PagePop, RouterDirector } from '../../../core/navigation/RouterDirector';
import { useVisits } from '../../../core/navigation/useOnTop';
import { useOpening } from '../../../core/navigation/useOpening';
import { getWallet } from '../../../features/serverData/balances';
import { keepReporting } from '../../../features/standing/doubts';
import { t } from '../../../i18n/t';
import { sawPurchases, unansweredSince } from '../unanswered';
import { hasToken, loadFilters, loadPurchases, type PrepaidHistoryEntry, type Range, statusColour } from './entries';
import { PurchaseCard } from './PurchaseCard';
import { TokenDialog } from './TokenDialog';

/** From midnight, which east of Jakarta is still the day before for the server there. */
const NOON = 12 * 3600_000;

interface Props {
  from?: 'notificationSuccess';
  openings?: number;
}

/** What was bought on the chosen days: today at first, or since the purchase whose outcome he hasn't seen. */
export const PurchasePrepaidHistory = observer(function PurchasePrepaidHistory({ from, openings }: Props) {
  const now = Date.now();
  const form = useForm<Range>({ from: now, to: now }, []);
  const back = from === 'notificationSuccess' ? () => RouterDirector('PURCHASE_PREPAID') : PagePop;
  const range = { ...form.draft };
  const [isBegun, setIsBegun] = useState(false);
  useOpening(openings, () => {
    void unansweredSince().then(sentAt => {
      if (sentAt !== undefined) form.fill({ from: sentAt, to: Date.now() });
      setIsBegun(true);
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

function Purchases({ range }: { range: Range }) {
  const pages = usePages(pageNumber => loadPurchases(range, pageNumber));
  useVisits(() => keepReporting(() => pages.total !== undefined && void sawPurchases(range)));
  const [shown, setShown] = useState<PrepaidHistoryEntry>();
  const [renderRow] = useState(() => (purchase: PrepaidHistoryEntry) => (
    <PurchaseRow purchase={purchase} showToken={setShown} />
  ));
  const empty = {
    hint: t('prepaid_history_hint'),
    second: { label: t('kit_load_again'), action: () => void pages.restart() },
  };
  return (
    <>
      <PagedList pages={pages} renderRow={renderRow} empty={empty} />
      <TokenDialog purchase={shown} close={() => setShown(undefined)} />
    </>
  );
}

/** What cost nothing was given back or is a present. */
const priceOf = ({ productPrice: price }: PrepaidHistoryEntry) =>
  price === null || price > 0 ? money(price) : `+ ${money(-price)}`;

interface RowProps {
  purchase: PrepaidHistoryEntry;
  showToken: (purchase: PrepaidHistoryEntry) => void;
}

const PurchaseRow = memo(function PurchaseRow({ purchase, showToken }: RowProps) {
  return (
    <PurchaseCard
      purchase={purchase}
      colour={statusColour(purchase.status)}
      price={priceOf(purchase)}
      date={millisToDayAndTime(purchase.transactionDate)}
      note={purchase.status}
      action={() => RouterDirector('PURCHASE_PREPAID_HISTORY_DETAIL', { data: purchase })}
    >
      {hasToken(purchase) && (
        <Button action={() => showToken(purchase)} role="link" buttonStyle={styles.token}>
          <Text
            textLabel={t('LABEL_GLOBAL_SHOW_TOKEN')}
            kind="body"
            textFontWeight="500"
            textColor={Colors.BUTTON_V2_BLUE}
            textStyle={styles.link}
          />
        </Button>
      )}
    </PurchaseCard>
  );
});

const styles = StyleSheet.create({
  top: { gap: 12, padding: 16, paddingBottom: 8 },
  // In line with the words above it.
  token: { alignSelf: 'flex-start', marginLeft: 62, marginBottom: -8 },
  link: { textDecorationLine: 'underline' },
});
