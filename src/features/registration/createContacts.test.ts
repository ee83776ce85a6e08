/*
 * Checks that a reload joins the server's contacts with those kept on the phone when a save got
 * through without its answer.
 */
import { waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { keptDraft } from '../../core/drafts';
import { beginProduct } from '../../core/productInProgress';
import { Endpoints } from '../../network/endpoints';
import { contacts as cashLoanContacts } from '../../screens/cashLoan/sections';
import { backend } from '../../testApp';

test('a contact that was saved and closed, though the answer got lost, comes back once', async () => {
  await signInToTestBackend('081200000001');
  beginProduct({ codeName: '', id: 11, providerId: 0 });
  await cashLoanContacts.fill();
  const budi = { name: 'Budi', contactNo: '081234567890', relationship: 'Teman' };
  const sari = { name: 'Sari', contactNo: '081234567891', relationship: 'Kerabat' };
  cashLoanContacts.add(budi);
  cashLoanContacts.add(sari);
  // `add` doesn't wait for the draft to be written, and the next `fill` reads it.
  await waitFor(async () => expect(await keptDraft('11', 'contacts')).toMatchObject({ list: { length: 2 } }));

  // Budi was among those kept, so his return isn't news; Sari is still missing here, which makes
  // the kept list count as unsaved.
  const value = { responseStatus: 'SUCCESS', data: { contacts: [budi], isEditable: 'FALSE' } };
  await backend.control('faults', { path: Endpoints.BORROWER_SHOW_KERABAT, kind: 'answer', value });
  await cashLoanContacts.fill();
  expect(cashLoanContacts.store.listKontak).toEqual([
    { ...budi, isEditable: false },
    { ...sari, isEditable: true },
  ]);
});
