import type { PickerItem } from '../../../components/form';
import { createPersonalStore } from '../../../core/createStore';
import type { OfferCode, Price } from '../offers';

/** The top-up on its way from its form to the result, and whether the menus have had their first answer. */
export const emoneyStore = createPersonalStore(() => ({
  cardNumber: '',
  /** The name of the product. */
  nominal: null as string | null,
  productCode: null as OfferCode | null,
  productPrice: null as Price | null,
  /** Whose card it is. */
  typeBank: '',
  /** What there is for the card. */
  listProductData: [] as PickerItem[],
  loaderMenu: true,
  loaderMenuSimulation: true,
}));

/** For a new top-up. */
export const clearObjectObserve = () =>
  Object.assign(emoneyStore, {
    cardNumber: '',
    nominal: null,
    productCode: null,
    productPrice: null,
    typeBank: '',
    listProductData: [],
  });
