/*
 * Takes a first limit from the empty form to the screen after its result. The navigation mock only
 * records routes, so the result page is rendered by hand with the recorded params.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import type { RealAnswer } from '../../network/answer';
import { Endpoints as E } from '../../network/endpoints';
import { answer, begin, choose, opened, press, requests, reset } from '../../testApp';
import { CreatePlafon, CreatePlafonResult } from './firstLimit';

// The spelling of statusApproval counts: 'Success' leads to the loan, 'SUCCESS' to the dashboard.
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
  // The chosen Rp 1.500.000 is sent twice, as text and as a number.
  expect(await requests(E.LOAN_SUBMIT3)).toEqual([{ amount: '1500000', valueCeiling: 1_500_000, loanProductId: 12 }]);

  const params = opened.mock.lastCall?.[1];
  screen.unmount();
  render(<CreatePlafonResult {...(params as { data: RealAnswer })} />);
  screen.getByText(responseMessage);
  await press('SIMPAN');
  // Calls of both mocks are pooled, as the next route may be opened or reset to.
  await waitFor(() => expect([...opened.mock.calls, ...reset.mock.calls].map(([route]) => route)).toContain(next));
});
