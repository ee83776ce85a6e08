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

export type ActiveLoan = NonNullable<ReturnType<typeof readActiveLoan>>;
