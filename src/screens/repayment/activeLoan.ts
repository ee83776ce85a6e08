import { Colors } from '../../components/theme/colors';
import { asAmount, asId, asText, recordOf } from '../../network/readAnswer';

export const readActiveLoan = recordOf({
  loanId: asId,
  productName: asText,
  amount: asAmount,
  penalty: asAmount,
  loanDate: asText,
  totalTagihan: asAmount,
  statusActiveLoan: asText,
  // Only the boolean counts.
  isInstallment: sent => sent === true,
});

/** How a loan stands: the colour at its edge, and the word for it. */
export const standings = {
  AKTIF: { colour: Colors.GREEN, word: 'borrowerActiveLoanStatusAktif' },
  /** And any other status that isn't named here. */
  PROSES: { colour: Colors.LIGHT_YELLOW, word: 'borrowerActiveLoanStatusPending' },
  OVERDUE: { colour: Colors.RED, word: 'borrowerActiveLoanStatusOverdua' },
} as const;

export const standingOf = ({ statusActiveLoan: status }: ActiveLoan) =>
  standings[status === 'AKTIF' || status === 'OVERDUE' ? status : 'PROSES'];

export type ActiveLoan = NonNullable<ReturnType<typeof readActiveLoan>>;
