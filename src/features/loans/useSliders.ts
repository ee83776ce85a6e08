import { useEffect, useRef, useState } from 'react';
import { type FormPart, type Range, useNewest } from '../../components/form';
import { t } from '../../i18n/t';
import { afterNextFrame } from '../../platform/drawing/afterNextFrame';
import { useCosts } from './costs';
import type { SliderChoice, SliderLoan, TenorRange } from './LoanSliders';

const isSame = (one: Range, other: Range) => JSON.stringify(one) === JSON.stringify(other);

/** Keeps tenors and costs in step with what the sliders show. */
export function useSliders(
  { tenorsOf, amountsAgain, costs: loadCosts, promoLength = 6 }: SliderLoan,
  first: { amounts: Range; tenors: TenorRange },
  form: FormPart<{ amount: number; tenor: number; promoCode: string }>,
) {
  const [tenors, setTenors] = useState(first.tenors);
  const [amounts, setAmounts] = useState(first.amounts);
  // Enciphering a question takes as long as a frame on a slow phone: the marker moves first.
  const newTenors = useNewest(async (amount: number) => {
    await afterNextFrame();
    return tenorsOf?.(amount);
  });
  const costs = useCosts(async (choice: SliderChoice) => {
    await afterNextFrame();
    return loadCosts(choice);
  });

  const askCosts = async (unit = tenors.unit) => {
    const { amount, tenor, promoCode } = form.draft;
    if (amount && tenor)
      return costs.ask({ amount, tenor, unit, promoCode: promoCode.length < promoLength ? '' : promoCode });
    costs.forget();
    return undefined;
  };

  /** Another amount has other tenors, of which the shortest is taken, unless another was chosen in the meantime. */
  const takeAmount = async () => {
    if (!tenorsOf) return askCosts();
    costs.forget();
    const { amount, tenor } = form.draft;
    const found = await newTenors.ask(amount);
    if (!found) return undefined;
    // The same range again leaves the fields as they are drawn.
    setTenors(old => (isSame(old, found) ? old : found));
    const chosen = form.draft.tenor;
    if (chosen === tenor || chosen > found.most || chosen < found.least) form.fill({ tenor: found.least });
    return askCosts(found.unit);
  };

  /** Nobody waits for the amounts, which hardly ever change: they are asked for once the costs are there. */
  const takeTenor = async () => {
    if (!(await askCosts())) return;
    const found = await amountsAgain?.();
    if (!found || isSame(found, amounts)) return;
    setAmounts(found);
    const { amount } = form.draft;
    if (amount >= found.least && amount <= found.most) return;
    form.fill({ amount: Math.min(found.most, Math.max(found.least, amount)) });
    void takeAmount();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for ranges that leave no choice
  useEffect(() => void askCosts(), []);

  // The fields keep theirs, whatever was drawn since.
  const latest = useRef({ takeAmount, takeTenor, askCosts });
  latest.current = { takeAmount, takeTenor, askCosts };
  const [changed] = useState({
    amount: () => void latest.current.takeAmount(),
    tenor: () => void latest.current.takeTenor(),
    promoCode: () => void latest.current.askCosts(),
  });

  const isAsking = newTenors.isAsking || costs.isAsking;
  const hasFailed = newTenors.hasFailed || costs.hasFailed;
  const unknown = isAsking ? t('loan_counting') : hasFailed ? (newTenors.refusal ?? t('loan_not_counted')) : costs.line;
  return {
    amounts,
    tenors,
    quoted: costs.quoted,
    isAsking,
    hasFailed,
    /** Why there are no costs for this choice. */
    unknown,
    /** What must be chosen first. */
    missing: unknown || costs.quoted ? undefined : t('loan_choose_first'),
    askAgain: () => void (newTenors.hasFailed ? takeAmount() : askCosts()),
    insist: costs.insist,
    changed,
  };
}
