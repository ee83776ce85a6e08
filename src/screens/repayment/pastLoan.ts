/*
 * Reads one loan of a server answer into the typed record that the loan card draws, field by
 * field. A colour that React Native cannot parse becomes soft grey.
 */
import { processColor } from 'react-native';
import { Colors } from '../../components/theme/colors';
import { asAmount, asId, asText, recordOf } from '../../network/readAnswer';

/** "#8BBD85", "green", or whatever else names a colour. */
const color = (sent: unknown) => (processColor(asText(sent)) ? asText(sent) : Colors.SOFT_GREY);

export const readPastLoan = recordOf({
  loanId: asId,
  productName: asText,
  color,
  loanHistoryStatus: asText,
  loanStatus: asText,
  loanAmount: asAmount,
  penalty: asAmount,
  tenor: asText,
  unit: asText,
  overdueStatus: asText,
  loanDate: asText,
  // Only the text counts.
  isInstallment: sent => sent === 'true',
  overDueDate: asText,
  totalBill: asAmount,
  countInstallment: asText,
});

/**
 * The null of a failed read is taken out, so callers rule it out first.
 */
export type PastLoan = NonNullable<ReturnType<typeof readPastLoan>>;
