import { useRef } from 'react';
import { useNewest } from '../../components/form';
import { money } from '../../core/formatters';
import { useComingBack } from '../../core/navigation/useComingBack';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { type Answer, isSuccess } from '../../network/answer';
import { asAmount, asText, type Reader, recordOf } from '../../network/readAnswer';
import { useSeen } from './useSeen';

const labels = {
  received: 'DISBURSEMENT_VALUE',
  instalment: 'INSTALLMENT_VALUE',
  billingDay: 'LABEL_PENAGIHAN_UPL',
  penalty: 'PENALTY',
  interest: 'ELD_INTEREST',
  submittedOn: 'SUBMISSION_DATE',
  adminFee: 'ELD_COMMISSIONFEE',
  serviceFee: 'KELVORA_FEE',
  tenor: 'CREATE_LOAN_TENOR',
} satisfies Record<string, TextKey>;

export type CostName = keyof typeof labels;

/** What a loan costs, in the words that are shown. Nothing is worked out here: what the server didn't say is missing. */
export type Costs = { [Name in CostName]?: string };

/** A label and its value, as they are shown. */
export type CostLine = readonly [label: string, value: string];

/** These costs with their labels; "-" for what isn't known. */
export const figuresOf = (names: readonly CostName[], costs?: Costs): CostLine[] =>
  names.map(name => [t(labels[name]), costs?.[name] ?? '-']);

export { money };

/** Nothing for a missing amount, which leaves the others as they are. */
export const moneyIfKnown = (amount: number | null) => (amount === null ? undefined : money(amount));

/** An amount while it is typed, also with zeros in front: he may have deleted the digit before them, to type another. */
export const typedMoney = (digits: string): string => digits && money(digits);
/** What is asked and sent of it. */
export const digitsOf = (typed: string): string => typed.replace(/\D/g, '').replace(/^0+(?=\d)/, '');

/** A value between the words around it; nothing for a missing one. */
export const phrase = (value: unknown, after = '', before = ''): string | undefined =>
  asText(value) ? before + asText(value) + after : undefined;

const readFigures = recordOf({
  nilaiPencairan: asAmount,
  interest: asText,
  penalty: asText,
  tanggalPengajuan: asText,
  tanggalPenagihan: asText,
});

/** Reads the costs of a loan whose tenor and amount come from lists. */
export const readCosts: Reader<Costs> = sent => {
  const found = readFigures(sent);
  return (
    found && {
      received: moneyIfKnown(found.nilaiPencairan),
      interest: phrase(found.interest, '%'),
      penalty: phrase(found.penalty, t('loan_penalty_after')),
      submittedOn: phrase(found.tanggalPengajuan),
      billingDay: phrase(found.tanggalPenagihan),
    }
  );
};

/** The server's word on the costs of one choice. */
export type Quote = { costs: Costs } | { refusal: string };

/** Makes a quote of an answer, by the costs that a success brings if no others count; none when nobody answered. */
export function quoteOf(
  answer: Answer<Costs>,
  costs = isSuccess(answer) ? answer.value : undefined,
): Quote | undefined {
  if (answer.kind === 'none') return undefined;
  return costs ? { costs } : { refusal: answer.message };
}

/** What he comes back to after so long may cost something else. */
const COSTS_LAST = 3600_000;

/**
 * The costs of the choice on screen. A form asks in the same moment in which its choice changes: that empties the last
 * answer at once, and only the newest question is answered. The answer keeps its question, so that what is sent is what
 * the figures belong to. When he is back on the form, old costs are asked for anew, and refused ones in silence: he may
 * have paid what stood in the way.
 */
export function useCosts<Choice>(load: (choice: Choice) => Promise<Quote | undefined>) {
  const newest = useNewest(async (choice: Choice, how: 'chosen' | 'again' | 'inSilence' = 'chosen') => {
    const quote = await load(choice);
    // A busy server refuses, too: that changes nothing.
    if (!quote || (how === 'inSilence' && 'refusal' in quote)) return undefined;
    return { ...quote, choice, isChosen: how === 'chosen' };
  });
  const { value, hasFailed } = newest;
  // Nobody agrees with a tap to costs that have just come, by themselves or under the finger that asks for them again.
  const isSeen = useSeen(value?.isChosen ? undefined : value);
  const isAsking = newest.isAsking || !isSeen;
  const asked = useRef<{ choice: Choice; at: number }>(undefined);

  const askAnew = (choice: Choice, how?: 'again') => {
    asked.current = { choice, at: Date.now() };
    return newest.ask(choice, how);
  };
  /** The same choice again keeps its answer. */
  const ask = async (choice: Choice) => {
    const isSame = JSON.stringify(choice) === JSON.stringify(asked.current?.choice);
    return isSame && !hasFailed ? undefined : askAnew(choice, hasFailed ? 'again' : undefined);
  };
  const forget = () => {
    asked.current = undefined;
    newest.forget();
  };
  useComingBack(() => {
    const last = asked.current;
    if (!last) return;
    if (refusal !== undefined) {
      last.at = Date.now();
      void newest.refresh(last.choice, 'inSilence');
    } else if (Math.abs(Date.now() - last.at) > COSTS_LAST) void askAnew(last.choice, 'again');
  });

  const quoted = value && 'costs' in value ? value : undefined;
  const refusal = value && 'refusal' in value ? value.refusal : undefined;
  /** Why there are no figures; nothing when there are, or when nothing was asked. */
  const line = isAsking ? t('loan_counting') : hasFailed ? t('loan_not_counted') : refusal;
  /** For whoever presses the button after a refusal all the same: a busy server refuses, too. */
  const insist = () => {
    if (refusal !== undefined && asked.current) void askAnew(asked.current.choice, 'again');
  };
  return { quoted, line, isAsking, hasFailed, ask, insist, forget };
}
