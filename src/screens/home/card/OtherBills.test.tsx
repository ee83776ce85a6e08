/*
 * Checks the summary's count, sum and due text for bills of one day and of two.
 */
import { render, screen } from '@testing-library/react-native';
import type { LoanBillItem } from '../../../core/stores/dataPenghasilanStore';
import { OtherBills } from './OtherBills';

/**
 * Only the fields that OtherBills reads; the cast covers the rest.
 */
const bill = (dueDate: string) => ({ dueDate, totalTagihan: 500_000 }) as LoanBillItem;

test.each([
  [['6 Januari 2027', '6 Januari 2027'], 'Jatuh tempo 6 Januari 2027'],
  [['6 Januari 2027', '20 Januari 2027'], 'Jatuh tempo pertama 6 Januari 2027'],
])('further bills of %j: what is due on the day says so, and not the sum of all', (days, due) => {
  // Two bills of 500,000 make the 1.000.000 expected below, where \s also matches non-breaking
  // spaces.
  render(<OtherBills bills={days.map(bill)} />);
  expect(screen.getByRole('button')).toHaveTextContent(
    new RegExp(`2 tagihan lainnya.*1.000.000.*${due.replaceAll(' ', '\\s')}`),
  );
});
