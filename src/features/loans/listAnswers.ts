/*
 * Asks the server for the tenors and amounts a loan form lists, and for the costs of a choice.
 * Each function posts the caller's data with a reader for the answer; lists come back bare or as a
 * refusal, costs as a `Quote`.
 */
import type { Refusal } from '../../core/Refusal';
import type { ServerId } from '../../core/received';
import { accepted, refusalOf } from '../../network/accepted';
import { postAPIEncryptBackground } from '../../network/clients';
import type { Endpoint } from '../../network/endpoints';
import { asFilled, asId, asNumber, listOf, type Reader, recordOf } from '../../network/readAnswer';
import { type Costs, type Quote, quoteOf, readCosts } from './costs';
import type { Amount, Tenor } from './LoanLists';

// The products with lists differ in their endpoints and in what they send; the answers are alike.

type Data = Record<string, unknown>;

const readTenors = recordOf({ data: listOf(recordOf({ tenor: asNumber, unit: asFilled })) });

export async function askTenors(endpoint: Endpoint<'long'>, data: Data): Promise<Tenor[] | Refusal | undefined> {
  const answer = await postAPIEncryptBackground(endpoint, { data, reads: readTenors });
  return accepted(answer)?.value.data ?? refusalOf(answer);
}

/**
 * `asNumber` only tests here: what isn't a number is dropped, the rest is kept as `asId` reads it.
 */
const asListed: Reader<ServerId> = sent => (asNumber(sent) === undefined ? undefined : asId(sent));
const readAmounts = recordOf({ data: listOf(recordOf({ amount: asListed, loanProductDetailId: asId })) });

export async function askAmounts(endpoint: Endpoint<'long'>, data: Data): Promise<Amount[] | Refusal | undefined> {
  const answer = await postAPIEncryptBackground(endpoint, { data, reads: readAmounts });
  const amounts = accepted(answer)?.value.data;
  // For a listed "500000", `amount` is the number 500000, while `listed` stays as it was read. An
  // empty list is an answer, too: `??` turns to the refusal only without a list.
  return (
    amounts?.map(({ amount: listed, loanProductDetailId: id }) => ({ amount: Number(listed), listed, id })) ??
    refusalOf(answer)
  );
}

export const askCosts = async (endpoint: Endpoint<'long'>, data: Data): Promise<Quote | undefined> =>
  quoteOf(await postAPIEncryptBackground<Costs>(endpoint, { data, reads: readCosts }));
