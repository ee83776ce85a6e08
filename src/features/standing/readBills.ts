import type { LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { asAmount, asText, listIfAny, listOf, type Reader, recordOf } from '../../network/readAnswer';

export const readBill: Reader<LoanBillItem> = recordOf({
  productName: asText,
  dueDate: asText,
  dueDateByDay: asText,
  dueDateByDayUnit: asText,
  dueDatedescription: asText,
  // Empty, null or left out: nothing is owed.
  totalTagihan: sent => ((sent ?? '') === '' ? 0 : asAmount(sent)),
  penalty: asAmount,
  virtualAccount: asText,
});

const readGroups = listOf(recordOf({ product: listIfAny(readBill) }));

/** The server sends bills in groups. */
export const readBills: Reader<LoanBillItem[]> = sent => readGroups(sent)?.flatMap(({ product }) => product);
