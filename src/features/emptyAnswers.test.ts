/*
 * Gives loaders answers that report success but carry nothing, and checks that what was loaded
 * before stays. Each row of the first table names an endpoint, the loader that asks it, a way to
 * read the resulting state, and the empty answers to try. The state after a normal load is kept as
 * JSON and compared after each of them. The second table has balances whose amount is null, which
 * must raise no message.
 */
import { signInToTestBackend } from '../../backend/signInToTestBackend';
import { informationStoreBorrower } from '../core/stores/informationStoreBorrower';
import { modalStore } from '../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../core/stores/onBoardingBorrowerStore';
import { Endpoints as E } from '../network/endpoints';
import { shownDialogs } from '../platform/dialogs/nativeDialog.sim';
import { backend, fault } from '../testApp';
import { helpSupportStore } from './help/helpSupportStore';
import { loadContacts } from './help/loadContacts';
import { openInbox, refreshInbox, reloadInbox } from './inbox/inbox';
import { messageStore } from './inbox/messageStore';
import type { BoardId } from './inbox/messages';
import { refreshThread, threadOf } from './inbox/thread';
import { getWallet, saldoVA } from './serverData/balances';
import { refreshUserInfo } from './serverData/refreshUserInfo';
import { getTNCHTML } from './serverTexts/loadServerTexts';

beforeEach(async () => {
  await signInToTestBackend('081200000003');
  openInbox();
  // The conversation's row takes its board from the inbox, so the list has to be loaded before any
  // row runs.
  await refreshInbox();
});

/**
 * A function, because the table is built before `beforeEach` has filled the list; the id is looked
 * up only once a test runs.
 */
const board = (): BoardId => messageStore.chatList[0]?.messageBoardLists[0]?.messageBoardId ?? '';

test.each<[what: string, path: string, load: () => Promise<unknown>, shown: () => unknown, answers: object[]]>([
  [
    'the inbox',
    E.CHAT_MESSAGELIST_PAGGING,
    reloadInbox,
    () => messageStore.chatList,
    [{}, { data: { messageGroupByDateLists: [], numberOfMessage: 12 } }],
  ],
  ['a conversation', E.CHAT_MESSAGEPOSTLIST, () => refreshThread(board()), () => threadOf(board()).posts, [{}]],
  ['the help numbers', E.CONTACT_USV2, loadContacts, () => helpSupportStore.contact_us2, [{}, { contactUsList: [] }]],
  ['the account’s balance', E.BORROWER_SALDO_VA, saldoVA, () => onBoardingBorrowerStore.saldoVA, [{ data: {} }]],
  ['the wallet', E.BORROWER_GET_WALLET, getWallet, () => onBoardingBorrowerStore.wallet, [{ data: { a: 1 } }]],
  ['who the borrower is', E.USERINFO3, refreshUserInfo, () => informationStoreBorrower.name, [{}]],
  ['the terms', E.TNC_HTML, () => getTNCHTML(), () => informationStoreBorrower.tncHTML, [{}, { content: '' }]],
])('an answer without anything in it displaces nothing: %s', async (_what, path, load, shown, answers) => {
  await load();
  const before = JSON.stringify(shown());
  // An empty list or text is two characters of JSON, `[]` or `""`. Had the first load left one,
  // the comparison below would prove nothing.
  expect(before.length).toBeGreaterThan(3);
  for (const answer of answers) {
    await backend.control('faults', {
      path,
      kind: 'answer',
      value: { responseStatus: 'SUCCESS', ...answer },
      times: 2,
    });
    await load();
    // Compared with the first load each time, not with the state after the previous empty answer,
    // so a gradual loss would show, too.
    expect(JSON.stringify(shown())).toBe(before);
  }
});

test.each([
  ['saldo', E.BORROWER_SALDO_VA, saldoVA],
  ['lastBalanceAmount', E.BORROWER_GET_WALLET, getWallet],
])('a balance without an amount is no fault of the line: %s', async (name, path, load) => {
  // Unlike the empty `data` above, the field is there and holds null, as in `{ saldo: null }`.
  await fault(path, 'answer', { responseStatus: 'SUCCESS', data: { [name]: null } }, 2);
  await load();
  // A message could come by the modal or by a native dialog, so both are checked.
  expect(modalStore.confirmationText).toBe('');
  expect(shownDialogs()).toEqual([]);
});
