/*
 * Tests the limit screens against the test backend: choosing a first limit, asking for a higher
 * one, and the reviews of stored data. Navigation is replaced by spies, so a test reads from their
 * calls where a screen would lead and renders the next screen itself. Each test signs in through
 * signIn, which resets the backend; single replies are then overridden with answers.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { testBackend } from '../../../backend/startTestBackend';
import { gates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetPerson } from '../../core/personalData';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { modalStore } from '../../core/stores/modalStore';
import type { RealAnswer } from '../../network/answer';
import { Endpoints as E } from '../../network/endpoints';
import { CreatePlafon, CreatePlafonResult } from './firstLimit';
import { ReviewDataBank, ReviewDataInformasiPribadi, ReviewDataKontakKeluarga } from './upgrade/reviews';
import { UpgradePaguUPLHome } from './upgrade/UpgradePaguUPLHome';

const backend = testBackend();
/**
 * Both spies do nothing but record, so no navigator has to be mounted.
 */
const opened = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
const reset = jest.spyOn(NavigationService, 'reset').mockImplementation(() => {});

/**
 * The backend is reset and the previous person forgotten before the new sign-in, so that neither
 * carries over from the test before.
 */
async function signIn(telephone: string, loanProductId = 11) {
  await backend.control('reset', {});
  await forgetPerson();
  await signInToTestBackend(telephone);
  borrowerGlobalStore.borrowerLoanProductId = loanProductId;
}

/**
 * The clock that the components read. It moves only in press and isn't set back between tests, so
 * it never runs backwards.
 */
let time = 0;
beforeEach(() => {
  jest.spyOn(performance, 'now').mockImplementation(() => time);
  // Lets each gated action run straight away, without the session check.
  gates.checkOfflineSession = action => action();
  opened.mockClear();
  reset.mockClear();
});

/**
 * Replaces only the next reply on this path; requests after it get the backend's own again.
 * Register it just before the step that sends.
 */
const answers = (path: string, value: Record<string, unknown>) =>
  backend.control('faults', { path, kind: 'answer', value, times: 1 });
/**
 * Waits for the button first, then moves the clock by 2 seconds, so that a press isn't held back
 * as a repetition of the last.
 */
async function press(name: string | RegExp) {
  const button = await screen.findByRole('button', { name });
  time += 2000;
  fireEvent.press(button);
}

// The two statuses differ only in their capitals, and that decides the way on: Success goes to the
// loan form, SUCCESS back to the home.
test.each([
  ['Success', 'CreateLoan', 'Limit disetujui'],
  ['SUCCESS', 'DashboardBorrower', 'Limit sedang diperiksa'],
])('a first limit that is answered with %s leads on to %s', async (statusApproval, next, responseMessage) => {
  await signIn('081200000013', 12);
  render(<CreatePlafon />);
  // Saving without a choice must show the message and send nothing that counts as a limit.
  await press('SIMPAN');
  await screen.findByText('Pagu Pinjaman Harus Dipilih');
  await press(/^Pagu Pinjaman, PILIH/);
  fireEvent.press(await screen.findByRole('radio', { name: 'Rp 1.500.000' }));
  await answers(E.LOAN_SUBMIT3, { responseStatus: 'SUCCESS', responseMessage, data: { statusApproval } });
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('CreatePlafonResult', expect.anything()));
  const [sent] = await backend.control(`requests?path=${E.LOAN_SUBMIT3}`);
  // The chosen Rp 1.500.000 travels twice: as a string of digits and as a number.
  expect(sent.request.data).toEqual({ amount: '1500000', valueCeiling: 1_500_000, loanProductId: 12 });

  // What the form handed to the navigator becomes the props of the result screen, as a real
  // navigation would do.
  const params = opened.mock.lastCall?.[1];
  screen.unmount();
  render(<CreatePlafonResult {...(params as { data: RealAnswer })} />);
  screen.getByText(responseMessage);
  await press('SIMPAN');
  // The next screen may be opened or reset to, so the calls of both spies are searched.
  await waitFor(() => expect([...opened.mock.calls, ...reset.mock.calls].map(([route]) => route)).toContain(next));
});

test('a higher limit of the cash loan is asked for once, and the home says so', async () => {
  await signIn('081200000007');
  render(<UpgradePaguUPLHome />);
  await press('Ajukan');
  await waitFor(() => expect(reset).toHaveBeenCalledWith('DashboardBorrower', undefined));
  expect(modalStore).toMatchObject({ alertV2PopUp: true, alertV2Description: expect.stringContaining('limit') });
  // One press must leave exactly one effect on the backend.
  expect(await backend.control('effects')).toHaveLength(1);
});

test('a review shows what its own load has brought: names for ids, and nothing for what is missing', async () => {
  await signIn('081200000007');
  render(<ReviewDataInformasiPribadi />);
  // The screen draws values with non-breaking spaces, so the expected text needs them too.
  await screen.findByText('Lebih dari 5 Tahun'.replaceAll(' ', '\u00a0'));

  screen.unmount();
  await answers(E.BORROWER_UPL_SHOW_DOMISILI, {
    responseStatus: 'SUCCESS',
    data: { alamat: 'Jalan Kenanga 3', lamaTinggalId: 'unknown', educationLevelId: null },
  });
  render(<ReviewDataInformasiPribadi />);
  await screen.findByText('Jalan Kenanga 3'.replaceAll(' ', '\u00a0'));
  // Only the address is usable in this reply. The exact count of dashes notices a field that loses
  // its placeholder, and must be changed when a field is added to or taken from the review.
  expect(screen.getAllByText('-')).toHaveLength(11);

  screen.unmount();
  await answers(E.BORROWER_UPL_SHOW_DATA_BANK, {
    responseStatus: 'SUCCESS',
    data: { nomorRekening: 'BANK X-TRA - 0012', namaRekening: 'Gilang' },
  });
  render(<ReviewDataBank />);
  // Bank and number come in one string and are parted at the spaced dash: the hyphen inside X-TRA
  // must stay, giving BANK X-TRA and 0012.
  await screen.findByText('BANK X-TRA'.replaceAll(' ', '\u00a0'));
  screen.getByText('0012');

  screen.unmount();
  // An EMPTY reply is expected to show the screen's own sentence, not the server's message.
  await answers(E.BORROWER_SHOW_KERABAT, { responseStatus: 'EMPTY', responseMessage: 'Kosong' });
  render(<ReviewDataKontakKeluarga />);
  await screen.findByText('Tidak Terdapat Data Kontak Darurat');
});
