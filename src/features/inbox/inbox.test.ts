/*
 * Runs the inbox against the test backend, from loading and paging to deleting, counting unread
 * messages and storing. Before each test a person signs in, the inbox is opened and its first page
 * is loaded, so the tests start from ten of twelve conversations unless they sign in someone else.
 * Many of them concern answers that arrive late: a fault delays or replaces an answer while
 * something else happens to the shared stores.
 */
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { forgetPerson } from '../../core/personalData';
import { read } from '../../core/storage';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints as E } from '../../network/endpoints';
import { backend } from '../../testApp';
import { deleteBoards, hasMore, loadNextPage, openInbox, refreshInbox, refreshUnread, reloadInbox } from './inbox';
import { messageStore } from './messageStore';
import { type BoardId, countBoards, readPage } from './messages';
import { refreshThread } from './thread';

// Opening sets the total to null, which makes the refresh start over instead of merging into the
// list of the test before.
beforeEach(async () => {
  await signInToTestBackend('081200000003');
  openInbox();
  await refreshInbox();
});

const count = () => countBoards(messageStore.chatList);
const ids = () => messageStore.chatList.flatMap(group => group.messageBoardLists.map(board => board.messageBoardId));
const askedPages = async () => {
  const requests: { request: { data: { pageNumber: number } } }[] = await backend.control(
    `requests?path=${E.CHAT_MESSAGELIST_PAGGING}`,
  );
  return requests.map(({ request }) => request.data.pageNumber);
};

// The second of the two calls finds isLoading set and returns, so page 2 is asked for once. With
// 12 of 12 known the last call sends nothing.
test('loads page after page, and none past the last', async () => {
  expect(count()).toBe(10);
  await Promise.all([loadNextPage(), loadNextPage()]);
  expect([count(), hasMore()]).toEqual([12, false]);
  await loadNextPage();
  expect(await askedPages()).toEqual([1, 2]);
});

// The late request noted how many deletions there were before it was sent. Those added since are
// taken out of its answer.
test('deletes for good, also when an older answer comes in later, and misses nothing afterwards', async () => {
  const [first = '', second = ''] = ids();
  await backend.control('faults', { path: E.CHAT_MESSAGELIST_PAGGING, kind: 'delay', value: 300 });
  const late = refreshInbox();
  // Gives the request time to leave before the deletion, while its answer is still held back for
  // 300 ms.
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(await deleteBoards(new Set([first, second]))).toBe(true);
  await late;
  expect(ids()).not.toContain(first);
  await refreshInbox();
  while (hasMore()) await loadNextPage();
  expect(count()).toBe(10);
});

// Deleted ids are held back only from answers asked for before the deletion. A later answer that
// has the conversation is believed.
test('a deleted conversation in which the service writes once more is back', async () => {
  const [first = ''] = ids();
  // This list stays complete, because deleteBoards puts a new one into the store and doesn't
  // change the old.
  const data = { messageGroupByDateLists: messageStore.chatList, limit: 10, numberOfMessage: 12 };
  expect(await deleteBoards(new Set([first]))).toBe(true);
  await refreshInbox();
  expect(ids()).not.toContain(first);
  const value = { responseStatus: 'SUCCESS', data };
  await backend.control('faults', { path: E.CHAT_MESSAGELIST_PAGGING, kind: 'answer', value });
  await refreshInbox();
  expect(ids()).toContain(first);
});

// Opening the inbox raises a counter that refreshUnread compares after its wait; when it differs,
// the number isn't written.
test('what the home has asked for before he opened the inbox leaves the number of unread messages alone', async () => {
  informationStoreBorrower.totalUnreadMessage = 0;
  await backend.control('faults', { path: E.CHAT_MESSAGELIST_PAGGING, kind: 'delay', value: 300 });
  const late = refreshUnread();
  await new Promise(resolve => setTimeout(resolve, 100));
  openInbox();
  await late;
  expect(informationStoreBorrower.totalUnreadMessage).toBe(0);
  await refreshUnread();
  expect(informationStoreBorrower.totalUnreadMessage).toBe(1);
});

// The second call finds a load running and returns at once with 0 unread. The first must still
// write its 1 afterwards.
test('whoever turns to another app and back while the home asks for the first time sees the number, too', async () => {
  Object.assign(messageStore, { chatList: [], total: null });
  informationStoreBorrower.totalUnreadMessage = 0;
  await Promise.all([refreshUnread(), refreshUnread()]);
  expect(informationStoreBorrower.totalUnreadMessage).toBe(1);
});

// If the list had one unread message before a refresh and none after, that one is taken off the
// number: max(0, 1 - 1) = 0. A deletion takes it off by itself, through markRead.
test.each([
  ['read, though the server has heard of it late', (id: BoardId) => refreshThread(id)],
  ['deleted', (id: BoardId) => deleteBoards(new Set([id]))],
])('the number of unread messages goes once they are %s', async (_what, end) => {
  informationStoreBorrower.totalUnreadMessage = 0;
  await refreshUnread();
  await end(ids()[0] ?? '');
  await refreshUnread();
  expect(informationStoreBorrower.totalUnreadMessage).toBe(0);
});

// A refusal returns before the list or the total is touched, so all ten stay.
test('a refused deletion says why and leaves the list', async () => {
  const value = { responseStatus: 'FAILED', responseMessage: 'Belum bisa' };
  await backend.control('faults', { path: E.CHAT_DELETE, kind: 'answer', value });
  expect(await deleteBoards(new Set(ids()))).toBe(false);
  expect([modalStore.confirmationText, modalStore.loadingScreen, count()]).toEqual(['Belum bisa', false, 10]);
});

test('an opened inbox shows what was stored, enciphered, until the sign-out', async () => {
  const stored = async () => (await read('MESSAGE_STORE_CONST')) ?? '';
  expect(await stored()).not.toBe('');
  expect(await stored()).not.toContain('Kelvora');
  const known = ids();
  // Empties only the memory, so what appears after opening must come from the storage. Opening
  // doesn't wait for that, hence the pause.
  messageStore.chatList = [];
  openInbox();
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(ids()).toEqual(known);

  await forgetPerson();
  expect([messageStore.chatList, await stored()]).toEqual([[], '']);
  openInbox();
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(count()).toBe(0);
});

// A missing list and one that is null both give no groups, and a total sent as text becomes a
// number.
test.each([{ messageGroupByDateLists: null, numberOfMessage: '0' }, { numberOfMessage: 0 }])(
  'without conversations their list may be missing: %j',
  sent => expect(readPage(1)(sent)).toEqual({ groups: [], limit: 10, total: 0 }),
);

// A repeated refresh stops at a total of 0, an ordinary one asks all the same. The requests are
// counted as a difference, since the load before has left its own.
test('an inbox that is known to be empty is asked again only when it is opened', async () => {
  await signInToTestBackend('081200000008');
  await reloadInbox();
  const before = (await askedPages()).length;
  await refreshInbox(true);
  expect(await askedPages()).toHaveLength(before);
  await refreshInbox();
  expect(await askedPages()).toHaveLength(before + 1);
});

test('an opened inbox asks for itself while an earlier load hangs, whose late failure it never hears of', async () => {
  await signInToTestBackend('081200000010');
  const path = E.CHAT_MESSAGELIST_PAGGING;
  const before = (await askedPages()).length;
  await backend.control('faults', { path, kind: 'delay', value: 1000 });
  await backend.control('faults', { path, kind: 'answer', value: { responseStatus: 'FAILED' } });
  const early = reloadInbox();
  // Waits until the backend has the early request, so that the faults meet that one and not the
  // request of the opened inbox.
  while ((await askedPages()).length === before);
  openInbox();
  await refreshInbox();
  expect(messageStore.total).toBe(2000);
  await early;
  expect(messageStore).toMatchObject({ hasFailed: false, refusal: undefined, newestRefusal: undefined });
});

// Opening makes the early load outdated, yet its first page is still taken while the total is
// null, that is, until the inbox has an answer of its own.
test('an earlier load that comes first fills the opened inbox', async () => {
  const early = reloadInbox();
  openInbox();
  await early;
  expect(messageStore).toMatchObject({ total: 12, isLoading: false });
});
