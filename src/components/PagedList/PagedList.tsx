import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { PullToRefresh } from '../../platform/drawing/PullToRefresh';
import { FilledButton } from '../buttons/FilledButton';
import { Waiting } from '../form/Waiting';
import { LateIndicator } from '../LateIndicator';
import { LoadAgain } from '../LoadAgain';
import { type EmptyProps, NothingThere } from './NothingThere';
import type { PagesInSight } from './usePages';

interface Props<Row> {
  pages: PagesInSight<Row>;
  /** Give the same function each time, and a memoised row: then only new rows are drawn. */
  renderRow: (row: Row) => ReactElement;
  /** Stands above the first row. */
  header?: ReactNode;
  /** Stands below the last row and covers none. */
  footer?: ReactNode;
  /** What to try when there is nothing. */
  empty?: Omit<EmptyProps, 'note'>;
  /** false: a pull at the top doesn't load it anew. */
  refreshes?: boolean;
  /** What is being waited for. */
  waiting?: TextKey;
}

/**
 * A list that comes page by page as its end gets near (see `usePages`). It says when it waits, fails or is empty.
 * It scrolls by itself: put it below a header in a `PageContainer`, not into a `Page`, where all its pages would load at once.
 */
export const PagedList = observer(function PagedList<Row>({
  pages,
  renderRow,
  header,
  footer,
  empty,
  refreshes = true,
  waiting,
}: Props<Row>) {
  const { rows, list, failed, refusal } = pages;
  const [isPulled, setIsPulled] = useState(false);
  const refresh = async () => {
    setIsPulled(true);
    await pages.restart();
    setIsPulled(false);
  };
  return (
    <FlatList
      // Starts at its top, and looks anew how far its end is.
      key={list}
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderRow(item)}
      onEndReached={pages.next}
      onEndReachedThreshold={1}
      refreshControl={refreshes ? <PullToRefresh refreshing={isPulled} onRefresh={refresh} /> : undefined}
      style={styles.list}
      // With rows it is as high as they are: only when it grows does the list look how near its end is.
      contentContainerStyle={[styles.rows, rows.length === 0 && styles.whole]}
      ListHeaderComponent={
        <>
          {failed === 1 && <LoadAgain action={pages.again} refusal={refusal} />}
          {rows.length > 0 && header}
        </>
      }
      ListEmptyComponent={<NoRows pages={pages} empty={empty} waiting={waiting} />}
      ListFooterComponent={
        <View style={styles.foot}>
          <NextPage pages={pages} />
          {footer}
        </View>
      }
    />
  );
}) as <Row>(props: Props<Row>) => ReactElement;

/** Stands in place of the rows. */
const NoRows = observer(function NoRows<Row>({
  pages,
  empty,
  waiting,
}: Pick<Props<Row>, 'pages' | 'empty' | 'waiting'>) {
  const { total, note, isAsking, failed } = pages;
  if (failed) return null;
  return total === undefined || isAsking ? <Waiting text={waiting} /> : <NothingThere {...empty} note={note} />;
});

/** What stands between the last row and the next page. */
const NextPage = observer(function NextPage<Row>({ pages }: { pages: PagesInSight<Row> }) {
  const { isAsking, failed, refusal, hasMore, isFull } = pages;
  if (failed && failed > 1) return <LoadAgain action={pages.again} refusal={refusal} />;
  if (isFull && !isAsking)
    return <FilledButton textLabel={t('LABEL_GLOBAL_LOAD_MORE')} invertColor action={pages.more} />;
  if (!hasMore) return null;
  return <View style={styles.next}>{isAsking && <LateIndicator indicatorSize={24} />}</View>;
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  rows: { gap: 16, padding: 16 },
  whole: { flexGrow: 1 },
  foot: { gap: 16 },
  next: { height: 56 },
});
