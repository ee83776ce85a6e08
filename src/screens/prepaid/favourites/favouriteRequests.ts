/*
 * Loads, adds and deletes the saved numbers of a category on the server. Answers to a change pass
 * through `inItsWords`, which picks the message the user will read. Adding also leans on loading:
 * `isSaved` looks the number up in a fresh list.
 */
import { type Refusal, unlessRefused } from '../../../core/Refusal';
import type { ServerId } from '../../../core/received';
import { accepted, refusalOf } from '../../../network/accepted';
import { type Answer, isSuccess } from '../../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asId, asList, asRecord, asText, listOf, type Reader, recordOf } from '../../../network/readAnswer';

/** A number that the borrower has saved, under a name of his own. */
export interface FavoriteEntry {
  msisdn: string;
  note: string;
  /**
   * Serves as the row's key on the page and is sent as `id` when the entry is deleted.
   */
  favTransactionNumberId: ServerId;
}

/** A borrower asks, not a lender. */
const isLender = 'F';

const readEntry = recordOf<FavoriteEntry>({ msisdn: asText, note: asText, favTransactionNumberId: asId });
const readList: Reader<FavoriteEntry[]> = sent => listOf(readEntry)(asList(asRecord(sent).listFavorite));

export async function loadFavourites(category: string): Promise<FavoriteEntry[] | Refusal | undefined> {
  const answer = await postAPIEncryptBackground(Endpoints.LIST_FAVORTIE_PREPAID, {
    fields: { lang: undefined },
    data: { isLender, category },
    reads: readList,
  });
  // An empty list is a value like any other and is returned as such; only a missing one leads on
  // to the refusal, which may be undefined too.
  return accepted(answer)?.value ?? refusalOf(answer);
}

async function isSaved(category: string, msisdn: string): Promise<boolean> {
  // A refusal or no answer counts as an empty list, so false can also mean that it couldn't be
  // found out.
  const known = unlessRefused(await loadFavourites(category)) ?? [];
  // Compares the number alone: one saved under another note counts as well.
  return known.some(entry => entry.msisdn === msisdn);
}

/** Here a refusal is told by the answer's own message. */
const plainRefusals = ['PULSA', 'PLN'];

/** What became of a change stands in words of its own beside its answer. */
async function inItsWords(category: string, change: Promise<Answer<string>>): Promise<Answer> {
  const answer = await change;
  // A refusal for 'PULSA' keeps its own message, while one for 'UANG_ELEKTRONIK' goes on to the
  // next line, as a success does in either category.
  if (answer.kind === 'none' || (!isSuccess(answer) && plainRefusals.includes(category))) return answer;
  // `||` and not `??`, so that an empty `popUpMessage` also gives way to the answer's message.
  return { ...answer, message: answer.value || answer.message };
}
const reads: Reader<string> = sent => asText(asRecord(sent).popUpMessage);

export const addFavourite = (category: string, msisdn: string, note: string) =>
  inItsWords(
    category,
    postAPIEncrypt(Endpoints.ADD_FAVORITE_PREPAID, {
      data: { isLender, msisdn, note, operation: 'SAVE', category },
      reads,
      wasMade: () => isSaved(category, msisdn),
    }),
  );

export const deleteFavourite = (category: string, { msisdn, note, favTransactionNumberId: id }: FavoriteEntry) =>
  inItsWords(
    category,
    postAPIEncrypt(Endpoints.DLT_FAVORITE_PREPAID, {
      data: { isLender, msisdn, note, operation: 'DELETE', id, category },
      reads,
    }),
  );
