import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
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
  useNewest,
} from '../../components/form';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { t } from '../../i18n/t';
import { CostCard } from './CostCard';
import { CostPanel } from './CostPanel';
import { type Costs, figuresOf, type Quote, useCosts } from './costs';
import { noReasons, purpose, type Reasons, source } from './reasons';
import { TermsField } from './TermsField';
import { type Ending, useApplication } from './useApplication';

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
  ranges: () => Promise<Ranges | undefined>;
  /** Where the tenors depend on the amount: those of another one. */
  tenorsOf?: (amount: number) => Promise<TenorRange | undefined>;
  costs: (choice: SliderChoice) => Promise<Quote | undefined>;
  amountWords: (amount: number) => string;
  /** In place of terms that must be ticked. */
  terms?: ReactNode;
  ending: Ending<SliderApplication>;
}

interface Draft extends Reasons {
  /** 0 while none is chosen, as for the tenor. */
  amount: number;
  tenor: number;
  promoCode: string;
  agrees: boolean;
}

const needs = [
  { field: 'amount', passes: Boolean, message: 'LABEL_VALUE_EMPTY', always: true },
  { field: 'tenor', passes: Boolean, message: 'LABEL_TENOR_EMPTY', always: true },
] satisfies Check<Draft>[];
const [why, whence] = [purpose('purpose'), source('source')];
const ticked: Check<Draft> = { field: 'agrees', passes: Boolean, message: 'TNC_ERROR', always: true };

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

/** A shorter text is no promo code. */
const PROMO_LENGTH = 6;
const codeOf = (text: string) => (text.length < PROMO_LENGTH ? '' : text);

/** A range with one value leaves nothing to choose. */
const onlyOne = ({ least, most }: Range) => (least === most ? most : 0);

const Form = observer(function Form({ loan, ranges }: { loan: SliderLoan; ranges: Ranges }) {
  const { ranges: _, tenorsOf, costs: loadCosts, amountWords, terms, ending, ...page } = loan;
  const first = { amount: onlyOne(ranges.amounts), tenor: onlyOne(ranges.tenors), promoCode: '', agrees: false };
  const checks = [...needs, ...why.checks, ...whence.checks, ...(terms ? [] : [ticked])] as Check<Draft>[];
  const form = useForm<Draft>({ ...first, ...noReasons }, checks);
  const { draft } = form;
  const [tenors, setTenors] = useState(ranges.tenors);
  const newTenors = useNewest(async (amount: number) => tenorsOf?.(amount));
  const costs = useCosts(loadCosts);
  const { apply, questions } = useApplication(ending);

  const askCosts = (unit = tenors.unit) => {
    const { amount, tenor, promoCode } = draft;
    if (amount && tenor) void costs.ask({ amount, tenor, unit, promoCode: codeOf(promoCode) });
    else costs.forget();
  };
  /** Another amount has other tenors, of which the shortest is taken; its costs are those to show. */
  const takeAmount = async () => {
    if (!tenorsOf) return askCosts();
    costs.forget();
    const found = await newTenors.ask(draft.amount);
    if (!found) return undefined;
    setTenors(found);
    form.fill({ tenor: found.least });
    return askCosts(found.unit);
  };
  const [lastCode, setLastCode] = useState('');
  const takeCode = (text: string) => {
    if (codeOf(text) === lastCode) return;
    setLastCode(codeOf(text));
    askCosts();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for ranges that leave no choice
  useEffect(() => askCosts(), []);

  const isAsking = newTenors.isAsking || costs.isAsking;
  const hasFailed = newTenors.hasFailed || costs.hasFailed;
  const line = isAsking ? t('loan_counting') : hasFailed ? t('loan_not_counted') : costs.line;
  const askAgain = () => void (newTenors.hasFailed ? takeAmount() : askCosts());

  function submit() {
    if (!form.check()) return;
    const { quoted } = costs;
    if (!quoted) {
      if (line) CustomAlert(line);
      return;
    }
    const { purpose, purposeName, source, sourceName } = draft;
    apply({ ...quoted.choice, purpose, purposeName, source, sourceName }, lastLook(quoted.choice, quoted.costs));
  }

  return (
    <FormScreen
      {...page}
      panel={
        <CostPanel
          costs={costs.quoted?.costs}
          times={costs.quoted && countOf(costs.quoted.choice)}
          isAsking={isAsking}
        />
      }
      submitLabel={hasFailed ? 'kit_load_again' : 'APPLY_LOAN'}
      ready={!line || hasFailed}
      line={line ? { text: line } : undefined}
      onSubmit={hasFailed ? askAgain : submit}
    >
      <SliderField
        {...form.field('amount')}
        label="CREATE_LOAN_LOAN_VALUE"
        range={ranges.amounts}
        words={amountWords}
        onChanged={() => void takeAmount()}
      />
      <SliderField
        {...form.field('tenor')}
        label="CREATE_LOAN_TENOR"
        range={tenors}
        words={tenorWords(tenors.unit)}
        onChanged={() => askCosts()}
      />
      <FieldRow>
        {why.draw(form)}
        {whence.draw(form)}
      </FieldRow>
      <TextField
        {...form.field('promoCode')}
        label="PROMO_CODE"
        placeholder="CREATE_LOAN_PROMO_CODE"
        onChanged={takeCode}
      />
      <CostCard
        figures={figuresOf(['submittedOn', 'interest', 'adminFee', 'serviceFee', 'billingDay'], costs.quoted?.costs)}
      />
      {terms ?? <TermsField {...form.field('agrees')} />}
      {questions}
    </FormScreen>
  );
});

const countOf = ({ tenor, unit }: SliderChoice) => (isMonths(unit) ? tenor : undefined);

/** What is agreed to, once more. */
function lastLook(choice: SliderChoice, costs: Costs) {
  const times = countOf(choice);
  const instalment = costs.instalment && times ? `${times} x ${costs.instalment}` : costs.instalment;
  return figuresOf(['received', 'instalment', 'billingDay', 'penalty'], { ...costs, instalment });
}
