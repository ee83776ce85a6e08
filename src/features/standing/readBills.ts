import type { LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { asAmount, asText, listOf, type Reader, recordOf } from '../../network/readAnswer';

export const readBill: Reader<LoanBillItem> = recordOf({
  productName: asText,
  dueDate: asText,
  dueDateByDay: asText,
  dueDateByDayUnit: asText,
  dueDatedescription: asText,
  // An empty amount says that nothing is owed; a missing one says nothing.
  totalTagihan: sent => (sent === '' || sent === null ? 0 : asAmount(sent)),
  penalty: asAmount,
  virtualAccount: asText,
});

const readGroups = recordOf({ data: listOf(recordOf({ product: listOf(readBill) })) });

/** The bills of an answer, which has them in groups. One without an amount is none. */
export const readBills: Reader<LoanBillItem[]> = sent =>
  readGroups(sent)?.data.flatMap(({ product }) => product.filter(({ totalTagihan }) => totalTagihan !== 0));
