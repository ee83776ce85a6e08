import type { Account } from '../accounts';
import { DAY } from '../dates';
import { stateOf } from '../world';
import { type Category, type Good, type Provider, providers } from './goods';

export interface Purchase extends Good {
  category: Category;
  provider: Provider;
  msisdn: string;
  boughtAt: number;
  status: 'BERHASIL' | 'TERTUNDA' | 'GAGAL';
}

/** Each kind of number, the provider's own beginning first. */
const numbers: Record<Category, string> = {
  PLN: '14022761034',
  DATA: '00000042',
  PULSA: '00000027',
  UANG_ELEKTRONIK: '981044551207',
};

/** Enough for four pages, some of them today. */
const earlier = ({ state }: Account): Purchase[] => {
  if (state !== 'buyer') return [];
  return Array.from({ length: 36 }, (_, index) => {
    const provider = providers[index % providers.length] as Provider;
    const [[category, goods]] = Object.entries(provider.goods) as [[Category, Good[]]];
    const good = goods[index % 2] as Good;
    const daysAgo = Math.max(0, index - 3);
    return {
      ...good,
      category,
      provider,
      msisdn: `${provider.prefixes[0] ?? ''}${numbers[category]}`,
      boughtAt: Date.now() - daysAgo * DAY - index * 1000,
      status: index % 7 === 1 ? 'TERTUNDA' : index % 7 === 3 ? 'GAGAL' : 'BERHASIL',
    };
  });
};

/** The newest first. */
export const purchasesOf = stateOf(earlier);

/** Twenty digits, always the same for the same purchase. */
const tokenOf = ({ msisdn, boughtAt }: Purchase) =>
  String((BigInt(boughtAt) * 7_654_321n + BigInt(`0${msisdn}`)) % 10n ** 20n).padStart(20, '4');

export const describePurchase = (purchase: Purchase) => ({
  provider: purchase.provider.name,
  msisdn: purchase.msisdn,
  productType: purchase.category === 'DATA' ? 'PULSA' : purchase.category,
  productName: purchase.productName,
  productPrice: purchase.productPrice,
  transactionDate: new Date(purchase.boughtAt).toISOString(),
  transactionCode: `KLV${purchase.boughtAt}`,
  status: purchase.status,
  sn: purchase.category === 'PLN' && purchase.status === 'BERHASIL' ? tokenOf(purchase) : '',
  iconId: purchase.provider.icon.id,
});

interface Order {
  id: string;
  msisdn: string;
  productCode: string;
}

/** Inquiries that wait for their purchase; each buys once. */
export const ordersOf = stateOf((_account: Account): Order[] => []);
