import { observable } from 'mobx';
import { onForget } from '../../core/personalData';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { refusalOf, tellOf } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { isInForeground } from '../../platform/device/appState';
import { type BoardId, isOwn, type MessageBoard, type MessagePost, readPosts } from './messages';

const createThread = () =>
  observable(
    {
      /** The newest first; null until they have come. */
      posts: null as MessagePost[] | null,
      hasFailed: false,
      /** What the server said, when it has answered and refused. */
      refusal: undefined as string | undefined,
      /** The reply being written. It stays until it has been posted. */
      typed: '',
      isSending: false,
      /** A reply on its way, or lost on it, and how often the thread held the same text before. */
      sent: null as { message: string; before: number } | null,
      /** Counts the loads, to know an answer that has been overtaken. */
      asked: 0,
      answered: 0,
    },
    {},
    { deep: false },
  );

export type Thread = ReturnType<typeof createThread>;

/** Threads outlive their screen, so that a reopened one shows at once, with the reply as it was typed. */
const threads = new Map<BoardId, Thread>();
onForget(() => threads.clear());

export function threadOf(id: BoardId): Thread {
  const thread = threads.get(id) ?? createThread();
  threads.set(id, thread);
  return thread;
}

const timesPosted = ({ posts }: Thread, message: string) =>
  posts?.filter(post => isOwn(post) && post.messageBoardPost === message).length ?? 0;

/** Takes the posted reply out of the field; what was typed after it stays. */
function clearSent(thread: Thread): void {
  const { sent, typed } = thread;
  if (sent && typed.startsWith(sent.message)) thread.typed = typed.slice(sent.message.length).trimStart();
  thread.sent = null;
}

/** Loads the posts, which then count as read: only before his eyes. A failure shows only where there is nothing else. */
export async function refreshThread(id: BoardId): Promise<void> {
  if (!isInForeground() || !isUnlocked()) return;
  const thread = threadOf(id);
  const question = ++thread.asked;
  const answer = await postAPIEncryptBackground(Endpoints.CHAT_MESSAGEPOSTLIST, {
    data: { messageBoardId: id },
    reads: readPosts,
  });
  if (question < thread.answered) return;
  thread.hasFailed = !isSuccess(answer);
  thread.refusal = refusalOf(answer)?.message;
  if (!isSuccess(answer)) return;
  thread.answered = question;
  const posts = answer.value;
  if (JSON.stringify(posts) !== JSON.stringify(thread.posts)) thread.posts = posts;
  // The answer to the reply was lost, but here it stands.
  if (thread.sent && timesPosted(thread, thread.sent.message) > thread.sent.before) clearSent(thread);
}

/** Posts what has been typed, once. Tells whether it is known to have arrived. */
export async function sendReply({ messageBoardId, subject }: MessageBoard): Promise<boolean> {
  const thread = threadOf(messageBoardId);
  const message = thread.typed;
  if (thread.isSending || !message.trim()) return false;
  thread.isSending = true;
  thread.sent = { message, before: thread.posts ? timesPosted(thread, message) : Number.POSITIVE_INFINITY };
  try {
    const answer = await postAPIEncrypt(Endpoints.CHAT_SENDMESSAGEPOST, {
      data: { subject, messageBoardId, message },
      identity: TransactionIdentities.CHAT_TRANSACTION,
    });
    if (isSuccess(answer)) clearSent(thread);
    else if (answer.kind === 'answer') {
      thread.sent = null;
      tellOf(answer, answer.message);
    }
    void refreshThread(messageBoardId);
    return isSuccess(answer);
  } finally {
    thread.isSending = false;
  }
}
