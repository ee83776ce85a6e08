import { render, screen, waitFor } from '@testing-library/react-native';
import { modalStore } from '../../core/stores/modalStore';
import type { RealAnswer } from '../../network/answer';
import { Endpoints as E } from '../../network/endpoints';
import { answer, backend, begin, choose, opened, press, requests, reset } from '../../testApp';
import { CreatePlafon, CreatePlafonResult } from '../trader/firstLimit';
import { ReviewDataBank, ReviewDataInformasiPribadi, ReviewDataKontakKeluarga } from './upgrade/reviews';
import { UpgradePaguUPLHome } from './upgrade/UpgradePaguUPLHome';

test.each([
  ['Success', 'CREATE_LOAN', 'Limit disetujui'],
  ['SUCCESS', 'DASHBOARD_BORROWER', 'Limit sedang diperiksa'],
])('a first limit that is answered with %s leads on to %s', async (statusApproval, next, responseMessage) => {
  await begin('13', 12);
  render(<CreatePlafon />);
  await press('SIMPAN');
  await screen.findByText('Pagu Pinjaman Harus Dipilih');
  await choose(/^Pagu Pinjaman, Pagu/, 'Rp 1.500.000');
  await answer(E.LOAN_SUBMIT3, { responseStatus: 'SUCCESS', responseMessage, data: { statusApproval } });
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_PLAFON_RESULT', expect.anything()));
  expect(await requests(E.LOAN_SUBMIT3)).toEqual([{ amount: '1500000', valueCeiling: 1_500_000, loanProductId: 12 }]);

  const params = opened.mock.lastCall?.[1];
  screen.unmount();
  render(<CreatePlafonResult {...(params as { data: RealAnswer })} />);
  screen.getByText(responseMessage);
  await press('SIMPAN');
  await waitFor(() => expect([...opened.mock.calls, ...reset.mock.calls].map(([route]) => route)).toContain(next));
});

test('a higher limit of the cash loan is asked for once, and the home says so', async () => {
  await begin('07', 11);
  render(<UpgradePaguUPLHome />);
  await press('Ajukan');
  await waitFor(() => expect(reset).toHaveBeenCalledWith('DASHBOARD_BORROWER', undefined));
  expect(modalStore).toMatchObject({ alertV2PopUp: true, alertV2Description: expect.stringContaining('limit') });
  expect(await backend.control('effects')).toHaveLength(1);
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
