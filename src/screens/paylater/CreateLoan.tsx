/*
 * Draws the paylater loan form and files the loan. Each change of the amount or the promo code
 * asks for the costs again, and the loan is filed with the very choice that the shown costs belong
 * to. The invoice photo lives in `dataCreditCardStore` instead of the form, so it survives leaving
 * the page, until a filing marks it as spent. Submitting first waits for the photo and for the
 * invoice the server kept, and only then checks the fields.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { type Check, FormScreen, Loaded, needed, TextField, useForm, useNewest } from '../../components/form';
import { Figure, Panel } from '../../components/Panel';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useComingBack } from '../../core/navigation/useComingBack';
import { whileLoading } from '../../core/overlays/whileLoading';
import { productInProgress } from '../../core/productInProgress';
import type { ServerId } from '../../core/received';
import { dataCreditCardStore } from '../../core/stores/dataCreditCardStore';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { photoArrives } from '../../features/capture/PhotoStatus';
import { PhotoUploader } from '../../features/capture/PhotoUploader';
import { PlaceNotice } from '../../features/capture/PlaceNotice';
import { usePlaceCheck } from '../../features/capture/usePlaceCheck';
import {
  CostCard,
  digitsOf,
  type Ending,
  money,
  noReasons,
  purpose,
  type Reasons,
  source,
  typedMoney,
  useApplication,
  useCosts,
} from '../../features/loans';
import { withUsername } from '../../features/registration';
import { t } from '../../i18n/t';
import { askCosts, dropSpentInvoice, invoice, type Known, limitNow, loadKnown, type Wish } from './loan';

interface Draft extends Reasons {
  /** As it is shown. */
  amount: string;
  /**
   * Held as typed. `codeOf` decides whether it is long enough to be sent.
   */
  promoCode: string;
  idFotoInvoice: ServerId;
}

/** The invoice outlives the form, until a loan was filed with it. */
function newDraft() {
  // Has to run before the form reads the draft, which would otherwise begin with an invoice that
  // was already used.
  dropSpentInvoice();
  return observable({
    // Stands first: compiled code turns an accessor behind a spread into a plain value.
    get idFotoInvoice() {
      return dataCreditCardStore.idFotoInvoice;
    },
    // Writes go straight to the store, which is why the photo is still there when the form is
    // opened again.
    set idFotoInvoice(id) {
      dataCreditCardStore.idFotoInvoice = id;
    },
    amount: '',
    promoCode: '',
    ...noReasons,
  });
}

/**
 * The checks and the drawing of this field come from the same object, so they can't drift apart.
 */
const why = purpose('purpose');
const whence = source('source');
const checks = [
  { field: 'idFotoInvoice', passes: hasPhotoId, message: 'FOTO_INVOICE' },
  needed('amount', 'LABEL_VALUE_EMPTY'),
  ...why.checks,
  ...whence.checks,
] as Check<Draft>[];

const ending: Ending<Wish & Pick<Draft, 'purpose' | 'source' | 'idFotoInvoice'>> = {
  files: {
    submit: 'CREATE_LOAN_PAYLATER',
    // `amount` and `promoCode` come from the quoted choice, not from the text fields: the amount
    // is digits alone, and a code that is too short is already "".
    payload: ({ amount, purpose, source, idFotoInvoice, promoCode }) => ({
      ...withUsername(),
      productId: productInProgress().id,
      loanAmount: amount,
      purposeLoanId: purpose,
      sourcePaymentId: source,
      invoicePicId: idFotoInvoice,
      promoCode,
    }),
    atOnce: true,
    quoted: true,
    // Remembers which invoice was used. If photo 512 was filed, `spentInvoice` becomes 512, and
    // the next draft finds the two equal and starts without an invoice.
    spends: () => {
      dataCreditCardStore.spentInvoice = dataCreditCardStore.idFotoInvoice;
    },
  },
};

const page = { title: 'APPLY_LOAN_PULSA', back: () => RouterDirector('DASHBOARD_BORROWER') } as const;

/** A loan as high as a photographed invoice. */
export const CreateLoan = () => (
  <Loaded {...page} load={loadKnown}>
    {known => <LoanForm {...known} />}
  </Loaded>
);

/** A shorter text is no promo code. */
const PROMO_LENGTH = 7;
/**
 * A text of 6 characters gives "", one of 7 is sent as it is. Costs are thus not asked for with a
 * half-typed code.
 */
const codeOf = (text: string) => (text.length < PROMO_LENGTH ? '' : text);

const LoanForm = observer(function LoanForm({ limit: firstLimit, keptInvoice }: Known) {
  // The function itself is passed, so React calls it for the first render only, and later renders
  // keep the same draft.
  const [draft] = useState(newDraft);
  const form = useForm<Draft>(draft, checks, { allAtOnce: true });
  const { quoted, line, hasFailed, ask, insist, forget } = useCosts(askCosts);
  const { apply, questions } = useApplication(ending, quoted);
  const place = usePlaceCheck();
  const newLimit = useNewest(limitNow);
  // Until a newer limit is known, the one the page was loaded with is shown. It may be null, and
  // then the amount field has no placeholder.
  const limit = newLimit.value ?? firstLimit;
  // He may have paid to free it.
  useComingBack(() => void newLimit.refresh());
  // `submit` keeps the `line` of the render in which it was pressed. The ref holds the latest one,
  // so after the waiting the two can be compared.
  const lineNow = useRef(line);
  lineNow.current = line;
  useEffect(() => {
    const takeKept = async () => {
      const kept = await keptInvoice;
      // Looked at after the wait, not before: a photo taken in the meantime must not be
      // overwritten by the older one from the server.
      if (!hasPhotoId(form.draft.idFotoInvoice)) form.fill({ idFotoInvoice: kept });
    };
    // Registers the wait with the form, so that `submit` can hold on until the invoice is filled
    // in.
    form.waitFor(takeKept(), 'idFotoInvoice');
  }, [form, keptInvoice]);

  const count = () => {
    const amount = digitsOf(draft.amount);
    // An empty amount drops the quote, so costs of an earlier amount are neither shown nor filed.
    if (amount) void ask({ amount, promoCode: codeOf(draft.promoCode) });
    else forget();
  };

  async function submit() {
    // A new photo may still be on its way.
    const isThere = await whileLoading(photoArrives({ ...invoice, id: form.field('idFotoInvoice').field }));
    if (!isThere) return;
    // A loop, because another wait may have been registered while this one was running.
    while (form.awaited) await whileLoading(form.awaited);
    // Comes after both waits, since an invoice that has just been filled in must count as present.
    if (!form.check()) return;
    const { purpose, source, idFotoInvoice } = draft;
    if (!line) {
      // Files the quoted choice with the reasons and photo as they are after the waiting. Without
      // a quote nothing is sent.
      if (quoted) apply({ ...quoted.choice, purpose, source, idFotoInvoice });
    } else if (line === lineNow.current) {
      // What stood in the way may be gone by now: he has waited for the photo, or been away.
      tell(line);
      insist();
    }
  }
  // Undefined without a quote, and each figure then shows "-". After a failed request the button
  // asks for the costs again instead of submitting.
  const costs = quoted?.costs;
  return (
    <FormScreen
      {...page}
      submitLabel={hasFailed ? 'kit_load_again' : 'APPLY_LOAN'}
      ready={!line || hasFailed}
      line={line ? { text: line } : undefined}
      amount={{
        label: t('paylater_received'),
        value: costs?.received ?? '-',
        terms: [
          [t('paylater_instalment'), costs?.instalment ?? '-'],
          [t('paylater_due'), costs?.billingDay ?? '-'],
        ],
      }}
      onSubmit={() => void (hasFailed ? count() : submit())}
    >
      <Panel scrolls>
        <Figure large label={t('paylater_limit')} value={money(limit)} />
      </Panel>
      <PlaceNotice {...place} />
      <PhotoUploader photo={invoice} {...form.field('idFotoInvoice')} />
      <TextField
        {...form.field('amount')}
        label="CREATE_LOAN_LOAN_VALUE"
        placeholder={limit === null ? undefined : { text: t('paylater_most', { amount: money(limit) }) }}
        type="numeric"
        length={12}
        format={typedMoney}
        onChanged={count}
      />
      {why.draw(form)}
      {whence.draw(form)}
      <TextField
        {...form.field('promoCode')}
        label="PROMO_CODE"
        placeholder="paylater_promo"
        type="code"
        onChanged={count}
      />
      <CostCard figures={[[t('CREATE_LOAN_TENOR'), costs?.tenor ?? '-']]} promise="paylater_agreement" />
      {questions}
    </FormScreen>
  );
});
