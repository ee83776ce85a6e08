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
