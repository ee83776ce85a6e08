import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';

/** The papers of the paylater product. */
export const dataCreditCardStore = createPersonalStore(() => ({
  /** The photos of a credit card and of its last bill. */
  idFotoCreditCard: '' as ServerId,
  idFotoTagihan: '' as ServerId,
  /** The photo of the invoice that the next loan is for. */
  idFotoInvoice: '' as ServerId,
  /** That of a loan that was filed, or may have been: it stays with that loan. */
  spentInvoice: '' as ServerId,
}));
