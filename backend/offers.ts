import { DAY, monthsLater } from './dates';

/** What a product lends, and at which price. */
export interface Offer {
  /** The limit that a registration is usually given. */
  limit: number;
  tenors: { tenor: number; unit: Unit }[];
  amounts: number[];
  /** Percent a month. */
  interest: number;
  /** Percent of the loan, kept back when it is paid out. */
  fee: number;
}

/** The cash loan's sliders count in "MONTH"; the other lists show the unit as it comes. */
export type Unit = 'Hari' | 'Bulan' | 'MONTH';

/** Percent of the loan for each day that an instalment is late. */
export const PENALTY = 0.5;

const steps = (first: number, last: number, step: number) =>
  Array.from({ length: (last - first) / step + 1 }, (_, index) => first + index * step);

const tenors = (unit: Unit, ...counts: number[]) => counts.map(tenor => ({ tenor, unit }));

const farm: Offer = {
  limit: 15_000_000,
  tenors: [...tenors('Bulan', 3, 5), ...tenors('Hari', 60)],
  amounts: steps(2_500_000, 15_000_000, 2_500_000),
  interest: 1.5,
  fee: 1,
};

export const offers: Record<string, Offer> = {
  KASVIRO_FORM: {
    limit: 7_500_000,
    tenors: tenors('MONTH', 3, 4, 5, 6, 7, 8, 9, 10, 11, 12),
    amounts: steps(1_000_000, 7_500_000, 500_000),
    interest: 1.5,
    fee: 2,
  },
  PREPAID_RESELLER_FORM: {
    limit: 2_000_000,
    tenors: tenors('Hari', 14, 30, 90),
    amounts: steps(500_000, 2_000_000, 500_000),
    interest: 2,
    fee: 0,
  },
  KELVORA_PAYLATER_FORM: { limit: 5_000_000, tenors: tenors('Bulan', 3), amounts: [], interest: 1, fee: 1 },
  AGRICULTURE_FORM: farm,
  AGRICULTURE_PAYLATER_FORM: farm,
  AGRICULTURE_INTEREST_PAYLATER_FORM: farm,
  OMBREVIX_FORM: { limit: 50_000_000, tenors: tenors('Bulan', 3, 6, 12), amounts: [], interest: 1, fee: 0 },
};

const promos: Record<string, { feeOff: number }> = { HEMAT50: { feeOff: 0.5 }, TANPABIAYA: { feeOff: 1 } };

/** As people here write it: "0,5". */
export const inWriting = (percent: number): string => percent.toLocaleString('id-ID');

export const isPromo = (code: string): boolean => code === '' || Object.hasOwn(promos, code);

/** A loan in days is repaid at once, one in months month by month. */
export function costsOf({ interest, fee }: Offer, amount: number, tenor: number, unit: Unit, promo = '') {
  const months = unit === 'Hari' ? tenor / 30 : tenor;
  const count = unit === 'Hari' ? 1 : tenor;
  const adminFee = Math.round((amount * fee * (1 - (promos[promo]?.feeOff ?? 0))) / 100);
  return {
    /** Percent for the whole tenor. */
    totalInterest: interest * months,
    adminFee,
    received: amount - adminFee,
    instalment: Math.ceil((amount * (1 + (interest * months) / 100)) / count),
    dueDates: (from: number) =>
      Array.from({ length: count }, (_, index) =>
        unit === 'Hari' ? from + tenor * DAY : monthsLater(from, index + 1),
      ),
  };
}
