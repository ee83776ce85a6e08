import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Waiting } from '../../components/form';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { LoadAgain } from '../../components/LoadAgain';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { millisToDate } from '../../core/dateHelpers';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { netInfoStore } from '../../core/stores/netInfoStore';
import type { MessagePost } from '../../features/inbox/messages';
import { refreshThread, sendReply, threadOf } from '../../features/inbox/thread';
import { usePolling } from '../../features/inbox/usePolling';
import { t } from '../../i18n/t';
import { ReplyBar } from './ReplyBar';
import { ThreadPost } from './ThreadPost';
import { usePhotoAddress } from './usePhotoAddress';

const backToInbox = () => RouterDirector('CHAT');
/** Counted from the oldest post, so that each keeps its own. */
const idOf = (place: number) => `post-${place}`;
const SUBJECT = 'thread-subject';

/** The list stands on its head; screen readers get it as it is seen, from the subject to the newest post. */
const readingOrder = (posts: number) => ({
  'aria-owns': [SUBJECT, ...Array.from({ length: posts }, (_, place) => idOf(place + 1))].join(' '),
});

const dayOf = (post?: MessagePost) => post?.messageDateTime.split('T')[0];

/** One conversation, and where it is answered. */
export const ChatDetail = observer(function ChatDetail({ propsData: board }: ScreenParams['ChatDetail']) {
  const thread = threadOf(board.messageBoardId);
  const { posts } = thread;
  const photo = usePhotoAddress(informationStoreBorrower.profilPhotoId);
  const list = useRef<FlatList<MessagePost>>(null);
  const load = (isRepeated = false) => {
    // The borrower sees that he waits, but not every ten seconds anew.
    if (!isRepeated) thread.hasFailed = false;
    void refreshThread(board.messageBoardId);
  };
  usePolling(load);
  const send = async () => {
    if (await sendReply(board)) list.current?.scrollToOffset({ offset: 0, animated: true });
  };
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('CHAT_DETAIL')} headerStyle={styles.header} action={backToInbox} />
      {posts ? (
        // Drawn from the bottom up: so it stays where it is read, at the newest post as well as further up.
        <View role="log" {...readingOrder(posts.length)} style={styles.thread}>
          <FlatList
            ref={list}
            inverted
            data={posts}
            extraData={photo}
            keyExtractor={(_, index) => String(posts.length - index)}
            renderItem={({ item, index }) => (
              // One view, as the list turns the order of the parts of an entry round.
              <View id={idOf(posts.length - index)}>
                {dayOf(item) !== dayOf(posts[index + 1]) && <Day text={millisToDate(item.messageDateTime)} />}
                <ThreadPost post={item} photo={photo} />
              </View>
            )}
            ListFooterComponent={<Subject text={board.subject} />}
            maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 20 }}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.posts}
          />
        </View>
      ) : (
        <View style={styles.middle}>
          {thread.hasFailed || !netInfoStore.isOnline ? (
            <LoadAgain action={() => load()} refusal={thread.refusal} />
          ) : (
            <Waiting text="loading_messages" />
          )}
        </View>
      )}
      {!board.isReadOnly && <ReplyBar thread={thread} send={send} />}
    </PageContainer>
  );
});

/** The whole of it: the inbox cuts it to a line. */
const Subject = ({ text }: { text: string }) => (
  <View id={SUBJECT} style={styles.subject}>
    <Text textLabel={text} kind="body" role="heading" />
  </View>
);

const Day = ({ text }: { text: string }) => (
  <Text textLabel={text} kind="note" textFontAlign="center" textStyle={styles.day} />
);

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderColor: Colors.SHADE_GREY },
  // The list stands on its head: a short conversation begins below the header.
  thread: { flex: 1 },
  posts: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 8 },
  middle: { flex: 1, paddingTop: 40, alignItems: 'center' },
  subject: { paddingHorizontal: 16, paddingVertical: 12 },
  day: { paddingVertical: 8 },
});
