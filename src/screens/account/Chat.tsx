import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Waiting } from '../../components/form';
import { LoadAgain } from '../../components/LoadAgain';
import { PageContainer } from '../../components/PageContainer';
import { NothingThere } from '../../components/PagedList/NothingThere';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { markRead, openInbox, refreshInbox, reloadInbox } from '../../features/inbox/inbox';
import { messageStore } from '../../features/inbox/messageStore';
import type { BoardId, MessageBoard } from '../../features/inbox/messages';
import { usePolling } from '../../features/inbox/usePolling';
import { InboxEditHeader } from './InboxEditHeader';
import { InboxHeader } from './InboxHeader';
import { InboxList, type InboxListProps } from './InboxList';

function openThread(board: MessageBoard): void {
  markRead(board);
  RouterDirector('CHAT_DETAIL', { propsData: board });
}

function loadAgain(): void {
  Object.assign(messageStore, { hasFailed: false, newestRefusal: undefined });
  void reloadInbox();
}

/** The borrower's conversations with the service. */
export function Chat() {
  /** The conversations chosen in edit mode; nothing outside it. */
  const [ticked, setTicked] = useState<ReadonlySet<BoardId>>();
  /** The list is up to date when edit mode begins, and when it ends. */
  const edit = (first?: ReadonlySet<BoardId>) => {
    setTicked(first);
    void refreshInbox();
  };
  const toggle = useCallback(
    ({ messageBoardId }: MessageBoard) =>
      setTicked(earlier => {
        const now = new Set(earlier);
        if (!now.delete(messageBoardId)) now.add(messageBoardId);
        return now;
      }),
    [],
  );
  return (
    <PageContainer>
      {ticked ? <InboxEditHeader ticked={ticked} close={() => edit()} /> : <InboxHeader edit={() => edit(new Set())} />}
      <Conversations ticked={ticked} action={ticked ? toggle : openThread} />
    </PageContainer>
  );
}

/** Brings the newest page while the inbox is open, and once before, when it is drawn for a move that has yet to happen. */
function useNewestPage(isTicking: boolean): void {
  const isAsked = useRef(false);
  useLayoutEffect(() => {
    openInbox();
    isAsked.current = netInfoStore.isOnline;
    if (isAsked.current) void refreshInbox();
  }, []);
  usePolling(isRepeated => {
    // A list that changes by itself would move away under the finger that ticks it.
    if (!isAsked.current && !isTicking) void refreshInbox(isRepeated);
    isAsked.current = false;
  });
}

const Conversations = observer(function Conversations(props: Omit<InboxListProps, 'groups'>) {
  useNewestPage(props.ticked !== undefined);
  const { chatList, total, newestRefusal } = messageStore;
  if (chatList.length) {
    return (
      <>
        {newestRefusal !== undefined && <LoadAgain action={loadAgain} refusal={newestRefusal} />}
        <InboxList {...props} groups={chatList} />
      </>
    );
  }
  if (total === 0) return <NothingThere />;
  if (!messageStore.hasFailed && netInfoStore.isOnline) return <Waiting text="loading_messages" />;
  return (
    <View style={styles.middle}>
      <LoadAgain action={loadAgain} refusal={messageStore.refusal} />
    </View>
  );
});

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
