import { observer } from 'mobx-react-lite';
import { memo, type ReactNode } from 'react';
import {
  type Check,
  FieldRow,
  type FormPageProps,
  FormScreen,
  Loaded,
  type Range,
  SliderField,
  TextField,
  useForm,
  type Wording,
} from '../../components/form';
import { tell } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import type { Refusal } from '../../core/Refusal';
import { t } from '../../i18n/t';
import { useLowWindow } from '../../platform/drawing/useLowWindow';
import { CostCard } from './CostCard';
import { CostPanel } from './CostPanel';
import { type CostLine, type Costs, figuresOf, money, type Quote } from './costs';
import { noReasons, purpose, type Reasons, source } from './reasons';
import { TermsField } from './TermsField';
import { type Ending, useApplication } from './useApplication';
import { useSliders } from './useSliders';

export type TenorRange = Range & { unit: string };

/** What the costs belong to. */
export interface SliderChoice {
  amount: number;
  tenor: number;
  unit: string;
  /** "" for none. */
  promoCode: string;
}

export type SliderApplication = SliderChoice & Reasons;

interface Ranges {
  amounts: Range;
  tenors: TenorRange;
}

export interface SliderLoan extends FormPageProps {
  /** What can be chosen; nothing when it didn't come. */
  ranges: () => Promise<Ranges | Refusal | undefined>;
  /** Where the tenors depend on the amount: those of another one. */
  tenorsOf?: (amount: number) => Promise<TenorRange | Refusal | undefined>;
  /** Where they may change with the tenor: the amounts, without a word about failing. */
  amountsAgain?: () => Promise<Range | undefined>;
  costs: (choice: SliderChoice) => Promise<Quote | undefined>;
  amountWords: (amount: number) => string;
  /** Before the first move of the slider. */
  noAmount?: string;
  amountEnds?: readonly [least: string, most: string];
  /** A shorter text is no promo code; 6 if not given. */
  promoLength?: number;
  /** In place of terms that must be ticked. */
  terms?: ReactNode;
  /** Above the button, once the costs are there. */
  line?: Wording;
  /** Keeps what a guest has tried out, which he finds again once he has signed in. */
  tried?: { choice?: Draft };
  ending: Ending<SliderApplication>;
}

export interface Draft extends Reasons {
  /** 0 while none is chosen, as for the tenor. */
  amount: number;
  tenor: number;
  promoCode: string;
  agrees: boolean;
}

const needs = [
  { field: 'amount', passes: Boolean, message: 'LABEL_VALUE_EMPTY' },
  { field: 'tenor', passes: Boolean, message: 'LABEL_TENOR_EMPTY' },
] satisfies Check<Draft>[];
const [why, whence] = [purpose('purpose'), source('source')];
const ticked: Check<Draft> = { field: 'agrees', passes: Boolean, message: 'TNC_ERROR' };

const isMonths = (unit: string) => unit === 'MONTH';
const tenorWords = (unit: string) => (tenor: number) => `${tenor} ${isMonths(unit) ? 'Bulan' : 'Hari'}`;

/** A loan whose amount and tenor are chosen on sliders, with what it costs always in sight. */
export const LoanSliders = ({ loan }: { loan: SliderLoan }) => {
  const { title, look, back, showHomeButton } = loan;
  return (
    <Loaded title={title} look={look} back={back} showHomeButton={showHomeButton} load={loan.ranges}>
      {ranges => <Form loan={loan} ranges={ranges} />}
    </Loaded>
  );
};

/** What was chosen before, where it can be chosen; a range with one value leaves nothing to choose. */
const firstOf = ({ least, most }: Range, before = 0) =>
  least === most ? most : before >= least && before <= most ? before : 0;

const Form = observer(function Form({ loan, ranges }: { loan: SliderLoan; ranges: Ranges }) {
  const { title, look, back, showHomeButton, terms, line: next, tried, ending } = loan;
  const before = tried?.choice;
  const first = {
    ...noReasons,
    ...before,
    amount: firstOf(ranges.amounts, before?.amount),
    tenor: firstOf(ranges.tenors, before?.tenor),
    promoCode: '',
    agrees: false,
  };
  const checks = [...needs, ...why.checks, ...whence.checks, ...(terms ? [] : [ticked])] as Check<Draft>[];
  const form = useForm<Draft>(first, checks, { allAtOnce: true });
  const { amounts, tenors, quoted, isAsking, hasFailed, unknown, missing, askAgain, insist, changed } = useSliders(
    loan,
    ranges,
    form,
  );
  const { apply, questions } = useApplication(ending, quoted);
  // Only what is filed needs its costs: a simulation is the way into the registration, with or without them.
  const files = 'files' in ending;
  const needsCosts = files && hasFailed;
  const line = unknown ?? missing;
  const { isLow, onLayout } = useLowWindow();
  const panel = (
    <CostPanel
      costs={quoted?.costs}
      times={quoted && countOf(quoted.choice)}
      isAsking={isAsking}
      scrolls={isLow}
      onFigureLayout={onLayout}
    />
  );

  function submit() {
    if (!form.check()) return;
    if (tried && !isSignedIn()) tried.choice = { ...form.draft };
    if (!files) apply(undefined);
    else if (line) {
      tell(line);
      insist();
    } else if (quoted) {
      const { purpose, purposeName, source, sourceName } = form.draft;
      apply({ ...quoted.choice, purpose, purposeName, source, sourceName }, lastLook(quoted.choice, quoted.costs));
    }
  }

  return (
    <FormScreen
      title={title}
      look={look}
      back={back}
      showHomeButton={showHomeButton}
      panel={!isLow && panel}
      submitLabel={needsCosts ? 'kit_load_again' : 'APPLY_LOAN'}
      ready={files ? !line || hasFailed : !missing}
      second={hasFailed && !files ? { label: t('kit_load_again'), action: askAgain } : undefined}
      // The panel says that it counts: with a line that comes and goes, the page would jump at each step.
      line={line && !isAsking ? { text: line } : next}
      onSubmit={needsCosts ? askAgain : submit}
    >
      {isLow && panel}
      <Fields
        form={form}
        amounts={amounts}
        tenors={tenors}
        amountWords={loan.amountWords}
        noAmount={loan.noAmount}
        amountEnds={loan.amountEnds}
        changed={changed}
      />
      <CostCard
        figures={figuresOf(['submittedOn', 'interest', 'adminFee', 'serviceFee', 'billingDay'], quoted?.costs)}
      />
      {terms ?? <TermsField {...form.field('agrees')} />}
      {questions}
    </FormScreen>
  );
});

interface FieldsProps
  extends Pick<SliderLoan, 'amountWords' | 'noAmount' | 'amountEnds'>,
    Pick<ReturnType<typeof useSliders>, 'tenors' | 'changed'> {
  form: ReturnType<typeof useForm<Draft>>;
  amounts: Range;
}

/** Apart from the figures: these change with every step of a slider, which must not make its marker stumble. */
const Fields = memo(function Fields({
  form,
  amounts,
  tenors,
  amountWords,
  noAmount,
  amountEnds,
  changed,
}: FieldsProps) {
  return (
    <>
      <SliderField
        {...form.field('amount')}
        label="CREATE_LOAN_LOAN_VALUE"
        range={amounts}
        words={amountWords}
        unchosen={noAmount}
        ends={amountEnds}
        onChanged={changed.amount}
      />
      <SliderField
        {...form.field('tenor')}
        label="CREATE_LOAN_TENOR"
        range={tenors}
        words={tenorWords(tenors.unit)}
        onChanged={changed.tenor}
      />
      {/* Side by side only where both labels have a line's room. */}
      <FieldRow least={146}>
        {why.draw(form)}
        {whence.draw(form)}
      </FieldRow>
      <TextField
        {...form.field('promoCode')}
        label="PROMO_CODE"
        placeholder="CREATE_LOAN_PROMO_CODE"
        type="code"
        onChanged={changed.promoCode}
      />
    </>
  );
});

const countOf = ({ tenor, unit }: SliderChoice) => (isMonths(unit) ? tenor : undefined);

/** What is agreed to, once more. */
function lastLook(choice: SliderChoice, costs: Costs): CostLine[] {
  const times = countOf(choice);
  const instalment = costs.instalment && times ? `${times} x ${costs.instalment}` : costs.instalment;
  return [
    // To the last digit, as the slider rounds it.
    [t('CREATE_LOAN_LOAN_VALUE'), money(choice.amount)],
    ...figuresOf(['received', 'instalment', 'billingDay', 'penalty'], { ...costs, instalment }),
  ];
}
