export type Category = 'PLN' | 'DATA' | 'PULSA' | 'UANG_ELEKTRONIK';

export interface Good {
  productCode: string;
  productName: string;
  productPrice: number;
  description: string;
}

export interface Provider {
  name: string;
  icon: { id: number; colour: string; sign: string };
  /** How the numbers begin that it serves; electricity goes to any meter. */
  prefixes: string[];
  goods: Partial<Record<Category, Good[]>>;
}

const good = (productCode: string, productName: string, productPrice: number, description = ''): Good => ({
  productCode,
  productName,
  productPrice,
  description,
});

const digits = (amount: number) => amount.toLocaleString('id-ID');

const amounts = (code: string, word: string, fee: number, description: string, ...values: number[]) =>
  values.map(value => good(`${code}${value / 1000}`, `${word} ${digits(value)}`, value + fee, description));

const operator = (code: string, name: string, id: number, colour: string, prefixes: string[]): Provider => ({
  name,
  icon: { id, colour, sign: name[0] ?? '' },
  prefixes,
  goods: {
    DATA: [
      good(`${code}D3`, 'Data 3 GB', 26_000, 'Berlaku 7 hari'),
      good(`${code}D10`, 'Data 10 GB', 71_500, 'Berlaku 30 hari'),
      good(`${code}D50`, 'Data 50 GB (Out of stock)', 201_000, 'Berlaku 30 hari'),
    ],
    PULSA: amounts(`${code}P`, 'Pulsa', 1000, 'Masa aktif bertambah 45 hari', 10_000, 25_000, 50_000, 100_000),
  },
});

const cards = (code: string, name: string, id: number, colour: string, prefix: string): Provider => ({
  name,
  icon: { id, colour, sign: name[0] ?? '' },
  prefixes: [prefix],
  goods: { UANG_ELEKTRONIK: amounts(code, 'Top-up', 1500, '', 20_000, 50_000, 100_000, 500_000, 1_000_000) },
});

/** Who sells prepaid goods. */
export const providers: Provider[] = [
  {
    name: 'PLN',
    icon: { id: 201, colour: '#0B6FA4', sign: 'L' },
    prefixes: [],
    goods: {
      PLN: [
        ...amounts('PLN', 'Token', 1500, '', 20_000, 50_000, 100_000, 200_000),
        good('PLN500', 'Token 500.000 (Out of stock)', 501_500),
      ],
    },
  },
  operator('SEL', 'SELARA', 202, '#6B2F9C', ['0811', '0812', '0813', '0821', '0822']),
  operator('KIR', 'KIRANA', 203, '#C2410C', ['0815', '0816', '0857', '0858', '0896']),
  cards('EMO', 'E-MONEY', 204, '#4c6ca3', '6032'),
  cards('TAP', 'TAPCASH', 205, '#c2552e', '7546'),
];

export const providerNamed = (name: unknown): Provider | undefined =>
  providers.find(provider => provider.name === name);

/** Who serves a number with goods of this kind. */
export const providerOf = (number: string, category: Category): Provider | undefined =>
  providers.find(({ prefixes, goods }) => goods[category] && prefixes.some(prefix => number.startsWith(prefix)));

export function goodOf(provider: Provider | undefined, productCode: unknown) {
  for (const [category, goods] of Object.entries(provider?.goods ?? {})) {
    const found = goods.find(good => good.productCode === productCode);
    if (found) return { ...found, category: category as Category };
  }
  return undefined;
}
