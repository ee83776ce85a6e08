import { type Form, useNewest } from '../../components/form';
import type { Priced } from './offers';
import type { Draft, Purchase } from './purchase';

const noPrice = async (): Promise<Priced> => ({ refusal: '' });

/**
 * The products for the number on screen and the price of the chosen one. Another number, type or product empties at
 * once what belonged to the last, and a product without a price isn't chosen.
 */
export function useOffers({ loadProducts, loadPrice = noPrice, asksFrom = 0 }: Purchase, form: Form<Draft>) {
  const offers = useNewest(loadProducts);
  const price = useNewest(loadPrice);

  const dropProduct = () => {
    price.forget();
    form.fill({ productCode: '' });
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
  }

  async function askPrice() {
    const { productCode } = form.draft;
    const found = await price.ask(offers.value?.provider ?? '', productCode);
    if (found?.refusal) {
      dropProduct();
      form.refuse('productCode', found.refusal);
      return;
    }
    // Takes back the word that its price is still awaited.
    if (found) form.fill({ productCode });
  }

  return { offers, price: price.value?.refusal === undefined ? price.value : undefined, search, askPrice };
}
