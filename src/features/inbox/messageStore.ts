import { observable } from 'mobx';
import { loadFromOffline, OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { onForget } from '../../core/personalData';
import { loginStore } from '../../core/stores/loginStore';
import { countBoards, type MessageDateGroup, readGroups } from './messages';

const initial = () => ({
  chatList: [] as MessageDateGroup[],
  /** How many conversations there are; null until the server has said so to the open inbox. */
  total: null as number | null,
  /** Conversations on a page. */
  limit: 10,
  isLoading: false,
  hasFailed: false,
  /** What the server said, when it has answered and refused. */
  refusal: undefined as string | undefined,
  /** The same for the newest page, whoever asked for it: the list may be out of date. */
  newestRefusal: undefined as string | undefined,
});

/** The inbox as last known. Its list is replaced, never changed: thousands of observed entries would be slow. */
export const messageStore = observable(initial(), {}, { deep: false });
onForget(() => Object.assign(messageStore, initial()));

/** More than anybody looks through without a connection; keeping all would hold up each refresh. */
export const KEPT = 100;

/** Keeps the newest conversations for the time without a connection. */
export function keepInbox(): void {
  const chatList: MessageDateGroup[] = [];
  for (const group of messageStore.chatList) {
    if (countBoards(chatList) >= KEPT) break;
    chatList.push(group);
  }
  void saveToOffline(OfflineStoreKeys.MESSAGE_STORE_CONST, { telephone: loginStore.telephone, chatList });
}

/** Brings back what was kept of this borrower's inbox, unless something newer is there. */
export async function restoreInbox(): Promise<void> {
  const kept = await loadFromOffline(OfflineStoreKeys.MESSAGE_STORE_CONST);
  if (!kept || messageStore.chatList.length || messageStore.total !== null) return;
  messageStore.chatList = readGroups(kept.chatList) ?? [];
}
