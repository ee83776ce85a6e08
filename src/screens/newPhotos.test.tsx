/*
 * Puts a new photo into the slot that a page reads, lets the server refuse its upload, and follows
 * both ways out of the dialog. Cancelling keeps the failed photo and the page; using the earlier
 * one clears the new photo and moves on. The photo is taken before the page is rendered, so the
 * page's button is what meets the refusal.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { dataCreditCardStore } from '../core/stores/dataCreditCardStore';
import { photoOf } from '../features/capture/Photo';
import { idIn, type PhotoSlot } from '../features/capture/PhotoSlot';
import { Endpoints } from '../network/endpoints';
import { pressDialogButton, shownDialogs } from '../platform/dialogs/nativeDialog.sim';
import { answer, begin, moves, press } from '../testApp';
import { PersonalPhotoNavigator } from './cashLoan/documents';
import { CreditCard } from './paylater/CreditCard';
import { paguPinjamanStore } from './trader/increase/paguPinjamanStore';
import { PaguUploadFoto } from './trader/increase/photos';

interface Case {
  page: ReactElement;
  button: string;
  /** What the photo is called here. */
  slot: Pick<PhotoSlot, 'name' | 'key'>;
  title: string;
  next: string;
}

/**
 * Ids of photos filed earlier, which the page of the higher limit can fall back on.
 */
const stored = { ktpIdFoto: 20_001, kartuKeluargaIdFoto: 20_002, tempatUsahaIdFoto: 20_003 };

const cases: [name: string, Case][] = [
  [
    'a credit card',
    {
      page: <CreditCard />,
      button: 'SELANJUTNYA',
      slot: { name: 'CreditCard' },
      title: 'Foto Bagian Depan Kartu Kredit',
      next: 'PAYLATER_REGISTRATION_NAVIGATOR',
    },
  ],
  [
    'a higher limit',
    {
      page: <PaguUploadFoto />,
      button: 'SELANJUTNYA',
      slot: { name: 'KTP', key: 'limit KTP' },
      title: 'Foto KTP',
      next: 'BORROWER_PAGU_PINJAMAN_DATA_1',
    },
  ],
  [
    'a document',
    {
      page: <PersonalPhotoNavigator />,
      button: 'SUBMIT',
      slot: { name: 'Kartu Nama ', key: 'cashLoan-NAME_CARD' },
      title: 'Kartu Nama',
      next: 'REGISTRATION_BORROWER_NAVIGATOR',
    },
  ],
];

test.each(cases)('nobody files the earlier photo of %s unawares', async (_, { page, button, slot, title, next }) => {
  await begin('13', 12);
  Object.assign(paguPinjamanStore, stored);
  const refuse = () =>
    answer(Endpoints.UPLOAD_IMAGE_LAT_LONG, { responseStatus: 'FAILED', responseMessage: 'Foto terlalu gelap.' });
  // The slot is spread last, so its name and key decide. They must be those of the page, or the
  // test would watch a different photo.
  const photo = photoOf({ title: 'LABEL_FOTO_KTP', id: idIn(dataCreditCardStore, 'idFotoInvoice'), ...slot });
  await photo.take({ uri: 'file:///dark.jpg', width: 600, height: 400 });
  await refuse();
  render(page);
  await press(button);
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ title, message: 'Foto terlalu gelap.' }]));
  await pressDialogButton('Batal');
  expect([photo.state, moves()]).toEqual(['failed', []]);

  // Set anew, so that the second press meets a refusal, too.
  await refuse();
  await press(button);
  // Exactly one: the dialog that was cancelled is gone.
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
  await pressDialogButton('Pakai foto sebelumnya');
  await waitFor(() => expect(moves()).toEqual([next]));
  // The refused photo is forgotten, so it can't be filed on a later visit.
  expect([photo.state, photo.address]).toEqual(['none', '']);
  screen.unmount();
});
