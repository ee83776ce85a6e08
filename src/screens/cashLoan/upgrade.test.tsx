/*
 * Runs the request for a higher limit and the read-only reviews against a test backend. `begin`
 * sets the borrower up, `answer` and `fault` change what one endpoint sends, and the real screens
 * are then rendered. The reviews share `uplReviewStore`, so the tests unmount one before they
 * render the next and look for values left over.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints as E } from '../../network/endpoints';
import { answer, backend, begin, fault, press, requests, reset } from '../../testApp';
import {
  ReviewDataBank,
  ReviewDataInformasiPribadi,
  ReviewDataKontakKeluarga,
  ReviewDataPribadi,
} from './upgrade/kept/reviews';
import { uplReviewStore } from './upgrade/kept/uplReviewStore';
import { UpgradePaguUPLHome } from './upgrade/UpgradePaguUPLHome';

test('a higher limit of the cash loan is asked for once, and the home says so', async () => {
  await begin('07', 11);
  render(<UpgradePaguUPLHome />);
  await press('Ajukan');
  await waitFor(() => expect(reset).toHaveBeenCalledWith('DASHBOARD_BORROWER', undefined));
  expect(modalStore).toMatchObject({ alertV2PopUp: true, alertV2Description: expect.stringContaining('limit') });
  expect(await backend.control('effects')).toHaveLength(1);
});

// Both reviews write `alamat`, so a late answer to the first could replace the address that the
// second shows.
test('a review that was left tells the next one nothing', async () => {
  await begin('07', 11);
  await fault(E.BORROWER_SHOW_PERSONAL_DATA, 'delay', 500);
  await answer(E.BORROWER_SHOW_PERSONAL_DATA, { responseStatus: 'SUCCESS', data: { alamat: 'Jalan Lain 9' } });
  render(<ReviewDataPribadi />);
  await waitFor(async () => expect(await requests(E.BORROWER_SHOW_PERSONAL_DATA)).toHaveLength(1));
  screen.unmount();
  render(<ReviewDataInformasiPribadi />);
  await screen.findByText('Jalan Melati Nomor 8'.replaceAll(' ', '\u00a0'));
  // The first answer is held back for 500 ms; after 600 ms it has come and had its chance to
  // overwrite the store.
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(uplReviewStore.alamat).toBe('Jalan Melati Nomor 8');
});

test('a review shows what its own load has brought: names for ids, and nothing for what is missing', async () => {
  await begin('07', 11);
  render(<ReviewDataInformasiPribadi />);
  await screen.findByText('Lebih dari 5 Tahun'.replaceAll(' ', '\u00a0'));

  screen.unmount();
  await answer(E.BORROWER_UPL_SHOW_DOMISILI, {
    responseStatus: 'SUCCESS',
    data: { alamat: 'Jalan Kenanga 3', lamaTinggalId: 'unknown', educationLevelId: null },
  });
  render(<ReviewDataInformasiPribadi />);
  await screen.findByText('Jalan Kenanga 3'.replaceAll(' ', '\u00a0'));
  // The domicile has twelve rows and only `alamat` has a value here. The unknown id and the null
  // show a dash too, although the load before had filled these fields.
  expect(screen.getAllByText('-')).toHaveLength(11);

  screen.unmount();
  await answer(E.BORROWER_UPL_SHOW_DATA_BANK, {
    responseStatus: 'SUCCESS',
    data: { nomorRekening: 'BANK X-TRA - 0012', namaRekening: 'Gilang' },
  });
  render(<ReviewDataBank />);
  await screen.findByText('BANK X-TRA'.replaceAll(' ', '\u00a0'));
  screen.getByText('0012');

  screen.unmount();
  await answer(E.BORROWER_SHOW_KERABAT, { responseStatus: 'EMPTY', responseMessage: 'Kosong' });
  render(<ReviewDataKontakKeluarga />);
  await screen.findByText('Tidak Terdapat Data Kontak Darurat');
});
