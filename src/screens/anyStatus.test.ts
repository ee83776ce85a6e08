/*
 * Checks that loaders judge an answer by the data it carries and not by its status word. Each test
 * begins a session, sets the answer for one path, then runs a loader and looks at what it
 * returned. The first table shows that usable data count under an odd or empty status, and that
 * missing data turn into the server's own words. The second shows that a refusal stays one even
 * when its data hold zeros for the amounts.
 */
import { askCosts } from '../features/loans';
import { loadLookup } from '../features/lookups';
import { Endpoints as E, type Endpoint } from '../network/endpoints';
import { answer, begin } from '../testApp';
import { simulation } from './cashLoan/simulation';
import { askCosts as askPaylaterCosts } from './paylater/loan';
import { productsOf } from './prepaid/offers';

const choice = { amount: 1_000_000, tenor: 3, unit: 'MONTH', promoCode: '' };
const token = [{ productCode: 'PLN20', productName: 'Token 20.000' }];
/**
 * What `token` must turn into: its productCode becomes the value of the choice and its productName
 * the label, under the provider that was passed in.
 */
const offered = { provider: 'PLN', products: [{ pickerName: 'Token 20.000', pickerValue: 'PLN20' }] };

describe.each<[what: string, path: Endpoint, data: object, load: () => Promise<unknown>, found: object]>([
  [
    'the costs of a cash loan',
    E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN,
    { nilaiCair: 950_000 },
    () => simulation.costs(choice),
    { costs: { received: 'Rp. 950.000' } },
  ],
  [
    'relationships',
    E.CATEGORY_KEKERABATAN,
    [{ lookupId: 3, category: 'Teman' }],
    () => loadLookup('relationship'),
    [{ pickerName: 'Teman', pickerValue: 3 }],
  ],
  ['electricity tokens', E.PURCHASE_LIST_PLN, token, productsOf(E.PURCHASE_LIST_PLN, 'PLN'), offered],
  ['those for guests', E.PURCHASE_LIST_PLN_NO_LOGIN, token, productsOf(E.PURCHASE_LIST_PLN_NO_LOGIN, 'PLN'), offered],
])('%s', (_what, path, data, load, found) => {
  // Reaches the tests of this table only; the table of zeros below calls `begin` itself.
  beforeEach(() => begin('03', 11));

  test.each(['LAIN', ''])('count under the status "%s"', async responseStatus => {
    await answer(path, { responseStatus, data });
    // toMatchObject lets a loader return more fields than the table names.
    expect(await load()).toMatchObject(found);
  });

  // The empty data take the shape of the row's own: [] for relationships and tokens, {} for costs.
  test.each([undefined, Array.isArray(data) ? [] : {}])('are refused in the server’s words with %j', async nothing => {
    const words = 'Layanan tutup sampai pukul 06.00';
    await answer(path, { responseStatus: 'FAILED', responseMessage: words, data: nothing });
    // The refusal must be the one value in the result, under whatever name, so leftover costs or
    // choices would fail here.
    expect(Object.values((await load()) as object)).toEqual([words]);
  });
});

/**
 * zeros('nilaiCair', 'nilaiCicilan') gives { nilaiCair: 0, nilaiCicilan: 0 }.
 */
const zeros = (...names: string[]) => Object.fromEntries(names.map(name => [name, 0]));

test.each<[what: string, path: Endpoint, data: object, load: () => Promise<unknown>]>([
  [
    'cash loan',
    E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN,
    zeros('nilaiCair', 'nilaiCicilan'),
    () => simulation.costs(choice),
  ],
  [
    'loan from a list',
    E.NET_VALUE_AGRICULTURAL,
    zeros('nilaiPencairan', 'interest'),
    () => askCosts(E.NET_VALUE_AGRICULTURAL, {}),
  ],
  [
    'paylater loan',
    E.DETAIL_LOAN_PAYLATER,
    zeros('Uang_yang_diterima', 'Cicilan_per_bulan'),
    () => askPaylaterCosts({ amount: '500000', promoCode: '' }),
  ],
])('the zeros in a refusal are no costs of a %s', async (_what, path, data, load) => {
  await begin('03', 11);
  await answer(path, { responseStatus: 'FAILED', responseMessage: 'Server sibuk', data });
  // toEqual looks at the whole result, so costs of 0 beside the refusal would fail.
  expect(await load()).toEqual({ refusal: 'Server sibuk' });
});
