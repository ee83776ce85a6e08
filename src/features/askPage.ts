import type { ListPage } from '../components/PagedList/usePages';
import type { Refusal } from '../core/Refusal';
import { accepted, refusalOf, tellMissing } from '../network/accepted';
import { isEmpty, isSuccess } from '../network/answer';
import { postAPIEncryptBackground } from '../network/clients';
import type { Endpoint } from '../network/endpoints';
import { asNumber, asText, type Reader, recordOf, unlessMissing } from '../network/readAnswer';

const count = (sent: unknown) => asNumber(sent) ?? 0;

interface Telling {
  /** Under which a missing answer is told, too. */
  word?: string;
  /** The page says by itself that it is missing, and why. */
  quiet?: boolean;
}

/** Asks for a page of a list. The list itself says why there is none; a refusal is told as well. */
export async function askPage<Row>(
  endpoint: Endpoint<'long'>,
  data: Record<string, unknown>,
  rows: Reader<Row[]>,
  { word, quiet }: Telling = {},
): Promise<ListPage<Row> | Refusal | undefined> {
  // An empty list may be left out, and with it all data.
  const reads = unlessMissing(recordOf({ data: list => rows(list ?? []), totalData: count, limit: count }));
  const answer = await postAPIEncryptBackground(endpoint, { data, reads });
  if (word) tellMissing(answer, word);
  if (answer.kind === 'answer' && isEmpty(answer)) {
    return { rows: [], total: 0, limit: 0, note: asText(answer.callback.responseMessage) };
  }
  if (!quiet) accepted(answer);
  const page = isSuccess(answer) ? answer.value : undefined;
  return page ? { rows: page.data, total: page.totalData, limit: page.limit } : refusalOf(answer);
}
