import { observer } from 'mobx-react-lite';
import { memo, startTransition, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { LateIndicator } from '../../components/LateIndicator';
import { LoadAgain } from '../../components/LoadAgain';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { hasMore, loadNextPage, reloadInbox } from '../../features/inbox/inbox';
import { messageStore } from '../../features/inbox/messageStore';
import type { BoardId, MessageBoard, MessageDateGroup } from '../../features/inbox/messages';
import { PullToRefresh } from '../../platform/drawing/PullToRefresh';
import { CARD_HEIGHT, InboxCard } from './InboxCard';

const DAY_HEIGHT = 36;

/** A day's heading or a conversation, and where it stands: so the list needs to measure nothing. */
type Row = { key: string; offset: number; length: number } & (
  | { day: string; board?: undefined }
  | { board: MessageBoard; day?: undefined }
);

function layOut(groups: MessageDateGroup[]): Row[] {
  let offset = 0;
  const place = (length: number) => {
    offset += length;
    return { offset: offset - length, length };
  };
  return groups.flatMap(({ onDate, messageBoardLists }) => [
    { key: `day ${onDate}`, day: onDate, ...place(DAY_HEIGHT) },
    ...messageBoardLists.map(board => ({ key: String(board.messageBoardId), board, ...place(CARD_HEIGHT) })),
  ]);
}

const endOf = (row?: Row) => (row ? row.offset + row.length : 0);

export interface InboxListProps {
  groups: MessageDateGroup[];
  /** The chosen conversations in edit mode. */
  ticked?: ReadonlySet<BoardId>;
  action: (board: MessageBoard) => void;
}

/** The rows that exist are chosen anew each time the list has moved this far. */
const STEP = 600;
/** So far above and below they exist, for a quick thumb to find them there. */
const AHEAD = 2 * STEP;

/** How far the list has moved, in steps. Rows are drawn for it between frames, never instead of one. */
function useScrolled() {
  const [top, setTop] = useState(0);
  const newest = useRef(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const step = Math.floor(nativeEvent.contentOffset.y / STEP) * STEP;
    if (step === newest.current) return;
    newest.current = step;
    startTransition(() => setTop(step));
  };
  return { top, onScroll };
}

/**
 * The conversations by day. Further pages come as the end gets near. All heights are known, so only the rows around what
 * shows exist, and nothing is measured: with thousands of them it scrolls smoothly on a cheap phone.
 */
export const InboxList = observer(function InboxList({ groups, ticked, action }: InboxListProps) {
  const rows = useMemo(() => layOut(groups), [groups]);
  const { top, onScroll } = useScrolled();
  const { height } = useWindowDimensions();
  // First what shows, and the rest behind it.
  const ahead = useDeferredValue(AHEAD, 0);
  const end = endOf(rows.at(-1));
  const drawn = rows.filter(row => endOf(row) > top - ahead && row.offset < top + height + ahead);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows may still leave the end near
  useEffect(() => {
    // After a failure the borrower decides.
    if (ahead && end - top < 2 * height && !messageStore.hasFailed) void loadNextPage();
  }, [rows, top, height, ahead]);

  const [isPulled, setIsPulled] = useState(false);
  const reload = async () => {
    if (ticked?.size || !netInfoStore.isOnline) return;
    setIsPulled(true);
    await reloadInbox();
    setIsPulled(false);
  };
  return (
    <ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      maintainVisibleContentPosition={{ minIndexForVisible: 1, autoscrollToTopThreshold: 20 }}
      // Always there: without it the list would be another one, back at its start.
      refreshControl={<PullToRefresh refreshing={isPulled} onRefresh={reload} />}
    >
      <View style={{ height: drawn[0]?.offset ?? 0 }} />
      {drawn.map(({ key, day, board }) =>
        board ? (
          <InboxCard key={key} board={board} isTicked={ticked?.has(board.messageBoardId)} action={action} />
        ) : (
          <Day key={key} text={day} />
        ),
      )}
      <View style={{ height: end - endOf(drawn.at(-1)) }} />
      {hasMore() && <NextPage />}
    </ScrollView>
  );
});

const Day = memo(({ text }: { text: string }) => (
  <View style={styles.day}>
    <Text textLabel={text} kind="small" role="heading" />
  </View>
));

/** At the end of the list while more is to come. */
const NextPage = observer(function NextPage() {
  const { isLoading, hasFailed, refusal } = messageStore;
  return (
    <View style={styles.next}>
      {isLoading ? (
        <LateIndicator indicatorSize={24} />
      ) : (
        hasFailed && <LoadAgain action={loadNextPage} refusal={refusal} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  day: { height: DAY_HEIGHT, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: Colors.GREY_V2 },
  next: { minHeight: 80, justifyContent: 'center' },
});
