import { type Form, useNewest } from '../../components/form';
import { asNewest } from '../../core/asNewest';
import { useVisits } from '../../core/navigation/useOnTop';
import { t } from '../../i18n/t';
import type { Priced } from './offers';
import type { Draft, Purchase } from './purchase';

type Known = Extract<Priced, { refusal?: undefined }>;
const known = (price?: Priced): Known | undefined => (price?.refusal === undefined ? price : undefined);

/**
 * The products for the number on screen and the price of the chosen one. Another number, type or product empties at
 * once what belonged to the last, and a product whose price is refused isn't chosen.
 */
export function useOffers({ loadProducts, found: keep, loadPrice, asksFrom = 0 }: Purchase, form: Form<Draft>) {
  const offers = useNewest(loadProducts);
  const price = useNewest(loadPrice);

  const dropProduct = () => {
    price.forget();
    // What was said about it belonged to another number.
    form.clear('productCode');
  };

  async function search() {
    const { number, productType } = form.draft;
    dropProduct();
    if (number.length < asksFrom) {
      offers.forget();
      return;
    }
    const found = await offers.ask(number, productType);
    if (found?.refusal) form.refuse('number', found.refusal);
    else if (found) {
      // The number as it is now loses what a refusal said about it.
      form.fill({ number: form.draft.number });
      keep?.(found);
    }
  }

  /** Gives the price, or says at the product why there is none. */
  async function askPrice(): Promise<Known | undefined> {
    const { productCode } = form.draft;
    const isNewest = asNewest(price.ask);
    const found = await price.ask(offers.value?.provider ?? '', productCode);
    if (found?.refusal) {
      dropProduct();
      form.refuse('productCode', found.refusal);
    } else if (found) {
      // Filled in anew, the field loses its message that the price is still awaited.
      form.fill({ productCode });
      return known(found);
    } else if (isNewest() && form.draft.productCode === productCode) {
      form.refuse('productCode', t('prepaid_price_failed'));
    }
    return undefined;
  }

  // Back from the PIN or the summary, where the order may have been refused for its price.
  useVisits(() => {
    if (form.draft.productCode !== '') void askPrice();
  });

  return {
    offers,
    price: known(price.value),
    isPricing: price.isAsking,
    search,
    askPrice,
  };
}
