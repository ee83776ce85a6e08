import { askNatively, tellNatively } from '../../core/dialogs';
import { whileLoading } from '../../core/overlays/whileLoading';
import { beginProduct, type ProductKey, productInProgress } from '../../core/productInProgress';
import { rememberMoment } from '../../core/visit';
import { accepted, tellOf } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground, send } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asFlag, asReceived, asText, recordOf, unlessMissing } from '../../network/readAnswer';
import { saw } from '../standing/doubts';
import type { StatusCheck } from './statusCheck';

const readStanding = unlessMissing(recordOf({ flag: asReceived, status: asReceived, isFirstBorrower: asFlag }));

/** Asks the server how far the borrower has come with a product, and goes where the answer leads. */
export async function checkStatus(check: StatusCheck, product: ProductKey): Promise<void> {
  const question = { data: check.payload?.(product) ?? { productId: product.id }, reads: readStanding };
  const answer = await whileLoading(send(check.asks, question), 'loading_menu');
  if (answer.kind === 'none') return;
  beginProduct(product);
  // Some products say true where others have a word.
  const word = String(answer.value?.[check.word] ?? '');
  const isFirst = answer.value?.isFirstBorrower;
  const isRegistered = isSuccess(answer) && !isFirst && !['', 'NEW'].includes(word);
  for (const filed of ['limit', 'registration'] as const) saw(filed, isRegistered, product.id);
  check.track?.(isFirst ? 'first time' : word);

  const outcome =
    (answer.data === undefined && check.withoutData) ||
    (isFirst && check.first) ||
    (isSuccess(answer) && Object.hasOwn(check.outcomes, word) && check.outcomes[word]) ||
    check.otherwise;
  outcome(answer);
}

/** It brings data only when there is something to tell. */
const readEmployer = unlessMissing(recordOf({ flag: asText, notes: asText }));
const employerQuestion = ({ id }: ProductKey) => ({ data: { productId: id }, reads: readEmployer });

/** Tells what there is to say about the borrower's employer, beside a form that opens all the same. */
export async function tellEmployer(): Promise<void> {
  const question = employerQuestion(productInProgress());
  const answer = accepted(await postAPIEncryptBackground(Endpoints.CHECK_USER_COMPANY, question));
  if (answer?.value.flag !== 'True') return;
  const { notes } = answer.value;
  tellOf(answer, () => void tellNatively('Informasi', JSON.stringify(notes)));
}

/** What there is to say about the borrower's employer must be accepted before going on. */
export async function acceptsEmployer(product: ProductKey): Promise<boolean> {
  const answer = accepted(
    await whileLoading(postAPIEncrypt(Endpoints.CHECK_USER_COMPANY, employerQuestion(product)), 'loading_menu'),
  );
  if (!answer) return false;
  if (answer.value.flag !== 'True') return true;
  const { isSameVisit, isCovered } = rememberMoment();
  // The phone's own dialog outlasts the lock and the sign-out, where anybody may press it.
  return (await askNatively('Informasi', answer.value.notes)) && isSameVisit() && !isCovered();
}
