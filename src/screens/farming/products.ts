import { productInProgress } from '../../core/productInProgress';
import type { Refusal } from '../../core/Refusal';
import type { ServerId } from '../../core/received';
import { listedProducts } from '../../features/products/listedProducts';
import { withUsername } from '../../features/registration';
import { family, maritalStatus } from '../../features/registration/fields';
import { refusalOf } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asId, asList, asRecord, listOf, type Reader, recordOf } from '../../network/readAnswer';

/** The farming products have the same screens. Their routes differ only in the `area` with which the names begin. */
const agriculture = {
  area: 'AGRICULTURE',
  codeName: 'AGRICULTURE_FORM',
  submit: 'APPLY_LOAN_AGRICULTURE',
  family,
} as const;

const livestock = {
  area: 'PETERNAK',
  codeName: 'AGRICULTURE_INTEREST_PAYLATER_FORM',
  submit: 'APPLY_LOAN_PETERNAK',
  /** It may be left out. */
  family: { ...family, checks: maritalStatus.checks },
} as const;

/** The one in progress. Agriculture stands in for its paylater loan, too. */
export const farming = () => (productInProgress().codeName === livestock.codeName ? livestock : agriculture);

/** The name of the one in progress, as the product menu writes it. */
export function productName(): string | undefined {
  const { codeName, id } = productInProgress();
  return listedProducts().findLast(item => item.codeName === codeName && String(item.loanProductId) === String(id))
    ?.name;
}

/** How the calls for a limit or a loan name the product and the borrower. */
export const withLoanProduct = () => ({
  loanProductId: productInProgress().id,
  ...withUsername(),
});

const readProviders: Reader<{ providerId: ServerId }[]> = sent =>
  listOf(recordOf({ providerId: asId }))(asList(asRecord(sent).data));

/** Who lends to this borrower; null stands for nobody. */
export async function checkProvider(): Promise<ServerId | Refusal | undefined> {
  const answer = await postAPIEncryptBackground(Endpoints.CHECK_PROVIDER, {
    data: withLoanProduct(),
    reads: readProviders,
  });
  return isSuccess(answer) ? (answer.value[0]?.providerId ?? null) : refusalOf(answer);
}
