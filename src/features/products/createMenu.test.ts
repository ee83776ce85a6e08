/*
 * Plays the loading of the product menu against the test backend: once with a guest's request that
 * a sign-in overtakes, once before a list has come. What counts is what is left in the shared
 * stores, so the order of the calls is itself what is tested.
 */
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { createLoanNavigatorStore } from '../../core/stores/createLoanNavigatorStore';
import { Endpoints } from '../../network/endpoints';
import { populateGuestMenu } from '../../screens/home/loads/startGuestHome';
import { backend } from '../../testApp';
import { knownProducts } from './createMenu';
import { populateMenu } from './populateMenu';
import { populateProductCode } from './populateProductCode';

test("a guest's answer that comes late leaves the signed-in borrower's product menu alone", async () => {
  await backend.control('faults', {
    path: Endpoints.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN,
    kind: 'delay',
    value: 1000,
  });
  // Not awaited: the request has to be under way before the sign-in. The delay gives the
  // borrower's own list 1000 ms to get ahead.
  const late = populateGuestMenu();
  await signInToTestBackend('081200000003');
  await populateMenu();
  const own = createLoanNavigatorStore.listMenuFromCallback;
  await late;
  expect(own).toHaveProperty('product');
  // `toBe` compares the object itself. `createMenu` stores a new one whenever it counts, so even a
  // late list with equal products would show.
  expect(createLoanNavigatorStore.listMenuFromCallback).toBe(own);
});

test('while the list is on its way the menu has the loans that the start has learnt of, and what is built in', async () => {
  await populateProductCode();
  expect(knownProducts()).toMatchObject([
    { codeName: 'KASVIRO_FORM', name: 'Kasviro', loanProductId: 11 },
    { codeName: 'PREPAID_RESELLER_FORM', name: 'Pedagang Pulsa', loanProductId: 12 },
    { codeName: 'prepaidPurchase' },
    { codeName: 'bankPravenko' },
  ]);
});
