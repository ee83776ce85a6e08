import type { FavoriteEntry } from './favourites/favouriteRequests';
import type { PrepaidHistoryEntry } from './history/entries';

export { NotifPrepaid as notifPrepaid } from './emoney/NotifPrepaid';
export { PurchasePrepaidEmoney } from './emoney/PurchasePrepaidEmoney';
export { PurchaseSummaryEmoney } from './emoney/PurchaseSummaryEmoney';
export { FavoriteCardNumber as favoriteCardNumber, ListFavorite, ListFavoritePLN } from './favourites/screens';
export { PurchasePrepaidHistory } from './history/PurchasePrepaidHistory';
export { PurchasePrepaidHistoryDetail } from './history/PurchasePrepaidHistoryDetail';
export { PurchasePrepaid, PurchasePrepaidNoLogin } from './menus';
export {
  PurchasePrepaidPLN,
  PurchasePrepaidPLNNoLogin,
  PurchasePrepaidPulsa,
  PurchasePrepaidPulsaNoLogin,
} from './screens';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    PurchasePrepaidPLN: ChosenNumber;
    PurchasePrepaidPulsa: ChosenNumber;
    PurchasePrepaidEmoney: {
      /** For a guest, who may only look. */
      dummy?: boolean;
    };
    favoriteCardNumber: {
      /** Takes the chosen entry; the product has then to be chosen anew. */
      tap?: (entry: FavoriteEntry, nominal: null) => void;
      /** "OVO" and "GOPAY" keep phone numbers instead of cards. */
      productType?: string;
      /** false: a number is saved without asking whom it belongs to. */
      isPulsa?: boolean;
    };
    notifPrepaid: {
      /** In place of the usual words. */
      textTop?: string;
      textBottom?: string;
    };
    PurchasePrepaidHistory: { from?: 'notificationSuccess' };
    PurchasePrepaidHistoryDetail: {
      data: PrepaidHistoryEntry;
      /** Gives it as the server knows it now. */
      askAgain?: (purchase: PrepaidHistoryEntry) => Promise<PrepaidHistoryEntry>;
    };
  }
}

type ChosenNumber = {
  /** Taken from the favourites. */
  nomor?: string;
};
