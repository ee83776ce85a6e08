/*
 * Describes each kind of purchase as data that one common form can read: electricity, phone and
 * card. Each kind has a variant for guests, and the signed-in one spreads it and replaces the
 * endpoints and adds the way to buy. An electricity order first passes an inquiry, a phone order
 * goes straight to the PIN page, and both are then sent with the PIN. A card order is written to
 * emoneyStore instead, from which the summary page goes on.
 */
import { hasLength, needed } from '../../components/form';
import { unbroken } from '../../components/unbroken';
import { money } from '../../core/formatters';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { GetCurrentScene, openOutcome, PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import { rememberTurn } from '../../core/navigation/turn';
import { loginStore } from '../../core/stores/loginStore';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asId, recordOf, unlessMissing } from '../../network/readAnswer';
import type { SecureSubmitName } from '../../network/secureSubmits';
import { emoneyStore } from './emoney/emoneyStore';
import { priceOf, productsOf, productsOfNumber, typesOf } from './offers';
import type { Order, Purchase } from './purchase';
import { isBought, sendPurchase } from './sendPurchase';

/**
 * Shared by electricity and phone; the card form names the missing product in words of its own.
 */
const productChosen = needed('productCode', 'invalid_pick_first_product');

/** Whoever looks at an old price can't buy: his PIN page gives way to the form, which shows the new one. */
async function leaveOldPrice({ provider, productCode, productPrice }: Order): Promise<void> {
  // Both prices go through Number because a price may be text: "21500" and 21500 count as equal.
  // Without an answer nothing is known, so the page stays; a refusal or another amount leads back.
  const now = await priceOf(Endpoints.PURCHASE_PULSA_PRICE)(provider, productCode);
  if (!now || (now.refusal === undefined && Number(now.productPrice) === Number(productPrice))) return;
  // He may have left during the request, and a pop would then take away some other page.
  if (GetCurrentScene() === 'ValidationPin') PagePop();
}

/** Asks for the PIN, which then travels with the order. */
function buyWithPin(submit: SecureSubmitName, order: Order, orderTrxId?: unknown, line?: string): void {
  const send = async (_data: unknown, pin: string) => {
    // The amount travels as JSON text, so the number 21500 is sent as the string 21500. The id is
    // added only if there is one; otherwise the field is missing altogether.
    const amount = JSON.stringify(order.productPrice);
    const answer = await sendPurchase(submit, order, { pin, amount, ...(orderTrxId ? { orderTrxId } : {}) });
    // Only an answer that isn't accepted leads to the price check. When none came, nothing happens
    // here, since sendPurchase itself opens the history.
    if (accepted(answer, isBought)) openOutcome('NOTIFICATION_SUCCESS', { goTo: 'PURCHASE_PREPAID_HISTORY', line });
    else if (answer.kind === 'answer') void leaveOldPrice(order);
  };
  // Makes the sentence that the PIN page shows, such as "Token 20.000 untuk 14022761034, Rp.
  // 21.500", from the same order that send passes on.
  const { productName: product, msisdn: number, productPrice } = order;
  RouterDirector('VALIDATION_PIN', {
    data: '',
    approves: t('prepaid_order', { product, number, price: unbroken(money(productPrice)) }),
    action: send,
  });
}

/** The inquiry finds the meter and gives the order its id. */
async function buyElectricity(order: Order): Promise<void> {
  const { msisdn, provider, productCode } = order;
  checkAhead();
  // Taken before the request, so that it stands for the moment of the press. Taken after the
  // answer, it couldn't notice a lock that came in between.
  const isWanted = rememberTurn();
  const answer = await postAPIEncrypt(Endpoints.PURCHASE_INQUIRY_PLN, {
    data: { msisdn, accountCategory: loginStore.userType, provider, productCode },
    reads: unlessMissing(recordOf({ orderTrxId: asId })),
  });
  // The accepted answer is tested, not its value: an inquiry without data still leads to the PIN,
  // and the order then goes out without an id.
  const inquiry = accepted(answer);
  // Past the lock, which asks with the same words, no order asks for its PIN.
  if (inquiry && isWanted())
    buyWithPin('PURCHASE_SAVE_PLN', order, inquiry.value?.orderTrxId, t('prepaid_token_where'));
}

/** Another number is looked for, so the one in the field goes. */
const openList =
  (list: 'LIST_FAVORITE' | 'LIST_FAVORITE_PLN'): Purchase['openFavourites'] =>
  (_number, take) => {
    take('');
    RouterDirector(list);
  };

/**
 * The products don't depend on the meter number, so there is no asksFrom. Without buy and
 * openFavourites this variant only shows prices.
 */
export const electricityPrices: Purchase = {
  title: 'PLN_TRANSACTION',
  number: { label: 'PLN_ID_NUMBER', placeholder: { text: 'EX: 1234567890' } },
  checks: [needed('number', 'prepaid_meter_empty'), productChosen],
  productType: 'PLN',
  loadProducts: productsOf(Endpoints.PURCHASE_LIST_PLN_NO_LOGIN, 'PLN'),
  loadPrice: priceOf(Endpoints.PURCHASE_PLN_PRICE_NO_LOGIN),
  showsMoney: true,
  submitLabel: 'BUY',
  showsTerms: true,
};

export const electricity: Purchase = {
  ...electricityPrices,
  loadProducts: productsOf(Endpoints.PURCHASE_LIST_PLN, 'PLN'),
  loadPrice: priceOf(Endpoints.PURCHASE_PLN_PRICE),
  openFavourites: openList('LIST_FAVORITE_PLN'),
  buy: buyElectricity,
};

/**
 * The limits belong together: products are asked for from the tenth digit on, which is also the
 * shortest number that passes the check, and 13 is both the longest that passes and the length of
 * the field.
 */
export const phonePrices: Purchase = {
  title: 'PULSA_TRANSACTION',
  number: { label: 'PLN_PULSE', placeholder: { text: 'EX: 081XXXXXXXX' }, length: 13, type: 'phone-pad' },
  checks: [{ field: 'number', passes: hasLength(10, 13), message: 'min_digit_phone_number' }, productChosen],
  productType: 'DATA',
  loadTypes: typesOf(Endpoints.PURCHASE_PULSA_ACTIVEPRODUCT_NO_LOGIN),
  loadProducts: productsOfNumber(Endpoints.PURCHASE_PULSA_LIST_NO_LOGIN),
  asksFrom: 10,
  loadPrice: priceOf(Endpoints.PURCHASE_PULSA_PRICE_NO_LOGIN),
  showsMoney: true,
  submitLabel: 'BUY',
  showsTerms: true,
};

export const phone: Purchase = {
  ...phonePrices,
  loadTypes: typesOf(Endpoints.PURCHASE_PULSA_ACTIVEPRODUCT),
  loadProducts: productsOfNumber(Endpoints.PURCHASE_PULSA_LIST),
  loadPrice: priceOf(Endpoints.PURCHASE_PULSA_PRICE),
  openFavourites: openList('LIST_FAVORITE'),
  cachesMenu: true,
  // Without an inquiry there is neither an order id nor a line for the outcome page.
  buy: order => buyWithPin('PURCHASE_PULSA_SEND3', order),
};

const loadCardPrice = priceOf(Endpoints.PURCHASE_EMONEY_PRICE);

/** Guests see what there is for a card, but no prices. */
export const cardProducts: Purchase = {
  title: 'HEADER_EMONEY',
  // No longest length, but long enough to stand in groups of four.
  number: { label: 'card_number', placeholder: { text: 'ex: 1234456789101112' }, length: Infinity, isLong: true },
  checks: [
    needed('number', 'LABEL_CARDNUMBER_REQUIRED'),
    { field: 'number', passes: hasLength(16), message: 'LABEL_CARDNUMBER_LENGHT' },
    needed('productCode', 'LABEL_NOMINAL_REQUIRED'),
  ],
  productType: 'UANG_ELEKTRONIK',
  loadProducts: productsOfNumber(Endpoints.PURCHASE_PULSA_LIST_NO_LOGIN),
  asksFrom: 7,
  logoNamesLang: true,
  /** The server is asked, but tells a guest nothing, which mustn't cost him his choice. */
  async loadPrice(provider, productCode) {
    void loadCardPrice(provider, productCode);
    return { refusal: '' };
  },
  openFavourites: 'signIn',
  submitLabel: 'LABEL_GLOBAL_PAY',
};

export const card: Purchase = {
  ...cardProducts,
  loadProducts: productsOfNumber(Endpoints.PURCHASE_PULSA_LIST),
  loadPrice: loadCardPrice,
  cachesMenu: true,
  // The typed number is kept for the favourites page, which puts it into the first new card. The
  // chosen card comes back through tap, of which only the number is taken.
  openFavourites(number, take) {
    emoneyStore.cardNumber = number;
    RouterDirector('FAVORITE_CARD_PREPAID', { tap: ({ msisdn }) => take(msisdn) });
  },
  found({ products }) {
    emoneyStore.listProductData = products;
  },
  /** The summary shows the price, and asks for the PIN itself. */
  buy({ msisdn, productCode, productName, productPrice, provider }) {
    // Copied before the summary opens, because that page reads the store and not the form. The
    // names change on the way: productName becomes nominal, provider becomes typeBank.
    Object.assign(emoneyStore, {
      cardNumber: msisdn,
      nominal: productName,
      productCode,
      productPrice,
      typeBank: provider,
    });
    RouterDirector('PURCHASE_SUMMARY_EMONEY');
  },
};
