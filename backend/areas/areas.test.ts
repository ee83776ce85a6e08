/** @jest-environment node */
import { settings } from '../../src/core/settings';
import { Endpoints as E } from '../../src/network/endpoints';
import { TransactionIdentities as T } from '../../src/network/transactionIdentities';
import { Phone } from '../phone';
import { productNamed } from '../products';
import { testBackend } from '../startTestBackend';

/**
 * One back end serves all tests below, so each of them sees what an earlier one changed unless it
 * is reset.
 */
const backend = testBackend();
const { phoneOf } = backend;

// Replies, devices and read marks would otherwise leak into the next test. The mocks are restored
// after each test, even a failed one, so that a frozen clock doesn't outlive its test.
beforeEach(() => backend.control('reset', {}));
afterEach(() => jest.restoreAllMocks());

const cashLoan = productNamed('KASVIRO_FORM')?.loanProductId;

// Each row holds the state, the bills due in the order shown, the text of the running application
// and the standing. An empty list or undefined also sets the expected status to EMPTY.
test.each([
  ['new', [], undefined, 'NEW'],
  ['offer', [], undefined, 'true'],
  ['billDue', [2_180_000], undefined, 'true'],
  ['overdue', [2_270_000], undefined, 'OVERDUE_REVIEW'],
  ['inProcess', [], 'PROSES', 'WAITING'],
  ['borrower', [1_029_334, 1_045_000, 1_741_667], undefined, 'true'],
] as const)(
  'the home of "%s" has its bills, its running application and its standing',
  async (state, due, running, standing) => {
    const phone = await phoneOf(state);
    const bills = await phone.call(E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, { data: { pageNumber: 1 } });
    // An EMPTY answer may have no groups, and the empty list lets the same comparison cover states
    // without bills.
    const groups: { product: { totalTagihan: number }[] }[] = bills.data?.data ?? [];
    expect(bills.status).toBe(due.length ? 'SUCCESS' : 'EMPTY');
    // toEqual compares the order too, so bills that come in another sequence fail here even when
    // the amounts are right.
    expect(groups.flatMap(({ product }) => product.map(({ totalTagihan }) => totalTagihan))).toEqual(due);
    const process = await phone.call(E.DASHBOARD_CHECK_LOAN_PROCESS, { data: { productId: cashLoan } });
    expect([process.status, process.data?.stastusActiveLoan]).toEqual([running ? 'SUCCESS' : 'EMPTY', running]);
    const status = await phone.call(E.BORROWER_CHECK_STATUS_CREATE_LOAN_UPL, {
      key: 'push',
      data: { productId: cashLoan },
    });
    expect(status.data.status).toBe(standing);
  },
);

test('a product that does not exist is refused', async () => {
  const phone = await phoneOf('offer');
  // The same unknown id under three field names, so that one body can go to all three endpoints.
  const data = { productId: 9999, idProduct: 9999, loanProductId: 9999 };
  for (const path of [E.CHECK_UPGRADE_PAGU_UPL, E.BORROWER_CHECK_STATUS_CREATE_LOAN_UPL, E.UPL_SUBMIT]) {
    expect((await phone.call(path, { key: 'push', data })).status).toBe('FAILED');
  }
});

test('regions lead down to a postal code, and a postal code leads back up', async () => {
  const phone = new Phone(settings.origin);
  const ids: Record<string, unknown> = {};
  const names: string[] = [];
  // The order matters: each request carries the ids picked on the levels before it. The first goes
  // out with no fields, the fourth with province, city and district.
  const levels = [
    [E.LENDER_DATA_PROVINCE, 'provinceId'],
    [E.LENDER_DATA_CITY, 'cityId'],
    [E.LENDER_DATA_DISTRICT, 'districtId'],
    [E.LENDER_DATA_VILLAGE, 'postalCode'],
  ] as const;
  for (const [path, id] of levels) {
    const { callback } = await phone.call(path, { fields: ids });
    // The last entry is taken on each level, so the walk doesn't depend on fixed ids or names.
    const last = (callback.provinceCity as Record<string, unknown>[]).at(-1);
    ids[id] = last?.[id];
    names.push(String(last?.name));
  }
  const { callback } = await phone.call(E.BORROWER_UPL_ZIPCODE_ADDRESS, { fields: { postalCode: ids.postalCode } });
  // The first three names are province, city and district. The fourth is the village, which is
  // looked for in a list because one postal code can cover several.
  expect([callback.provinceName, callback.CityName, callback.DistrictName]).toEqual(names.slice(0, 3));
  expect(callback.villageArray).toContainEqual(expect.objectContaining({ villageName: names[3] }));

  // Pairs the city found above, from the last province, with province 1. The refusal shows that a
  // city is checked against its province and not looked up alone.
  const elsewhere = { provinceId: 1, cityId: ids.cityId };
  expect((await phone.call(E.LENDER_DATA_DISTRICT, { fields: elsewhere })).status).toBe('FAILED');
  expect((await phone.call(E.BORROWER_UPL_ZIPCODE_ADDRESS, { fields: { postalCode: '00000' } })).status).toBe('FAILED');
});

describe('the inbox', () => {
  interface Board {
    messageBoardId: string;
    lastMessageDateTime: string;
    unreadMsg: number;
  }
  // The answer groups conversations by date; flattening the groups gives one list in the order of
  // the screen, next to the page's own counts.
  const boardsOf = async (phone: Phone, pageNumber: number) => {
    const { data } = await phone.call(E.CHAT_MESSAGELIST_PAGGING, { data: { type: 'MESSAGE', pageNumber } });
    const groups: { messageBoardLists: Board[] }[] = data.messageGroupByDateLists;
    return { ...data, boards: groups.flatMap(group => group.messageBoardLists) };
  };

  test('comes in pages, newest first, each conversation once', async () => {
    const phone = await phoneOf('manyMessages');
    // With 2,000 conversations and 10 to a page, page 200 is the last full one and page 201 is
    // empty. Three pages of 10 must give 30 different ids; fewer would mean a conversation that
    // appears twice.
    const pages = [await boardsOf(phone, 1), await boardsOf(phone, 2), await boardsOf(phone, 200)];
    expect(pages[0]).toMatchObject({ limit: 10, numberOfMessage: 2000 });
    const boards: Board[] = pages.flatMap(page => page.boards);
    expect(new Set(boards.map(board => board.messageBoardId)).size).toBe(30);
    const times = boards.map(board => board.lastMessageDateTime);
    // Sorts a copy, since sort works in place and would otherwise change the very list under test.
    // The times are compared as text.
    expect(times).toEqual([...times].sort().reverse());
    expect((await boardsOf(phone, 201)).boards).toEqual([]);
  });

  test('answers a reply after a few seconds', async () => {
    const phone = await phoneOf('offer');
    const [board] = (await boardsOf(phone, 1)).boards;
    const data = { messageBoardId: board.messageBoardId };
    // Fetching the posts also marks the conversation as read, so where this is called decides what
    // the unread counts below show.
    const posts = async () => {
      const answer = await phone.call(E.CHAT_MESSAGEPOSTLIST, { data });
      return (answer.data as { fromUser: string }[]).map(({ fromUser }) => fromUser);
    };
    await phone.call(E.CHAT_SENDMESSAGEPOST, { identity: T.CHAT_TRANSACTION, data: { ...data, message: 'Halo' } });
    expect(await posts()).toEqual([phone.telephone, 'CS Kelvora']);
    // The real time is read before the clock is replaced. Moving Date.now five seconds ahead lets
    // the answer arrive without waiting for it.
    const now = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(now + 5_000);
    // The count is looked at before the posts are opened: it is 1 for the new answer, and 0 once
    // they have been fetched.
    expect((await boardsOf(phone, 1)).boards[0].unreadMsg).toBe(1);
    expect(await posts()).toEqual(['CS Kelvora', phone.telephone, 'CS Kelvora']);
    expect((await boardsOf(phone, 1)).boards[0].unreadMsg).toBe(0);
  });
});

test('saved banners bring only the pictures that the phone lacks, and the whole order', async () => {
  const phone = new Phone(settings.origin);
  // The phone says that it holds 301 and 302, so 303 alone comes with its picture, while the order
  // still names all three.
  const { callback } = await phone.call(E.SAVE_BANNER_LIST_OFFLINE_2, {
    fields: { bannerId: [301, 302], type: 'DUMMY' },
  });
  expect(callback.popUp).toHaveLength(1);
  expect(callback.popUp).toMatchObject([{ bannerId: 303, linkId64: expect.stringMatching(/^iVBORw0KGgo/) }]);
  expect(callback.totalPopUp).toEqual([{ bannerId: 301 }, { bannerId: 302 }, { bannerId: 303 }]);
});
