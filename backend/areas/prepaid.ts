/*
 * Sells prepaid goods out of an account's wallet and keeps the purchase history and the
 * favourites. Browsing changes nothing, and much of it works without signing in. A purchase goes
 * through `readOrder`, then the PIN, then for electricity the matching inquiry, and only after
 * that takes the money, records the purchase and reports an effect. So electricity needs an
 * inquiry first, and a card needs a PIN proven after its latest limit check. Orders, purchases and
 * the PIN proof are kept per account.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asNumber, asText } from '../../src/network/readAnswer';
import type { Account } from '../accounts';
import { type Area, type Call, type Handler, signedIn } from '../area';
import { pinProofOf, refusePin } from '../credentials';
import { DAY, startOfDay } from '../dates';
import { drawLogo } from '../drawings';
import { favouritesOf } from '../prepaid/favourites';
import { type Category, goodOf, providerNamed, providerOf } from '../prepaid/goods';
import { describePurchase, ordersOf, purchasesOf } from '../prepaid/purchases';
import { plainReply, type Reply, refusal, reply } from '../reply';
import { savingsOf } from './home';

const UNKNOWN_GOOD = 'Produk tidak dikenal.';
const MOST_ON_CARD = 2_000_000;
const MOST_FAVOURITES = 20;
const ON_PAGE = 10;

/**
 * Stock is told by the product's name alone. A good that is sold out still appears in the lists,
 * but `price` and `readOrder` refuse it.
 */
const inStock = ({ productName }: { productName: string }) => !productName.includes('Out of stock');

const menu = (): Reply => reply({ data: { listMenu: ['UANG_ELEKTRONIK'] } });

/**
 * The default covers a provider without goods in the category, which gives an empty list. Prices
 * are left out; the phone asks for them one by one.
 */
const listOf = (goods: { productCode: string; productName: string }[] = []) =>
  goods.map(({ productCode, productName }) => ({ productCode, productName }));

const electricity: Handler = () => reply({ data: listOf(providerNamed('PLN')?.goods.PLN) });

/**
 * The phone sends no provider: it follows from the number together with the category, and goes
 * back in the answer.
 */
const ofNumber: Handler = ({ data }) => {
  const category = asText(data.productType) as Category;
  const provider = providerOf(asText(data.phoneNumber), category);
  if (!provider) return refusal('Nomor tidak dikenal.', 'EMPTY');
  return reply({ provider: provider.name, data: { productProviders: listOf(provider.goods[category]) } });
};

/**
 * An unknown provider, an unknown code and a good out of stock all end in the same refusal.
 */
const price: Handler = ({ data }) => {
  const good = goodOf(providerNamed(data.provider), data.productCode);
  return good && inStock(good)
    ? reply({ data: { productPrice: good.productPrice, description: good.description } })
    : refusal(UNKNOWN_GOOD);
};

/**
 * The paired endpoints share one handler, so visitors and signed-in borrowers see the same goods
 * and prices.
 */
const goods: Area = {
  [E.ACTIVE_MENU_UE]: signedIn(menu),
  [E.PREPAID_PURCHASE_SIMULATION]: menu,
  [E.PURCHASE_LIST_PLN]: signedIn(electricity),
  [E.PURCHASE_LIST_PLN_NO_LOGIN]: electricity,
  [E.PURCHASE_PULSA_ACTIVEPRODUCT]: () => reply({ data: { productTypes: ['DATA', 'PULSA'] } }),
  [E.PURCHASE_PULSA_ACTIVEPRODUCT_NO_LOGIN]: () => reply({ data: { productTypes: ['DATA', 'PULSA'] } }),
  [E.PURCHASE_PULSA_LIST]: signedIn(ofNumber),
  [E.PURCHASE_PULSA_LIST_NO_LOGIN]: ofNumber,
  [E.PURCHASE_PULSA_PRICE]: signedIn(price),
  [E.PURCHASE_PULSA_PRICE_NO_LOGIN]: price,
  // The image travels inside the answer as base64 text.
  [E.PURCHASE_PULSA_IMAGE]: ({ request }) => {
    const provider = providerNamed(request.provider);
    if (!provider) return refusal('Penyedia tidak dikenal.');
    return plainReply({ providerImage: drawLogo(provider.name, provider.icon.colour).toString('base64') });
  },
};

type SignedIn = Call & { account: Account };

/** What was ordered, at the price that was shown, or why it can't be had. */
function readOrder({ account, data }: SignedIn) {
  const provider = providerNamed(data.provider);
  const good = goodOf(provider, data.productCode);
  const msisdn = asText(data.msisdn);
  if (!provider || !good || !inStock(good)) return refusal(UNKNOWN_GOOD);
  // A meter number isn't matched to a provider, so for electricity digits are enough here. Other
  // numbers must lead back to the very provider that was sent.
  if (!/^\d+$/.test(msisdn) || (good.category !== 'PLN' && providerOf(msisdn, good.category) !== provider))
    return refusal('Nomor tidak cocok dengan produk.');
  // The phone sends the price it showed. If the good costs something else by now, the purchase
  // stops with its own status instead of charging a price the buyer hasn't seen.
  if (asNumber(data.productPrice) !== good.productPrice) return refusal('Harga produk sudah berubah.', 'PRICE_CHANGED');
  if (savingsOf(account).wallet <= good.productPrice) return refusal('Saldo Anda tidak mencukupi.', 'NO_BALANCE');
  return { provider, good, msisdn };
}

/** A card's buyer proves his PIN just before; the others send it along. */
function refuseBuyer({ account, data }: SignedIn, category: Category): Reply | undefined {
  // Undefined means that the buyer may go on, here as well as at the end.
  if (category !== 'UANG_ELEKTRONIK') return refusePin(account, asText(data.pin));
  const proof = pinProofOf(account);
  if (!proof.isGiven) return refusal('Masukkan PIN Anda terlebih dahulu.');
  // The proof is used up, so each PIN pays for one top-up. `readOrder` has already passed by then,
  // so an order refused there leaves the proof standing.
  proof.isGiven = false;
  return undefined;
}

/** The wallet falls here and nowhere else. */
const buy = signedIn((call): Reply => {
  const { account, data, world } = call;
  const order = readOrder(call);
  // `readOrder` gives either a refusal or an order, and only the refusal has `fields`.
  if ('fields' in order) return order;
  const { provider, good, msisdn } = order;
  const refused = refuseBuyer(call, good.category);
  if (refused) return refused;
  if (good.category === 'PLN') {
    const orders = ordersOf(account);
    // An unknown id gives place -1, and `orders[-1]` is undefined. Its `msisdn` then can't equal
    // the text that was sent, so the test below refuses it too.
    const place = orders.findIndex(({ id }) => id === data.orderTrxId);
    const asked = orders[place];
    // The inquiry must have been for the same meter and the same good; an id alone doesn't allow
    // buying something else.
    if (asked?.msisdn !== msisdn || asked.productCode !== good.productCode)
      return refusal('Pesanan tidak berlaku lagi.');
    // Removing the order is what stops the same inquiry from paying twice. There is no await from
    // the checks to the end, so another request can't slip in between.
    orders.splice(place, 1);
  }
  savingsOf(account).wallet -= good.productPrice;
  // New purchases go to the front because the history cuts its pages without sorting. The good's
  // fields are copied in, so the row carries the price that was paid.
  purchasesOf(account).unshift({ ...good, provider, msisdn, boughtAt: Date.now(), status: 'BERHASIL' });
  const { productCode, productPrice } = good;
  world.effects.push({ kind: 'purchased', telephone: account.telephone, msisdn, productCode, productPrice });
  return reply({ responseStatus: 'BERHASIL' });
});

const buying: Area = {
  [E.PURCHASE_INQUIRY_PLN]: signedIn(({ account, data }) => {
    const [msisdn, productCode] = [asText(data.msisdn), asText(data.productCode)];
    // Only the form of the number is tested: 14022761034 has eleven digits and passes.
    if (!/^\d{11,12}$/.test(msisdn)) return refusal('Nomor meter tidak terdaftar.');
    if (!goodOf(providerNamed('PLN'), productCode)) return refusal(UNKNOWN_GOOD);
    const orders = ordersOf(account);
    // The count of open orders keeps two inquiries in the same millisecond apart: with none open,
    // the first ends in 0 and the second in 1.
    const id = `ORD${Date.now()}${orders.length}`;
    // An inquiry costs nothing. It only leaves the order that `buy` will look for and remove.
    orders.push({ id, msisdn, productCode });
    return reply({ data: { orderTrxId: id } });
  }),
  [E.CHECK_LIMIT_EMONEY]: signedIn(({ account, request }) => {
    // The PIN that opened the app is not the one for this card.
    pinProofOf(account).isGiven = false;
    // The sum starts at the price of the new top-up and adds what was bought for this card within
    // the last day. With 1,950,000 bought already, a top-up of 101,500 makes 2,051,500 and is over
    // the limit.
    const onCard = purchasesOf(account)
      .filter(({ msisdn, boughtAt }) => msisdn === request.msisdn && boughtAt > Date.now() - DAY)
      .reduce((sum, { productPrice }) => sum + productPrice, asNumber(request.productPrice) ?? 0);
    // Going over the limit is still an ordinary reply; the phone must read `limitStatus`, which
    // holds either the success word or the text to show.
    return reply({ data: { limitStatus: onCard <= MOST_ON_CARD ? 'BERHASIL' : 'Saldo kartu melebihi Rp 2 juta.' } });
  }),
  [E.PURCHASE_PULSA_SEND3]: buy,
};

const history: Area = {
  [E.PURCHASE_PULSA_HISTORY]: signedIn(({ account, request }) => {
    const [from, to] = [asNumber(request.fromDate) ?? 0, asNumber(request.toDate) ?? 0];
    // Both dates count as whole days: the range runs from the start of the first to just before
    // the day after the last. The same moment twice therefore covers one full day.
    const found = purchasesOf(account).filter(
      ({ boughtAt }) => boughtAt >= startOfDay(from) && boughtAt < startOfDay(to) + DAY,
    );
    // Pages count from 1, so page 2 starts at row 10. With 21 purchases the last page is 3, and
    // asking for page 4 gives an empty list, not a refusal.
    const first = ((asNumber(request.pageNumber) ?? 1) - 1) * ON_PAGE;
    if (!found.length) return refusal('Belum ada transaksi.', 'EMPTY');
    return plainReply({
      transactionHistories: found.slice(first, first + ON_PAGE).map(describePurchase),
      lastPage: Math.ceil(found.length / ON_PAGE),
    });
  }),
  [E.PURCHASE_PULSA_HISTORY_FILTER]: signedIn(() =>
    plainReply({
      ListFilterPrepaidTransaction: [
        { name: 'Semua', value: '' },
        { name: 'Pulsa', value: 'PULSA' },
        { name: 'PLN', value: 'PLN' },
        { name: 'Uang Elektronik', value: 'UANG_ELEKTRONIK' },
      ],
    }),
  ),
  /** The last ones for cards. Their rows show no status, so only those that arrived. */
  [E.PURCHASE_HISTORY]: signedIn(({ account }) => {
    // There are no pages here: all matching rows go out at once, and `totalData` is their number.
    const found = purchasesOf(account).filter(
      ({ category, status }) => category === 'UANG_ELEKTRONIK' && status === 'BERHASIL',
    );
    if (!found.length) return refusal('Belum ada transaksi.', 'EMPTY');
    return reply({ data: { transactionHistories: found.map(describePurchase), totalData: found.length } });
  }),
};

/**
 * The outcome lies in `data.status`, so a failure told this way is an ordinary reply with a text
 * to show, unlike a `refusal`.
 */
const told = (popUpMessage: string, status = 'SUCCESS') => reply({ data: { status, popUpMessage } });

const favourites: Area = {
  [E.LIST_FAVORTIE_PREPAID]: signedIn(({ account, data }) => {
    // An empty list goes out as null, not as an empty array.
    const list = favouritesOf(account).list(asText(data.category));
    return reply({ data: { listFavorite: list.length ? list : null } });
  }),
  [E.ADD_FAVORITE_PREPAID]: signedIn(({ account, data }) => {
    const [category, msisdn, note] = [asText(data.category), asText(data.msisdn), asText(data.note)];
    const list = favouritesOf(account).list(category);
    if (!msisdn || !note) return refusal('Isi nomor dan deskripsi.');
    // The limit holds for each category separately. It is tested before the duplicate, so a number
    // already in a full list is answered with the list being full.
    if (list.length >= MOST_FAVOURITES) return told('Daftar favorit Anda penuh.', 'FAILED');
    if (list.some(entry => entry.msisdn === msisdn)) return told('Nomor ini sudah ada di favorit Anda.', 'FAILED');
    favouritesOf(account).add(category, msisdn, note);
    return told('Favorit berhasil disimpan.');
  }),
  [E.DLT_FAVORITE_PREPAID]: signedIn(({ account, data }) =>
    favouritesOf(account).remove(asText(data.category), data.id)
      ? told('Favorit berhasil dihapus.')
      : told('Favorit tidak ditemukan.', 'FAILED'),
  ),
};

/**
 * Should two parts ever name the same endpoint, the later one here would win without notice.
 */
export const prepaid: Area = { ...goods, ...buying, ...history, ...favourites };
