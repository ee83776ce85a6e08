/** @jest-environment node */
import { Endpoints as E } from '../../src/network/endpoints';
import { TransactionIdentities as T } from '../../src/network/transactionIdentities';
import { testBackend } from '../startTestBackend';

const { control, phoneOf } = testBackend();
// The tests count rows and effects exactly, so each must start from the same state, whatever ran
// before it.
beforeEach(() => control('reset', {}));

type Phone = Awaited<ReturnType<typeof phoneOf>>;

const identity = T.APPLY_PREPAID_TRANSACTION;
const wallet = async (phone: Phone) =>
  (await phone.call(E.BORROWER_GET_WALLET, { key: 'push', data: { accountCategory: 'B' } })).data.lastBalanceAmount;
/**
 * Both ends are the present moment; the history handler widens them to the whole day.
 */
const today = async (phone: Phone) => {
  const fields = { pageNumber: 1, fromDate: Date.now(), toDate: Date.now() };
  return (await phone.call(E.PURCHASE_PULSA_HISTORY, { fields })).callback.transactionHistories;
};

test('electricity: an inquiry buys once, at its price, with the right PIN', async () => {
  const phone = await phoneOf('buyer');
  const before = await wallet(phone);
  const order = { msisdn: '14022761034', productCode: 'PLN50', provider: 'PLN' };
  const { orderTrxId } = (await phone.call(E.PURCHASE_INQUIRY_PLN, { data: order })).data;
  // Sends a correct order unless a case overrides a field, so each failure below has one cause.
  const send = (more: object) =>
    phone.call(E.PURCHASE_SAVE_PLN, {
      identity,
      data: { ...order, productPrice: 51_500, pin: '123456', orderTrxId, ...more },
    });
  // The attempts with a wrong price, PIN, meter number or order must leave the inquiry usable,
  // because the purchase after them sends the same `orderTrxId`.
  expect((await send({ productPrice: 21_500 })).status).toBe('PRICE_CHANGED');
  for (const wrong of [{ pin: '000000' }, { msisdn: '14022761099' }, { orderTrxId: '' }])
    expect((await send(wrong)).status).toBe('FAILED');
  expect((await send({})).status).toBe('BERHASIL');
  // Nothing differs from the purchase before except that its order has been used.
  expect((await send({})).status).toBe('FAILED');
  // Six attempts were made, and the price of one is gone.
  expect(await wallet(phone)).toBe(before - 51_500);
  expect(await control('effects')).toMatchObject([{ kind: 'purchased', productPrice: 51_500 }]);
  // The new purchase stands first. toMatchObject also compares the length of an array, so the
  // empty objects require exactly four other rows today without saying what they hold.
  expect(await today(phone)).toMatchObject([
    { msisdn: order.msisdn, sn: expect.stringMatching(/^\d{20}$/) },
    {},
    {},
    {},
    {},
  ]);
});

test('a card is topped up only after the right PIN, and once for each', async () => {
  const phone = await phoneOf('buyer');
  const data = { msisdn: '6032981044551207', productCode: 'EMO100', productPrice: 101_500, provider: 'E-MONEY' };
  const buy = async () => (await phone.call(E.PURCHASE_PULSA_SEND3, { identity, data })).status;
  const givePin = (pin: string) => phone.call(E.VALIDATION_PIN, { key: 'push', data: { pin } });
  // No PIN has been given for this card yet.
  expect(await buy()).toBe('FAILED');
  await givePin('123456');
  // The limit check takes back the PIN given just before it, so the next purchase must fail
  // although that PIN was right.
  await phone.call(E.CHECK_LIMIT_EMONEY, { fields: data });
  expect(await buy()).toBe('FAILED');
  await givePin('000000');
  expect(await buy()).toBe('FAILED');
  await givePin('123456');
  // The elements run in order: the first purchase uses the proof up and the second finds none.
  expect([await buy(), await buy()]).toEqual(['BERHASIL', 'FAILED']);
  expect(await control('effects')).toMatchObject([{ kind: 'purchased', productCode: 'EMO100' }]);
});

test('the last top-ups are those that reached their card', async () => {
  const phone = await phoneOf('buyer');
  // Reduces the rows to their distinct statuses, so one value in the result means that no row has
  // another.
  const statuses = (rows: { status: string }[]) => [...new Set(rows.map(({ status }) => status))];
  // Makes sure that a failed top-up exists; otherwise the next expectation would prove nothing
  // about leaving it out.
  expect(await today(phone)).toContainEqual(
    expect.objectContaining({ productType: 'UANG_ELEKTRONIK', status: 'GAGAL' }),
  );
  expect(statuses((await phone.call(E.PURCHASE_HISTORY)).data.transactionHistories)).toEqual(['BERHASIL']);
});

test('favourites: room for twenty, each list of its own', async () => {
  const phone = await phoneOf('buyer');
  const list = async (category: string) =>
    (await phone.call(E.LIST_FAVORTIE_PREPAID, { data: { category } })).data.listFavorite;
  const add = async (msisdn: string) =>
    (await phone.call(E.ADD_FAVORITE_PREPAID, { data: { category: 'PULSA', msisdn, note: 'Baru' } })).data.status;
  // Nineteen leaves room for one more, so the next two additions fall on either side of the limit
  // of twenty.
  expect(await list('PULSA')).toHaveLength(19);
  expect([await add('081299999901'), await add('081299999902')]).toEqual(['SUCCESS', 'FAILED']);
  const [{ favTransactionNumberId: id }] = await list('PLN');
  await phone.call(E.DLT_FAVORITE_PREPAID, { data: { category: 'PLN', id } });
  // The list for PULSA stays at 20, so the removal from PLN didn't reach into it.
  expect([await list('PLN'), await list('PULSA')].map(({ length }) => length)).toEqual([1, 20]);
});
