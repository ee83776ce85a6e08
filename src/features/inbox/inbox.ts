import { asNewest } from '../../core/asNewest';
import { whileLoading } from '../../core/overlays/whileLoading';
import { onForget } from '../../core/personalData';
import { Refusal, unlessRefused } from '../../core/Refusal';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { accepted, refusalOf } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { mergePage, startOver, touches, withoutBoards } from './changeGroups';
import { KEPT, keepInbox, messageStore, restoreInbox } from './messageStore';
import {
  type BoardId,
  countBoards,
  type MessageBoard,
  type MessageDateGroup,
  type MessagePage,
  readPage,
} from './messages';

/** In the order of their deletion: an answer that was on its way then would bring them back. */
let deleted: BoardId[] = [];
onForget(() => {
  deleted = [];
});

/** Asks for a page without a word about failures; the inbox itself shows them. */
async function askMessages(pageNumber: number, more: object = {}): Promise<MessagePage | Refusal | undefined> {
  const isNewest = pageNumber === 1 ? asNewest(askMessages) : undefined;
  const before = deleted.length;
  const answer = await postAPIEncryptBackground(Endpoints.CHAT_MESSAGELIST_PAGGING, {
    data: { ...more, type: 'MESSAGE', pageNumber },
    reads: readPage(pageNumber),
  });
  if (answer.kind === 'answer' && isNewest?.()) messageStore.newestRefusal = refusalOf(answer)?.message;
  if (!isSuccess(answer)) return refusalOf(answer);
  // What is there in a newer answer has been written to since.
  return { ...answer.value, groups: withoutBoards(answer.value.groups, new Set(deleted.slice(before))) };
}

function show(chatList: MessageDateGroup[], { total, limit }: MessagePage) {
  Object.assign(messageStore, { chatList, total, limit });
  keepInbox();
}

/** Runs a load that the screen shows, one at a time. */
async function load(pageNumber: number, take: (page: MessagePage) => void): Promise<void> {
  if (messageStore.isLoading) return;
  messageStore.isLoading = true;
  const isNewest = asNewest(load);
  try {
    const found = await askMessages(pageNumber);
    const page = unlessRefused(found);
    // One from before the inbox was opened only serves while that has no answer of its own.
    if (page && (isNewest() || (pageNumber === 1 && messageStore.total === null))) take(page);
    if (!isNewest()) return;
    Object.assign(messageStore, {
      hasFailed: !page,
      refusal: found instanceof Refusal ? found.message : undefined,
    });
  } finally {
    if (isNewest()) messageStore.isLoading = false;
  }
}

/** Starts over with the newest page. What is known stays in sight until then. */
export const reloadInbox = () => load(1, page => show(startOver(messageStore.chatList, page.groups), page));

let openings = 0;

/** For an inbox that has just been opened: the last known list, then the newest page. */
export function openInbox(): void {
  // An earlier load may hang: nobody waits for it.
  asNewest(load);
  // Nor does the home count what he reads from here on.
  openings += 1;
  Object.assign(messageStore, {
    total: null,
    isLoading: false,
    hasFailed: false,
    refusal: undefined,
    newestRefusal: undefined,
  });
  void restoreInbox();
}

/** Brings the newest page up to date and leaves the others as they are. An empty inbox isn't asked time and again. */
export async function refreshInbox(isRepeated = false): Promise<void> {
  if (messageStore.total === null) return reloadInbox();
  if (isRepeated && messageStore.total === 0) return;
  // Only the repeated question names who asks.
  const page = unlessRefused(await askMessages(1, isRepeated ? { username: loginStore.telephone } : {}));
  if (!page) return;
  const { chatList } = messageStore;
  show(mergePage(touches(chatList, page.groups) ? chatList : [], page.groups), page);
}

const boards = () => messageStore.chatList.flatMap(({ messageBoardLists }) => messageBoardLists);
const countUnread = () => boards().reduce((sum, { unreadMsg }) => sum + unreadMsg, 0);

/** For the home, whose footer says how much is unread; more may stand further down than the list knows. */
export async function refreshUnread(): Promise<void> {
  const [opening, before] = [openings, countUnread()];
  await refreshInbox();
  if (opening !== openings) return;
  const unread = countUnread();
  // The server may have heard late of what he has read.
  const read = Math.max(0, before - unread);
  informationStoreBorrower.totalUnreadMessage = Math.max(unread, informationStoreBorrower.totalUnreadMessage - read);
}

export const hasMore = () => messageStore.total !== null && countBoards(messageStore.chatList) < messageStore.total;

/** Adds the page that follows what is known, as long as there is one. */
export async function loadNextPage(): Promise<void> {
  if (!hasMore()) return;
  // Counted, not remembered: new and deleted conversations move the others from page to page.
  const pageNumber = Math.floor(countBoards(messageStore.chatList) / messageStore.limit) + 1;
  await load(pageNumber, page => {
    const before = countBoards(messageStore.chatList);
    const chatList = mergePage(messageStore.chatList, page.groups);
    const brings = countBoards(chatList) > before;
    // A page without anything new is the last one, whatever the server's count says.
    Object.assign(messageStore, { chatList, limit: page.limit, total: brings ? page.total : before });
    if (before < KEPT) keepInbox();
  });
}

/** Shows a conversation as read at once; the server learns it from the thread's first load. */
export function markRead({ messageBoardId, unreadMsg }: MessageBoard): void {
  if (!unreadMsg) return;
  messageStore.chatList = messageStore.chatList.map(({ onDate, messageBoardLists }) => ({
    onDate,
    messageBoardLists: messageBoardLists.map(board =>
      board.messageBoardId === messageBoardId ? { ...board, unreadMsg: 0 } : board,
    ),
  }));
  informationStoreBorrower.totalUnreadMessage = Math.max(0, informationStoreBorrower.totalUnreadMessage - unreadMsg);
}

/** Deletes conversations; `false` when they are still there. */
export async function deleteBoards(ids: ReadonlySet<BoardId>): Promise<boolean> {
  const data = { messageBoardId: [...ids] };
  if (!accepted(await whileLoading(postAPIEncrypt(Endpoints.CHAT_DELETE, { data }), 'loading_change'))) return false;
  deleted.push(...ids);
  for (const board of boards()) if (ids.has(board.messageBoardId)) markRead(board);
  messageStore.chatList = withoutBoards(messageStore.chatList, ids);
  if (messageStore.total !== null) messageStore.total = Math.max(0, messageStore.total - ids.size);
  keepInbox();
  return true;
}
