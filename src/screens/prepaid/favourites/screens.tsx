/*
 * Sets up the favourites screens: each gives `FavouritesPage` a description of its list and says
 * what a chosen entry does. Phone numbers and meters lead on to their purchase pages with the
 * number. Cards and wallets share one screen, which hands the entry back through `tap` and closes
 * itself.
 */
import { type Check, hasLength, needed } from '../../../components/form';
import { PagePop, RouterDirector } from '../../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';
import { isDigitValidator } from '../../../core/validators';
import { postAPIEncrypt } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { emoneyStore } from '../emoney/emoneyStore';
import { type Favourites, FavouritesPage, type NewFavourite } from './FavouritesPage';

type Rule = Check<NewFavourite>;

/**
 * Shared by the phone list and the wallets.
 */
const beginsWith08: Rule = {
  field: 'msisdn',
  passes: number => number.startsWith('08'),
  message: 'start_phone_number',
};

const phones: Favourites = {
  title: 'LABEL_GLOBAL_FAVORITE',
  category: 'PULSA',
  number: { label: 'LABEL_GLOBAL_NUMBER', placeholder: 'EX: 081XXXXXXXX', length: 13, type: 'phone-pad' },
  checks: [
    needed('msisdn', 'empty_phone_number'),
    beginsWith08,
    { field: 'msisdn', passes: hasLength(10, 13), message: 'min_digit_phone_number' },
    needed('note', 'favourites_description_empty'),
  ],
  search: 'favourites_search',
  add: 'favourites_add_title',
  keep: 'LABEL_GLOBAL_CANCEL',
};

/**
 * Asks only that both fields are filled; unlike the phone list it has no rule for how the number
 * begins or how long it is.
 */
const meters: Favourites = {
  title: 'LABEL_GLOBAL_FAVORITE',
  category: 'PLN',
  number: { label: 'PLN_ID_NUMBER', placeholder: 'EX: 1234567890', length: 13 },
  checks: [needed('msisdn', 'PLN_EMPTY_FAV'), needed('note', 'DESC_EMPTY_FAV')],
  search: 'favourites_search',
  add: 'favourites_add_title',
  keep: 'LABEL_GLOBAL_CANCEL',
};

/**
 * `wallet` spreads this list and then puts its own values over it. What is changed here in `add`,
 * `keep`, `hasBadges` or `findsNumbers` therefore reaches OVO and GOPAY too.
 */
const cards: Favourites = {
  title: 'HEADER_EMONEY',
  category: 'UANG_ELEKTRONIK',
  number: { label: 'LABEL_GLOBAL_NUMBER', placeholder: 'ex: 6032 XXXX XXXX XXXX', length: Infinity },
  checks: [
    needed('msisdn', 'LABEL_CARDNUMBER_REQUIRED'),
    { field: 'msisdn', passes: hasLength(16), message: 'LABEL_CARDNUMBER_LENGHT' },
    needed('note', 'LABEL_DESCRIPTION_REQUIRED'),
  ],
  label: 'card_number',
  search: 'LABEL_GLOBAL_NUMBER_SEARCH',
  add: 'LABEL_GLOBAL_ADD_NEW',
  keep: 'VERIFICATION_VALID_PIN_DECLINE',
  hasBadges: true,
  findsNumbers: true,
};

/** E-wallets go by phone numbers. */
const wallet = (category: string, title: string): Favourites => ({
  ...cards,
  title: { text: title },
  category,
  number: { label: 'LABEL_GLOBAL_NUMBER', placeholder: 'ex: 0857XXXXXXXX', type: 'phone-pad' },
  checks: [
    needed('msisdn', 'empty_phone_number_vp'),
    beginsWith08,
    {
      field: 'msisdn',
      // The lower limit is here and the upper one in the next check, because their messages
      // differ: "085712345" with 9 digits fails this one, 15 digits fail the next, and 10 to 14
      // pass both.
      passes: number => isDigitValidator(number) && number.length >= 10,
      message: 'min_digit_phone_number',
    },
    { field: 'msisdn', passes: number => number.length <= 14, message: 'invalid_phone_number' },
    needed('note', 'LABEL_DESCRIPTION_REQUIRED'),
  ],
  label: 'VIRTUALPAY_PHONE',
  search: 'LABEL_GLOBAL_CONTACT_SEARCH',
});

/**
 * The keys are the categories themselves, since `FavoriteCardNumber` looks a list up by its
 * product type.
 */
const cardLists: Record<string, Favourites> = {
  [cards.category]: cards,
  OVO: wallet('OVO', 'OVO'),
  GOPAY: wallet('GOPAY', 'GoPay'),
};

export const ListFavorite = () => (
  <FavouritesPage
    favourites={phones}
    choose={({ msisdn }) => RouterDirector('PURCHASE_PREPAID_PULSA', { nomor: msisdn })}
  />
);

export const ListFavoritePLN = () => (
  <FavouritesPage
    favourites={meters}
    choose={({ msisdn }) => RouterDirector('PURCHASE_PREPAID_PLN', { nomor: msisdn })}
  />
);

export function FavoriteCardNumber({
  tap,
  productType = cards.category,
  isPulsa = true,
}: ScreenParams['favoriteCardNumber']) {
  // A product type without a list of its own gets the cards' wording and checks, but keeps its own
  // category, so that loading and saving go to its own entries.
  const list = cardLists[productType] ?? { ...cards, category: productType };
  // Handed over only with `isPulsa`; otherwise `AddFavourite` finds no `verify` and saves without
  // asking.
  const verify = (phoneNumber: string) =>
    postAPIEncrypt(Endpoints.PURCHASE_PULSA_LIST, { data: { phoneNumber, productType } });
  // The card number already typed in the top-up form becomes the first new favourite's number. The
  // page takes it only as a starting value, so later changes in the store don't reach it.
  return (
    <FavouritesPage
      favourites={isPulsa ? { ...list, verify } : list}
      firstNumber={emoneyStore.cardNumber}
      choose={entry => {
        // The entry is handed over before the page is popped, while this screen is still open.
        // Without a `tap` the page just closes.
        tap?.(entry, null);
        PagePop();
      }}
    />
  );
}
