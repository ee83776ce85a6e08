/*
 * Draws the form for buying something prepaid and leads the order up to `buy`, steered by the
 * `Purchase` it is given. A number or a type leads to a search for offers, a picked product to its
 * price. The fields, `useOffers` and `submit` share one form, so its draft is where the number and
 * the product code are looked up. `submit` checks form, price and balance in turn, and passes the
 * finished order through the purchase gate.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Form, FormScreen, SelectField, useForm } from '../../components/form';
import { Text } from '../../components/Text';
import { TermCondition } from '../../components/terms/TermCondition';
import { money } from '../../core/formatters';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { rememberTurn } from '../../core/navigation/turn';
import { useOpening } from '../../core/navigation/useOpening';
import { whileLoading } from '../../core/overlays/whileLoading';
import { loginStore } from '../../core/stores/loginStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { useOneAtATime } from '../../core/useOneAtATime';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { t } from '../../i18n/t';
import { Balance, BalanceTooSmall, type Lack } from './Balance';
import { coversCost, coversCostNow } from './coversCost';
import { NumberField } from './NumberField';
import type { Draft, Purchase } from './purchase';
import { TypeField } from './TypeField';
import { useOffers } from './useOffers';
import { usePurchaseGate } from './usePurchaseGate';

interface Props {
  purchase: Purchase;
  /** A favourite that was just chosen. */
  nomor?: string;
  /**
   * Goes to `useOpening` along with `nomor`; an opening without a number fills in nothing.
   */
  openings?: number;
  /** Stands below the fields; may choose a number, which the page then shows. */
  below?: (take: (number: string) => void) => ReactNode;
}

/** A number, a product for it, its price, and the button that buys exactly this. */
export const PurchasePage = observer(function PurchasePage({ purchase, nomor, openings, below }: Props) {
  const { title, productType, asksFrom, showsMoney, showsTerms, submitLabel, buy } = purchase;
  const form = useForm<Draft>({ number: '', productType, productCode: '' }, purchase.checks, { allAtOnce: true });
  const { offers, price: shownPrice, isPricing, search, askPrice } = useOffers(purchase, form);
  const { run, questions } = usePurchaseGate(purchase);
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  const [lack, setLack] = useState<Lack>();
  const { wallet } = onBoardingBorrowerStore;
  const products = offers.value?.products ?? [];
  // The empty code of the first draft means that no product is chosen. The amount then reads as 0,
  // while a chosen product without a price is shown as null.
  const isChosen = form.draft.productCode !== '';

  // Kinds without `asksFrom` have products that don't depend on the number, so a new number starts
  // no search there.
  const numberChanged = () => {
    if (asksFrom) void search();
  };
  // The form is filled first, as `search` gets no number handed over and has to find it in the
  // draft.
  const take = (chosen: string) => {
    form.fill({ number: chosen });
    numberChanged();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: these products are the same for every number.
  useEffect(() => {
    if (!asksFrom) void search();
  }, []);
  // Once for each choice: what is typed afterwards stays.
  useOpening(openings, () => nomor && take(nomor));

  // A purchase without `buy` is one for a guest: the button asks him to sign in before anything is
  // checked.
  const submit = useOneAtATime(async () => {
    if (!buy) {
      askToSignIn();
      return;
    }
    // Taken before the first wait, so that it can tell afterwards whether the borrower is still
    // here.
    const isWanted = rememberTurn();
    // Comes before the price, as an incomplete form spares the server a question.
    const isComplete = form.check();
    // Whoever sees a price buys at that one; the others get the newest on the next page.
    const price = showsMoney || !isComplete ? shownPrice : await whileLoading(askPrice(), 'prepaid_checking');
    // Read after the wait, so the order carries what stands in the form now.
    const { number, productCode } = form.draft;
    // Without a price the cost counts as 0, and the press goes on to the checks below.
    const cost = Number(price?.productPrice ?? 0);
    // The server is asked for the balance only when the known one is too small. With 20000 known
    // and a price of 25000 it is fetched anew, and a loan paid out meanwhile lets the purchase
    // pass.
    const canPay = coversCost(cost) || (await coversCostNow(cost));
    // Past the lock, or on another page, this press is over.
    if (!isWanted()) return;
    // Told even when the form is incomplete, so the borrower learns of both at once.
    if (!canPay) setLack({ balance: onBoardingBorrowerStore.wallet, price: price?.productPrice });
    if (!isComplete || !canPay) return;
    const product = products.find(({ pickerValue }) => pickerValue === productCode);
    // The code may stand in the form while its price or its offers are still missing; an order
    // needs all three.
    if (!price || !product || !offers.value) {
      if (!showsMoney) return;
      // Where the price is shown, the product field says that it must be waited for, and a new
      // question starts unless one is under way.
      form.refuse('productCode', t('prepaid_price_wait'));
      if (!isPricing) void askPrice();
      return;
    }
    const { productPrice } = price;
    const { provider } = offers.value;
    const order = { msisdn: number, productCode, productName: product.pickerName, productPrice, provider };
    // Every purchase goes on to another page.
    checkAhead();
    // Not awaited: `submit` ends here, and what the gate has to ask appears through `questions`.
    void run(() => buy(order));
  });

  return (
    <FormScreen
      title={title}
      panel={showsMoney && loginStore.userType !== 'L' && <Balance amount={wallet} />}
      amount={
        showsMoney && {
          label: t('prepaid_purchase_total_price'),
          value: isPricing ? t('kit_loading') : money(shownPrice?.productPrice ?? (isChosen ? null : 0)),
        }
      }
      submitLabel={submitLabel}
      ready={showsMoney ? !isPricing : isChosen}
      onSubmit={() => void submit()}
    >
      <NumberField
        purchase={purchase}
        form={form}
        provider={offers.value?.provider}
        changed={numberChanged}
        take={take}
        askToSignIn={askToSignIn}
      />
      {purchase.loadTypes && <TypeField load={purchase.loadTypes} form={form} changed={() => void search()} />}
      <View style={styles.product}>
        <ProductField
          form={form}
          asksFrom={asksFrom}
          options={products}
          // A refusal says why at the number; here the list is asked for again.
          loading={{ ...offers, ...(offers.value?.refusal && refused), retry: () => void search() }}
          onPicked={() => void askPrice()}
        />
        {buy && shownPrice?.description ? <Text textLabel={`* ${shownPrice.description}`} kind="small" strong /> : null}
      </View>
      {showsTerms && (
        <TermCondition agreeLabel={t('prepaid_pruchase_agreement')} termLabel={t('terms_and_conditions')} />
      )}
      {below?.(chosen => {
        // Takes the number as a typed one, then points at its field, which stands further up than
        // the list that was tapped.
        take(chosen);
        form.pointAt('number');
      })}
      {questions}
      {signInPrompt}
      <BalanceTooSmall lack={lack} close={() => setLack(undefined)} />
    </FormScreen>
  );
});

/**
 * Laid over the offers, so that the list counts as failed but repeats no reason. It must be spread
 * after them, or their own values would win.
 */
const refused = { hasFailed: true, refusal: '' };

interface ProductProps extends Pick<ComponentProps<typeof SelectField>, 'options' | 'loading' | 'onPicked'> {
  form: Form<Draft>;
  asksFrom?: number;
}

/** Alone follows the number while it is typed; the page has nothing to draw anew. */
const ProductField = observer(function ProductField({ form, asksFrom = 0, ...list }: ProductProps) {
  // With `asksFrom` at 4, "081" still waits and "0812" opens the list. The default of 0 never
  // waits.
  const waits = form.draft.number.length < asksFrom;
  return (
    <SelectField
      {...form.field('productCode')}
      {...list}
      label="filter_label_product"
      placeholder={waits ? 'INFO_GLOBAL_INPUT_CARD_NUMBER_FIRST' : 'PLN_SELECT_PRODUCT'}
      title="filter_label_product"
      disabled={waits}
    />
  );
});

const styles = StyleSheet.create({ product: { gap: 8 } });
