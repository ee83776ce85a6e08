import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef } from 'react';
import {
  type Check,
  type FormPageProps,
  type FormPart,
  FormScreen,
  needed,
  SelectField,
  useForm,
  useNewest,
  type Wording,
  word,
} from '../../components/form';
import { tell } from '../../core/dialogs';
import type { Refusal } from '../../core/Refusal';
import type { ServerId } from '../../core/received';
import { rememberMoment } from '../../core/visit';
import { t } from '../../i18n/t';
import { tellEmployer } from '../products/checkStatus';
import { type PageField, PageFields } from '../registration';
import { CostCard } from './CostCard';
import { type CostLine, type CostName, figuresOf, money, type Quote, useCosts } from './costs';
import { type Ending, useApplication } from './useApplication';

export interface Tenor {
  tenor: number;
  unit: string;
  /** Who lends, where that must be asked. */
  providerId?: ServerId;
}

/** An amount belongs to its tenor; the id goes back with it. */
export interface Amount {
  amount: number;
  /** The amount as it came, for a server that wants it back so. */
  listed?: ServerId;
  id: ServerId;
}

/** What the costs belong to. */
type ListChoice = Tenor & Amount;

/** What is sent: the choice, and what else the form asks. */
type ListApplication<More> = Tenor & Partial<Amount> & { fields: More };

interface Chosen {
  /** The position of the row, as units repeat. */
  tenor: number | '';
  /** The key of the row, as the list may change. */
  amount: string;
}

export interface ListLoan<More extends object = object> extends FormPageProps {
  labels?: { tenor: Wording; amount?: Wording };
  /** Gives nothing when it failed, as the next two do. */
  tenors: () => Promise<Tenor[] | Refusal | undefined>;
  /** Without it the amount is one of the fields. */
  amounts?: (tenor: Tenor) => Promise<Amount[] | Refusal | undefined>;
  /** With "Rp. " if not given. */
  amountWords?: (amount: number) => string;
  /** Without it the form shows none. */
  costs?: (choice: ListChoice) => Promise<Quote | undefined>;
  /** What the card says beside what the borrower gets, which stands at the button. */
  figures?: readonly CostName[];
  /** What stands with that at the button, for a loan that is filed without a last look. */
  agreed?: readonly CostName[];
  /** Asked below tenor and amount, such as `purpose('purpose')`, with their first values. */
  fields?: readonly PageField<NoInfer<More>>[];
  first?: More;
  /** What the last look before filing shows of them. */
  lastLook?: (fields: NoInfer<More>) => readonly CostLine[];
  /** What there is to say about the borrower's employer is told when the form opens. */
  tellsEmployer?: true;
  /** Above the fields. */
  top?: ReactNode;
  /** Stands below the costs, once they are there. */
  note?: Wording;
  /** At the end. */
  terms?: ReactNode;
  ending: Ending<ListApplication<More>>;
}

/** A loan whose tenor and amount are chosen from lists. */
export const LoanLists = observer(function LoanLists<More extends object>({ loan }: { loan: ListLoan<More> }) {
  const {
    labels = { tenor: 'CREATE_LOAN_TENOR', amount: 'loan_amount' },
    figures = ['submittedOn', 'interest', 'penalty'],
    agreed = [],
    fields = [],
    tellsEmployer,
    top,
    note,
    terms,
    ending,
    tenors: loadTenors,
    amounts: loadAmounts,
    amountWords = money,
    costs: loadCosts,
    first,
    lastLook,
    ...page
  } = loan;
  const nothing: Chosen = { tenor: '', amount: '' };
  const checks = [
    needed('tenor', 'LABEL_TENOR_EMPTY'),
    ...(loadAmounts ? [needed('amount', 'LABEL_VALUE_EMPTY')] : []),
    ...fields.flatMap(field => field.checks),
  ];
  const form = useForm({ ...nothing, ...first } as Chosen & More, checks as Check<Chosen & More>[], {
    allAtOnce: true,
  });
  const part: FormPart<Chosen> = form;

  const tenors = useNewest(loadTenors);
  const amounts = useNewest(async (tenor: Tenor) => loadAmounts?.(tenor));
  const costs = useCosts(async (choice: ListChoice) => loadCosts?.(choice));
  const { apply, askToSignIn, questions } = useApplication(ending, costs.quoted);
  useEffect(() => void tenors.ask(), [tenors.ask]);
  useEffect(() => {
    if (tellsEmployer) void tellEmployer();
  }, [tellsEmployer]);

  const tenor = rowOf(tenors.value, part.draft.tenor);
  const amountOf = (rows: readonly Amount[] = []) => rows.find(row => keyOf(row) === part.draft.amount);
  const amount = amountOf(amounts.value);

  const lastTenor = useRef<unknown>('');
  const takeTenor = (position: unknown) => {
    if (position === lastTenor.current) return;
    lastTenor.current = position;
    part.clear('amount');
    costs.forget();
    askAmounts();
  };
  const askAmounts = () => {
    const chosen = rowOf(tenors.value, part.draft.tenor);
    if (chosen && loadAmounts) void amounts.ask(chosen);
  };
  const refreshAmounts = async () => {
    if (!tenor || !amounts.value) return;
    const rows = await amounts.refresh(tenor);
    if (!rows || amountOf(rows)) return;
    part.clear('amount');
    costs.forget();
  };
  const askCosts = async () => {
    const chosen = amountOf(amounts.value);
    if (!tenor || !chosen || !loadCosts) return;
    // Whoever picks the same amount again wants another answer.
    costs.forget();
    const { tellHere } = rememberMoment();
    const quote = await costs.ask({ ...tenor, ...chosen });
    if (quote && 'refusal' in quote) tellHere(() => tell(quote.refusal));
  };

  // Only what is filed needs its costs.
  const files = 'files' in ending;
  const needsCosts = files && costs.hasFailed;

  function submit() {
    if ('onlyForGuests' in ending && ending.onlyForGuests === 'always') return askToSignIn();
    if (!form.check() || !tenor) return;
    if (!files) return apply(undefined);
    const choice = loadCosts ? costs.quoted?.choice : { ...tenor, ...amount };
    if (!choice || costs.line) {
      if (costs.line) tell(costs.line);
      costs.insist();
      return;
    }
    const look: CostLine[] = amount ? [[t('loan_amount'), money(amount.amount)]] : [];
    look.push([t('CREATE_LOAN_TENOR'), nameOf(tenor)]);
    const priced = (names: readonly CostName[]) => (loadCosts ? figuresOf(names, costs.quoted?.costs) : []);
    look.push(...priced(['received']), ...(lastLook?.(form.draft) ?? []), ...priced(figures));
    apply({ ...choice, fields: { ...form.draft } }, look);
  }

  return (
    <FormScreen
      {...page}
      submitLabel={needsCosts ? 'kit_load_again' : 'APPLY_LOAN'}
      ready={!files || !costs.line || costs.hasFailed}
      second={costs.hasFailed && !files ? { label: t('kit_load_again'), action: () => void askCosts() } : undefined}
      line={costs.line ? { text: costs.line } : undefined}
      amount={
        loadCosts && {
          label: t('DISBURSEMENT_VALUE'),
          value: costs.quoted?.costs.received ?? '-',
          terms: figuresOf(agreed, costs.quoted?.costs),
        }
      }
      onSubmit={needsCosts ? askCosts : submit}
    >
      {top}
      <SelectField
        {...part.field('tenor')}
        label={labels.tenor}
        options={(tenors.value ?? []).map((row, at) => ({ pickerValue: at, pickerName: nameOf(row) }))}
        loading={{ ...tenors, retry: () => void tenors.ask() }}
        onPicked={({ pickerValue }) => takeTenor(pickerValue)}
      />
      {loadAmounts && (
        <SelectField
          {...part.field('amount')}
          label={labels.amount}
          placeholder={tenor ? 'LABEL_CHOOSE' : 'loan_tenor_first'}
          disabled={!tenor}
          options={(amounts.value ?? []).map(row => ({ pickerValue: keyOf(row), pickerName: amountWords(row.amount) }))}
          loading={{ ...amounts, retry: askAmounts }}
          onOpen={() => void refreshAmounts()}
          onPicked={() => void askCosts()}
        />
      )}
      <PageFields fields={fields} form={form} />
      <CostCard
        figures={loadCosts && figuresOf(figures, costs.quoted?.costs)}
        note={costs.quoted ? word(note) : undefined}
      />
      {terms}
      {questions}
    </FormScreen>
  );
});

const rowOf = <Row,>(rows: readonly Row[] | undefined, position: number | ''): Row | undefined =>
  position === '' ? undefined : rows?.[position];

/** A server may give several amounts the same id. */
const keyOf = ({ id, amount }: Amount) => `${id} ${amount}`;

const nameOf = ({ tenor, unit }: Tenor) => `${tenor} ${unit}`;
