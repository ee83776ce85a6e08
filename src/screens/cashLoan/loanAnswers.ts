/*
 * Turns the server's answers for the cash loan into the ranges, costs and words that the sliders
 * show. The range readers return 'nothing' for content without a usable range, which keeps this
 * case apart from an answer that failed. Costs pass through `readCosts` first and are then judged
 * by `quoteOfCashLoan`.
 */
import type { Range } from '../../components/form';
import { type Costs, money, moneyIfKnown, phrase, type Quote, quoteOf, type TenorRange } from '../../features/loans';
import { t } from '../../i18n/t';
import type { Answer } from '../../network/answer';
import { contentOf } from '../../network/contentOf';
import { asAmount, asId, asNumber, asText, known, type Reader, recordOf } from '../../network/readAnswer';

const range = (least: number, most: number, step: number): Range => ({ least, most, step });

const readAmountRange = recordOf({ amountMin: asNumber, amountMaxLoan: asNumber, amountMultiple: asNumber });
export const readAmounts: Reader<Range | 'nothing'> = sent => {
  const found = readAmountRange(sent);
  return found ? range(found.amountMin, found.amountMaxLoan, found.amountMultiple) : 'nothing';
};

/**
 * `known` makes the unit a condition: with `Unit` null the whole range becomes 'nothing', even if
 * its three numbers are fine.
 */
const readTenorRange = recordOf({ MinTenor: asNumber, MaxTenor: asNumber, MultipleTenor: asNumber, Unit: known(asId) });
export const readTenors: Reader<TenorRange | 'nothing'> = sent => {
  const found = readTenorRange(sent);
  return found
    ? { ...range(found.MinTenor, found.MaxTenor, found.MultipleTenor), unit: asText(found.Unit) }
    : 'nothing';
};

const readFigures = recordOf({
  nilaiCair: asAmount,
  nilaiCicilan: asAmount,
  adminFee: asAmount,
  jasaLayanan: asAmount,
  tanggalPengajuan: asText,
  tanggalPenagihan: asText,
  Bunga: asText,
  Penalti: asText,
});

export const readCosts: Reader<Costs> = sent => {
  const found = readFigures(sent);
  return (
    found && {
      received: moneyIfKnown(found.nilaiCair),
      instalment: moneyIfKnown(found.nilaiCicilan),
      adminFee: moneyIfKnown(found.adminFee),
      serviceFee: moneyIfKnown(found.jasaLayanan),
      submittedOn: phrase(found.tanggalPengajuan),
      billingDay: phrase(found.tanggalPenagihan, '', t('loan_every')),
      interest: phrase(found.Bunga),
      penalty: phrase(found.Penalti),
    }
  );
};

/** These costs count under any status, or none; but a refusal may come with zeros. */
export function quoteOfCashLoan(answer: Answer<Costs>): Quote | undefined {
  const costs = contentOf(answer);
  // `received` is already formatted text, so zero is recognised by comparing it with `money(0)`.
  // Such costs are dropped, and `quoteOf` has only the answer itself to go by.
  return quoteOf(answer, costs?.received === money(0) ? undefined : costs);
}

/** "750 Ribu", "5.5 Juta". One digit after the point is shown, and nothing is rounded up. */
export function amountWords(amount: number): string {
  // Both ends are exact: 99,999 and 100,000,000 are written out in full.
  if (amount < 100_000 || amount > 99_999_999) return money(amount);
  // Cuts off the rest: 999,999 gives "999 Ribu", not "1000 Ribu".
  if (amount < 1_000_000) return `${Math.floor(amount / 1000)} Ribu`;
  // Flooring in steps of 100,000 before dividing by 10 keeps one digit: 5,590,000 gives 55, then
  // "5.5 Juta". A whole million has no point, as in "1 Juta".
  return `${Math.floor(amount / 100_000) / 10} Juta`;
}
