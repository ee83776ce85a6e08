import { act, render, screen, waitFor } from '@testing-library/react-native';
import { loadStanding } from '../features/standing/loadStanding';
import { Endpoints as E } from '../network/endpoints';
import { backend, begin, fault, moves, press } from '../testApp';
import { LoanCard } from './home/card/LoanCard';

const telephone = '081200000014';
const pay = () => backend.control('pay', { telephone });

const Home = () => <LoanCard menuIsOpen={async () => true} />;

beforeEach(() => begin('14', 11));

describe('the home', () => {
  test('names the loan of the bill', async () => {
    await loadStanding();
    render(<Home />);
    screen.getByText('Pedagang Pulsa');
    await pay();
    await act(loadStanding);
    screen.getByText('Kasviro');
  });

  test('shows a bill beside a loan in process', async () => {
    const process = { stastusActiveLoan: 'PROSES', stastusActiveLoanDesc1: 'Pinjaman Anda sedang diproses' };
    await fault(E.DASHBOARD_CHECK_LOAN_PROCESS, 'answer', { responseStatus: 'SUCCESS', data: process });
    await loadStanding();
    render(<Home />);
    screen.getByText('Pinjaman Anda sedang diproses');
    await press(/^3 tagihan lainnya/);
    await waitFor(() => expect(moves()).toEqual(['HOW_TO_PAY_LIST_LOAN']));
  });

  test('knows whoever has repaid the cash loan, also where he didn’t take it', async () => {
    await begin('04', 11);
    await loadStanding();
    render(<Home />);
    await backend.control('pay', { telephone: '081200000004' });
    await act(loadStanding);
    screen.getByRole('button', { name: /^Pilih pinjaman/ });
  });
});
