/** @jest-environment node */
import { Endpoints as E } from '../../src/network/endpoints';
import { TransactionIdentities as T } from '../../src/network/transactionIdentities';
import { type Choice, detailIdOf, readChoice } from '../applications';
import { dateText } from '../dates';
import { lookups } from '../lookups';
import { costsOf, type Offer, offers } from '../offers';
import { productNamed } from '../products';
import { testBackend } from '../startTestBackend';

/**
 * control steers the back end (reset, effects), and phoneOf gives a phone for an account in the
 * named state.
 */
const { control, phoneOf } = testBackend();

// With 0 seconds a decision falls at once. A test that needs the waiting time resets again with
// its own value.
beforeEach(() => control('reset', { decisionSeconds: 0 }));
// Gives back the real clock and console.warn, which single tests replace.
afterEach(() => jest.restoreAllMocks());

const idOf = (codeName: string) => productNamed(codeName)?.loanProductId;
const trader = idOf('PREPAID_RESELLER_FORM');
const cashLoan = idOf('KASVIRO_FORM');
const push = { key: 'push' } as const;
const reasons = { purposeLoanId: lookups.purpose[0]?.lookupId, sourcePaymentId: lookups.source[0]?.lookupId };

test('a trader registers, is given a limit, borrows within it and has a bill', async () => {
  const phone = await phoneOf('complete');
  const { plafon } = (await phone.call(E.LOAN_LIST)).data;
  // Takes the second ceiling, so that the amounts offered later have to stop at the limit and not
  // simply at the first entry.
  const { amount: ceiling } = plafon[1];
  const asked = { amount: String(ceiling), valueCeiling: ceiling, loanProductId: trader };
  const request = { identity: T.CREATE_PLAFON_TRANSACTION, data: asked };
  expect((await phone.call(E.LOAN_SUBMIT3, request)).data).toEqual({ statusApproval: 'Success' });
  // The same request again is refused, since the first one has left the product approved.
  expect((await phone.call(E.LOAN_SUBMIT3, request)).status).toBe('FAILED');

  const [short, long] = (await phone.call(E.BORROWER_DROP_TENORV2, { data: { loanProductId: trader, providerId: 0 } }))
    .data.data;
  const amounts = (await phone.call(E.BORROWER_NILAI_PINJAMAN, { data: { ...short, loanProductId: trader } })).data
    .data;
  const { amount, loanProductDetailId } = amounts.at(-1);
  // Amounts above the limit are left out of the list, so the last one is the limit itself.
  expect(amount).toBe(ceiling);
  const chosen = { amount, loanProductDetailId, username: phone.telephone, providerId: 0 };
  const costs = await phone.call(E.BORROWER_NILAI_PENCAIRAN_PULSA, { data: { ...chosen, ...short } });
  expect(costs.data).toMatchObject({ nilaiPencairan: ceiling });
  // The detail id was made for the short tenor and doesn't hold for the long one.
  expect((await phone.call(E.BORROWER_NILAI_PENCAIRAN_PULSA, { data: { ...chosen, ...long } })).status).toBe('FAILED');

  const loan = {
    ...short,
    productId: trader,
    productDetailId: loanProductDetailId,
    loanAmount: String(amount),
    amount: String(amount),
    purposeLoanId: lookups.traderPurpose[0]?.lookupId,
    sourcePaymentId: lookups.traderSource[0]?.lookupId,
  };
  const apply = { identity: T.CREATE_LOAN_TRANSACTION, data: loan };
  const wallet = async () => (await phone.call(E.BORROWER_GET_WALLET, { ...push, data: {} })).data.lastBalanceAmount;
  // Has to be read before the loan. It also needs a wallet that isn't empty, because an empty one
  // is refused and brings no balance.
  const before = await wallet();
  expect((await phone.call(E.BORROWER_APPLY_LOAN2, apply)).status).toBe('SUCCESS');
  // The first loan has used up the whole limit, so the second fails on it.
  expect((await phone.call(E.BORROWER_APPLY_LOAN2, apply)).callback.responseMessage).toContain('limit');
  // Two readings in a row show that the credit is added once and then stays.
  expect([await wallet(), await wallet()]).toEqual([before + amount, before + amount]);
  const bills = await phone.call(E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, { data: { pageNumber: 1 } });
  expect(bills.data.data[0].product).toMatchObject([{ productName: 'Pedagang Pulsa', dueDateByDay: short.tenor }]);
  const menu = await phone.call(E.BORROWER_LOAN_NAVIGATOR_LIST);
  expect(menu.data.product).toContainEqual(
    expect.objectContaining({ loanProductId: trader, plafon: 0, activeLoan: amount }),
  );
  // toMatchObject compares the length of arrays too, so this also proves that the refused requests
  // left no effect.
  expect(await control('effects')).toMatchObject([{ kind: 'limitRequested' }, { kind: 'loanFiled', amount }]);
});

test('a cash loan waits on the home until it is decided', async () => {
  // Replaces the reset of beforeEach, as this test needs a loan that stays undecided for a while.
  await control('reset', { decisionSeconds: 60 });
  const phone = await phoneOf('offer');
  const choice = { amount: '2500000', loanAmount: 2_500_000, tenor: 4, productId: cashLoan, promoCode: 'HEMAT50' };
  const apply = (changed: object) =>
    phone.call(E.BORROWER_APPLY_LOAN_UPL2, {
      ...push,
      identity: T.CREATE_UPL_LOAN_TRANSACTION,
      data: { ...choice, ...reasons, ...changed },
    });
  // Each entry spoils one field of a valid request. Twelve months are too long for 2,500,000,
  // where six is the most, and 2600000 no longer agrees with loanAmount.
  const refused = [{ promoCode: 'GRATIS9' }, { tenor: 12 }, { amount: '2600000' }, { purposeLoanId: 1 }];
  for (const wrong of refused) expect((await apply(wrong)).status).toBe('FAILED');
  expect((await apply({})).status).toBe('SUCCESS');

  const home = async () => {
    const process = await phone.call(E.DASHBOARD_CHECK_LOAN_PROCESS, { data: { productId: cashLoan } });
    const bills = await phone.call(E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, { data: { pageNumber: 1 } });
    return [process.data?.stastusActiveLoan, bills.data?.totalData];
  };
  // While the loan waits there is a process and no bill; once it is decided it is the other way
  // round.
  expect(await home()).toEqual(['PROSES', undefined]);
  // Sets the clock one second past the decision, so the test needn't wait. The inner Date.now
  // still gives the real time, because a fresh spy calls through.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  expect(await home()).toEqual([undefined, 1]);
  // Of five requests one was filed; the four wrong ones left nothing.
  expect(await control('effects')).toHaveLength(1);
});

test('farmers borrow from the provider of their own product', async () => {
  const phone = await phoneOf('offer');
  const [plants, animals] = [idOf('AGRICULTURE_FORM'), idOf('AGRICULTURE_INTEREST_PAYLATER_FORM')];
  const provider = await phone.call(E.CHECK_PROVIDER, { data: { loanProductId: plants, username: phone.telephone } });
  const { providerId } = provider.data.data[0];
  const tenors = (loanProductId: unknown) =>
    phone.call(E.TENOR_LIST_AGRICULTURE, { data: { loanProductId, username: phone.telephone, providerId } });
  // The provider was asked for with the plant product, so the animal product must not accept it.
  expect((await tenors(animals)).status).toBe('FAILED');
  const [tenor] = (await tenors(plants)).data.data;
  const data = { ...tenor, productId: plants, loanAmount: 5_000_000, prepaidProviderId: providerId };
  const identity = T.CREATE_AGRICULTURE_LOAN_TRANSACTION;
  const { data: answer } = await phone.call(E.APPLY_LOAN_AGRICULTURE, { identity, data });
  expect(answer.virtualAccount).toContain(phone.telephone);
});

test.each([
  ['AGRICULTURE_FORM', 5, 'Bulan', '7,5', 2_687_500],
  ['AGRICULTURE_FORM', 60, 'Hari', '3', 2_575_000],
  ['PREPAID_RESELLER_FORM', 14, 'Hari', '0,933', 504_667],
] as const)(
  '%s for %i %s: the interest that is named is all that is charged',
  async (name, tenor, unit, named, due) => {
    // Takes the first amount of the offer and builds the detail id with the same function as the
    // back end, so the request passes its comparison.
    const offer = offers[name] as Offer;
    const [amount = 0] = offer.amounts;
    const choice = readChoice(idOf(name), { amount, tenor, unit }) as Choice;
    const data = { amount, tenor, unit, loanProductDetailId: detailIdOf(choice) };
    const phone = await phoneOf('offer');
    const path = name === 'AGRICULTURE_FORM' ? E.NET_VALUE_AGRICULTURAL : E.BORROWER_NILAI_PENCAIRAN_PULSA;
    expect((await phone.call(path, { data })).data.interest).toBe(named);
    const { instalment, dueDates } = costsOf(offer, amount, tenor, unit);
    // The sum of all instalments must be the amount plus the named interest: 2,500,000 with 7.5%
    // is 2,687,500, and with 3% it is 2,575,000. The start date given to dueDates doesn't matter,
    // as only the number of dates counts here.
    expect(instalment * dueDates(0).length).toBe(due);
  },
);

test.each([
  ['2027-01-30T12:00+07:00', ['30 Januari 2027', '28 Februari 2027', '30 Maret 2027', '30 April 2027']],
  ['2027-12-31T03:00+07:00', ['31 Desember 2027', '31 Januari 2028', '29 Februari 2028', '31 Maret 2028']],
])('a loan of %s is due on the same day of each month, or on its last one', (from, days) => {
  const { dueDates } = costsOf(offers.KASVIRO_FORM as Offer, 1_000_000, 3, 'MONTH');
  // The start stands first in the list. After 28 February the 30th must return, so each date has
  // to follow from the start and not from the date before. The second start is still 30 December
  // in UTC, which would reveal a wrong time zone, and 2028 is a leap year.
  expect([Date.parse(from), ...dueDates(Date.parse(from))].map(dateText)).toEqual(days);
});

test('data under the key of another endpoint are refused', async () => {
  // Keeps the expected warnings out of the output and lets them be counted.
  jest.spyOn(console, 'warn').mockImplementation();
  const phone = await phoneOf('offer');
  const data = { loanProductId: cashLoan };
  // This endpoint wants the "push" key, the paylater check below doesn't. Each is called once with
  // the wrong one, which makes the two warnings.
  expect((await phone.call(E.BORROWER_AMOUNT_SLIDER, { ...push, data })).status).toBe('SUCCESS');
  expect((await phone.call(E.BORROWER_AMOUNT_SLIDER, { data })).status).toBe('FAILED');
  expect((await phone.call(E.CHECK_PLAFON_PAYLATER, { ...push, data })).status).toBe('FAILED');
  expect(console.warn).toHaveBeenCalledTimes(2);
});
