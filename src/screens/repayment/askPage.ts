import type { ListPage } from '../../components/PagedList/usePages';
import { tell } from '../../core/dialogs';
import { tellMissing } from '../../network/accepted';
import { isEmpty, isSuccess } from '../../network/answer';
import { postAPIEncryptBackground } from '../../network/clients';
import type { Endpoint } from '../../network/endpoints';
import { asNumber, type Reader, recordOf } from '../../network/readAnswer';

const count = (sent: unknown) => asNumber(sent) ?? 0;

/** Asks for a page of a list. Without an answer the list itself says so; a refusal is told in the server's words. */
export async function askPage<Row>(
  endpoint: Endpoint<'long'>,
  data: Record<string, unknown>,
  rows: Reader<Row[]>,
  /** Under which a missing answer is told, too. */
  word?: string,
): Promise<ListPage<Row> | undefined> {
  const reads = recordOf({ data: rows, totalData: count, limit: count });
  const answer = await postAPIEncryptBackground(endpoint, { data, reads });
  if (isSuccess(answer)) return { rows: answer.value.data, total: answer.value.totalData, limit: answer.value.limit };
  if (word) tellMissing(answer, word);
  if (answer.kind === 'none') return undefined;
  if (isEmpty(answer)) return { rows: [], total: 0, limit: 0, note: answer.message };
  tell(answer.message);
  return undefined;
}
