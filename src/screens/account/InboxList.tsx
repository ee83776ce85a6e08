import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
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

export interface InboxListProps {
  groups: MessageDateGroup[];
  /** The chosen conversations in edit mode. */
  ticked?: ReadonlySet<BoardId>;
  action: (board: MessageBoard) => void;
}

/**
 * Asks for the next page once less than a window's height is left below. The list's own notice of its end comes only
 * once for each length and gets lost when a page arrives in the middle of a scroll.
 */
function useNextPage(rows: Row[]) {
  const seen = useRef({ top: 0, height: 0 });
  const last = rows.at(-1);
  const end = last ? last.offset + last.length : 0;
  const ask = () => {
    const { top, height } = seen.current;
    // After a failure the borrower decides.
    if (height > 0 && end - top < 2 * height && !messageStore.hasFailed) void loadNextPage();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows may still leave the end in sight
  useEffect(ask, [rows]);
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      seen.current.height = nativeEvent.layout.height;
      ask();
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      seen.current.top = nativeEvent.contentOffset.y;
      ask();
    },
  };
}

/** The conversations by day. Further pages come as the end gets near. */
export const InboxList = observer(function InboxList({ groups, ticked, action }: InboxListProps) {
  const rows = useMemo(() => layOut(groups), [groups]);
  const nextPage = useNextPage(rows);
  const [isPulled, setIsPulled] = useState(false);
  const reload = async () => {
    if (ticked?.size || !netInfoStore.isOnline) return;
    setIsPulled(true);
    await reloadInbox();
    setIsPulled(false);
  };
  return (
    <FlatList
      data={rows}
      extraData={ticked}
      renderItem={({ item }) =>
        item.board ? (
          <InboxCard board={item.board} isTicked={ticked?.has(item.board.messageBoardId)} action={action} />
        ) : (
          <Day text={item.day} />
        )
      }
      getItemLayout={(_, index) => ({ index, offset: rows[index]?.offset ?? 0, length: rows[index]?.length ?? 0 })}
      maintainVisibleContentPosition={{ minIndexForVisible: 1, autoscrollToTopThreshold: 20 }}
      windowSize={7}
      {...nextPage}
      scrollEventThrottle={100}
      // Always there: without it the list would be another one, back at its start.
      refreshControl={<PullToRefresh refreshing={isPulled} onRefresh={reload} />}
      ListFooterComponent={hasMore() ? <NextPage /> : undefined}
    />
  );
});

const Day = ({ text }: { text: string }) => (
  <View style={styles.day}>
    <Text textLabel={text} kind="small" role="heading" />
  </View>
);

/** At the end of the list while more is to come. */
const NextPage = observer(function NextPage() {
  const { isLoading, hasFailed, refusal } = messageStore;
  return (
    <View style={styles.next}>
      {isLoading ? (
        <ActivityIndicator indicatorSize={24} />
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
