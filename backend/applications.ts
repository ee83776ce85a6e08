/*
 * Turns a request for a loan into a filed one, in two steps. readChoice matches the sent product,
 * amount and tenor with what the product offers, and apply then holds that choice against the
 * account's limit, the promo code and, where asked for, the purpose and the source of repayment.
 * Nothing is filed until the last check has passed. detailIdOf packs a choice into one number:
 * product 7 with its second tenor and third amount gives 7 × 10,000 + 1 × 100 + 2 = 70102.
 */
import { asNumber, asText } from '../src/network/readAnswer';
import type { Account } from './accounts';
import type { Call } from './area';
import { limitOf } from './limits';
import { fileLoan, type Loan } from './loans';
import { type LookupName, nameOf } from './lookups';
import { isPromo, type Offer, offers } from './offers';
import { type Product, productOf } from './products';
import { type Reply, refusal, reply } from './reply';

type SignedIn = Call & { account: Account };

export interface Choice {
  product: Product;
  offer: Offer;
  amount: number;
  tenor: number;
  unit: Loan['unit'];
}

export const UNKNOWN = 'Produk tidak dikenal.';
export const NOT_OFFERED = 'Jumlah dan tenor ini tidak tersedia.';
export const OVER_LIMIT = 'Jumlah pinjaman melebihi limit Anda.';
export const NO_PROMO = 'Kode promo tidak berlaku.';
export const FILED = 'Pengajuan pinjaman Anda sudah kami terima dan sedang diproses.';

/**
 * A missing product passes through as undefined, so callers can hand over the result of productOf
 * without checking it first.
 */
export const offerOf = (product: Product | undefined) => product && offers[product.codeName];

/** What was chosen, as long as the product offers it. */
export function readChoice(id: unknown, data: Record<string, unknown>): Choice | undefined {
  const product = productOf(id);
  const offer = offerOf(product);
  // The amount may come under either name. When no number can be read it counts as 0, which the
  // test for a positive amount below turns down.
  const amount = asNumber(data.amount ?? data.loanAmount) ?? 0;
  // Both the number and its unit must match one entry, so 3 in one unit doesn't pass for 3 in
  // another. The entry found is spread into the result, which makes its tenor the product's own
  // value and not the raw one sent.
  const offered = offer?.tenors.find(({ tenor, unit }) => tenor === asNumber(data.tenor) && unit === data.unit);
  // An empty list of amounts means that every positive amount is open; the limit of the account is
  // then checked in apply.
  const isOffered = offer && amount > 0 && (offer.amounts.length === 0 || offer.amounts.includes(amount));
  return product && offered && isOffered ? { product, offer, amount, ...offered } : undefined;
}

/** The last look before money is lent: who, how much, and what for. */
export function apply(
  { account, world, data }: SignedIn,
  { offer: _, ...choice }: Choice,
  reasons?: { purpose: LookupName; source: LookupName },
  answer = (_loan: Loan): Reply => reply({ responseMessage: FILED }),
): Reply {
  const promo = asText(data.promoCode);
  const limit = limitOf(account, choice.product);
  // This has to come before the comparison: null counts as 0 there, and someone without a limit
  // would be told that the amount is too high.
  if (limit === null) return refusal('Lengkapi pendaftaran Anda terlebih dahulu.');
  if (choice.amount > limit) return refusal(OVER_LIMIT);
  if (!isPromo(promo)) return refusal(NO_PROMO);
  if (reasons && !nameOf(reasons.purpose, data.purposeLoanId)) return refusal('Pilih kegunaan pinjaman.');
  if (reasons && !nameOf(reasons.source, data.sourcePaymentId)) return refusal('Pilih sumber dana pelunasan.');
  return answer(fileLoan(account, world, { ...choice, promo }));
}

/** An amount belongs to a tenor: its id names the product, the tenor and the amount. */
export const detailIdOf = ({ product, offer, amount, tenor, unit }: Choice): number =>
  product.loanProductId * 10_000 +
  offer.tenors.findIndex(other => other.tenor === tenor && other.unit === unit) * 100 +
  offer.amounts.indexOf(amount);

/** Farmers borrow from the provider of their product. */
export const fitsProvider = ({ codeName, providerId }: Product, sent: unknown) =>
  !codeName.startsWith('AGRICULTURE') || String(sent) === String(providerId);
