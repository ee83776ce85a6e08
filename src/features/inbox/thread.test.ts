/*
 * Runs one conversation against the test backend, with faults set for single paths to lose, refuse
 * or delay an answer. Before each test the inbox is loaded, its first conversation taken and its
 * thread loaded. The tests then type into that thread, send and reload, and compare the field with
 * the number of effects the backend counts.
 */
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { modalStore } from '../../core/stores/modalStore';
import { locked, pinAccepted } from '../../core/stores/statusUserStore';
import { Endpoints as E } from '../../network/endpoints';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { backend } from '../../testApp';
import { openInbox, refreshInbox } from './inbox';
import { messageStore } from './messageStore';
import type { MessageBoard } from './messages';
import { refreshThread, sendReply, type Thread, threadOf } from './thread';

let board: MessageBoard;
let thread: Thread;
beforeEach(async () => {
  await signInToTestBackend('081200000003');
  openInbox();
  await refreshInbox();
  board = messageStore.chatList[0]?.messageBoardLists[0] as MessageBoard;
  // `threadOf` hands out the same object for an id, so what `sendReply` and `refreshThread` change
  // shows here.
  thread = threadOf(board.messageBoardId);
  await refreshThread(board.messageBoardId);
});

const posted = async () => (await backend.control('effects')).length;
const fault = (path: string, kind: string, value?: unknown) => backend.control('faults', { path, kind, value });

test('a reply is posted once, as it was typed; what is typed meanwhile stays', async () => {
  thread.typed = '  Halo ';
  // Not awaited: `isSending` is set before the first await, so the second call gives false at
  // once.
  const sending = sendReply(board);
  expect(await sendReply(board)).toBe(false);
  // The field now holds "  Halo lagi"; cutting off the seven characters that were sent leaves
  // "lagi".
  thread.typed += 'lagi';
  expect(await sending).toBe(true);
  expect([thread.typed, await posted()]).toEqual(['lagi', 1]);
  await refreshThread(board.messageBoardId);
  expect(thread.posts?.[0]?.messageBoardPost).toBe('  Halo ');
  thread.typed = ' \n';
  expect(await sendReply(board)).toBe(false);
  expect(await posted()).toBe(1);
});

test('a refused reply stays in the field', async () => {
  await fault(E.CHAT_SENDMESSAGEPOST, 'answer', { responseStatus: 'FAILED', responseMessage: 'Coba nanti' });
  thread.typed = 'Halo';
  expect(await sendReply(board)).toBe(false);
  expect([thread.typed, modalStore.confirmationText, await posted()]).toEqual(['Halo', 'Coba nanti', 0]);
});

test.each([
  ['was posted leaves the field once the thread shows it', 'lost', '', 1],
  ['was not posted stays', 'drop', 'Halo', 0],
])('a reply without an answer that %s; it is not sent again', async (_, kind, left, effects) => {
  await fault(E.CHAT_SENDMESSAGEPOST, kind);
  thread.typed = 'Halo';
  expect(await sendReply(board)).toBe(false);
  expect(thread.isSending).toBe(false);
  // The reload counts own posts with this text. One more than before sending clears the field; an
  // equal count leaves it.
  await refreshThread(board.messageBoardId);
  expect([thread.typed, await posted()]).toEqual([left, effects]);
});

test.each([
  ['in his pocket', goToBackground, comeToForeground],
  ['behind the lock', locked, pinAccepted],
])('%s no thread is loaded, as the server would count it as read', async (_, leave, comeBack) => {
  const loads = async () => (await backend.control(`requests?path=${E.CHAT_MESSAGEPOSTLIST}`)).length;
  const before = await loads();
  leave();
  // Returns before anything is asked, so the count is the same after coming back.
  await refreshThread(board.messageBoardId);
  comeBack();
  expect(await loads()).toBe(before);
  await refreshThread(board.messageBoardId);
  expect(await loads()).toBe(before + 1);
});

test('an overtaken answer does not bring the older posts back', async () => {
  await fault(E.CHAT_MESSAGEPOSTLIST, 'delay', 300);
  const late = refreshThread(board.messageBoardId);
  // Lets the delayed load go out before the reply is sent.
  await new Promise(resolve => setTimeout(resolve, 100));
  thread.typed = 'Halo';
  await sendReply(board);
  await refreshThread(board.messageBoardId);
  // Its number is lower than that of the load already answered, so its posts are dropped.
  await late;
  expect(thread.posts).toHaveLength(2);
});
