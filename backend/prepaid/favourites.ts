import type { Account } from '../accounts';
import { stateOf } from '../world';

export interface Favourite {
  favTransactionNumberId: number;
  msisdn: string;
  note: string;
}

const people = ['Bapak', 'Ibu Sari, warung', 'Konter depan', 'Saya', 'adik', 'Budi', 'Bu Ani', 'Pak RT', 'Dina', 'Eka'];

/** One below the most that may be kept. */
const phones = Array.from({ length: 19 }, (_, index) => ({
  msisdn: `0812000000${String(index + 11)}`,
  note: `${people[index % people.length]}${index < people.length ? '' : ' 2'}`,
}));

const known: Record<string, Omit<Favourite, 'favTransactionNumberId'>[]> = {
  PULSA: phones,
  PLN: [
    { msisdn: '14022761034', note: 'Rumah' },
    { msisdn: '14022761099', note: 'Warung' },
  ],
  UANG_ELEKTRONIK: [
    { msisdn: '6032981044551207', note: 'Kartu tol' },
    { msisdn: '7546000011112222', note: 'Kartu bus' },
  ],
};

/** The saved numbers of each kind. */
export const favouritesOf = stateOf((account: Account) => {
  let lastId = 900;
  const lists = new Map<string, Favourite[]>();
  return {
    list(category: string): Favourite[] {
      const first = account.state === 'buyer' ? (known[category] ?? []) : [];
      const list = lists.get(category) ?? first.map(entry => ({ ...entry, favTransactionNumberId: ++lastId }));
      lists.set(category, list);
      return list;
    },
    add(category: string, msisdn: string, note: string) {
      this.list(category).push({ favTransactionNumberId: ++lastId, msisdn, note });
    },
    remove(category: string, id: unknown): boolean {
      const list = this.list(category);
      const left = list.filter(entry => String(entry.favTransactionNumberId) !== String(id));
      lists.set(category, left);
      return left.length < list.length;
    },
  };
});
