import type { PickerItem } from '../../components/form';
import type { Refusal } from '../../core/Refusal';
import { refusalOf } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptBackground } from '../../network/clients';
import { contentOf } from '../../network/contentOf';
import type { Endpoint } from '../../network/endpoints';
import { asAmount, asFilled, asId, asText, listOf, type Reader, recordOf } from '../../network/readAnswer';

/** As the server gave them: they go back so. */
export type OfferCode = string | number;
export type Price = string | number;

/** What can be bought for a number. */
export interface Offers {
  /** Whom the number belongs to. */
  provider: string;
  products: PickerItem[];
  /** Why there are none. */
  refusal?: string;
}

/** The price of one product, or why it can't be had. */
export type Priced = { productPrice: Price; description: string; refusal?: undefined } | { refusal: string };

const readCode: Reader<OfferCode> = sent => asId(sent) || undefined;

const readProducts: Reader<PickerItem[]> = sent =>
  listOf(recordOf({ productCode: readCode, productName: asFilled }))(sent)?.map(({ productCode, productName }) => ({
    pickerValue: productCode,
    pickerName: productName,
    unavailable: productName.includes('Out of stock'),
  }));

/** The same products for every number. */
export const productsOf =
  (endpoint: Endpoint<'long'>, provider: string) => async (): Promise<Offers | Refusal | undefined> => {
    const answer = await postAPIEncryptBackground(endpoint, { reads: readProducts });
    if (answer.kind === 'answer' && answer.status === 'EMPTY') return { provider, products: [] };
    const products = contentOf(answer);
    return products ? { provider, products } : refusalOf(answer);
  };

/** The server knows by the number who sells for it. Nothing when it didn't answer: the field offers another try. */
export const productsOfNumber =
  (endpoint: Endpoint<'long'>) =>
  async (phoneNumber: string, productType: string): Promise<Offers | undefined> => {
    const answer = await postAPIEncryptBackground(endpoint, {
      data: { phoneNumber, productType },
      reads: recordOf({ productProviders: readProducts }),
    });
    if (answer.kind === 'none') return undefined;
    if (isSuccess(answer)) {
      return { provider: asText(answer.callback.provider), products: answer.value.productProviders };
    }
    return { provider: '', products: [], refusal: answer.status === 'EMPTY' ? undefined : answer.message };
  };

/** Nothing is free, so an amount of 0 is no price. */
const readPrice: Reader<Price> = sent => ((asAmount(sent) ?? 0) > 0 ? (sent as Price) : undefined);

export const priceOf =
  (endpoint: Endpoint<'long'>) =>
  async (provider: string, productCode: OfferCode): Promise<Priced | undefined> => {
    const answer = await postAPIEncryptBackground(endpoint, {
      data: { provider, productCode },
      reads: recordOf({ productPrice: readPrice, description: asText }),
    });
    if (answer.kind === 'none') return undefined;
    return isSuccess(answer) ? answer.value : { refusal: answer.message };
  };

/** What the server sells for phone numbers, such as "DATA" and "PULSA". */
export const typesOf = (endpoint: Endpoint<'long'>) => async (): Promise<string[] | Refusal | undefined> => {
  const answer = await postAPIEncryptBackground(endpoint, { reads: recordOf({ productTypes: listOf(asFilled) }) });
  return isSuccess(answer) ? answer.value.productTypes : refusalOf(answer);
};
