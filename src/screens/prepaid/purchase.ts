import type { Check, Wording } from '../../components/form';
import type { Refusal } from '../../core/Refusal';
import type { TextKey } from '../../i18n/texts';
import type { OfferCode, Offers, Price, Priced } from './offers';

/** What the form holds. */
export interface Draft {
  number: string;
  productType: string;
  /** "" while none is chosen. */
  productCode: OfferCode;
}

/** What was on screen when the button was pressed; nothing else is ever bought. */
export interface Order {
  msisdn: string;
  productCode: OfferCode;
  productName: string;
  productPrice: Price;
  provider: string;
}

/** What differs from one kind of purchase to another. */
export interface Purchase {
  title: TextKey;
  /** A long one takes the whole width, with the favourites above it. */
  number: { label: TextKey; placeholder: Wording; length?: number; isLong?: true; type?: 'phone-pad' };
  checks: Check<Draft>[];
  /** "DATA" until the borrower chooses, where there is a choice. */
  productType: string;
  loadTypes?: () => Promise<string[] | Refusal | undefined>;
  loadProducts: (number: string, productType: string) => Promise<Offers | Refusal | undefined>;
  /** Gets what is on offer for the number on screen. */
  found?: (offers: Offers) => void;
  /** The products depend on the number, and are asked for from so many digits on. */
  asksFrom?: number;
  /** The provider's logo is asked for with the language. */
  logoNamesLang?: true;
  loadPrice: (provider: string, productCode: OfferCode) => Promise<Priced | undefined>;
  /** The balance and the price stand on the page; a card's are told before the PIN. */
  showsMoney?: true;
  submitLabel: TextKey;
  /** The terms stand on the page; elsewhere they are asked for later. */
  showsTerms?: true;
  /** "signIn": guests see them too, and are asked to sign in. */
  openFavourites?: 'signIn' | ((number: string, take: (number: string) => void) => void);
  /** Only for whoever is signed in: the others may look, and are asked to sign in. */
  buy?: (order: Order) => void | Promise<void>;
  /** An answer of the menu gate since the app came to the foreground will do. */
  cachesMenu?: boolean;
}
