import { PurchasePage } from './PurchasePage';
import { electricity, electricityPrices, phone, phonePrices } from './purchaseKinds';

interface Props {
  /** A favourite that was just chosen. */
  nomor?: string;
  openings?: number;
}

export const PurchasePrepaidPLN = (chosen: Props) => <PurchasePage purchase={electricity} {...chosen} />;
export const PurchasePrepaidPulsa = (chosen: Props) => <PurchasePage purchase={phone} {...chosen} />;

/** Guests look at what there is and what it costs. */
export const PurchasePrepaidPLNNoLogin = () => <PurchasePage purchase={electricityPrices} />;
export const PurchasePrepaidPulsaNoLogin = () => <PurchasePage purchase={phonePrices} />;
