import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';

/** The papers of a paylater loan. */
export const dataCreditCardStore = createPersonalStore(() => ({
  /** The photo of the invoice that the next loan is for. */
  idFotoInvoice: '' as ServerId,
}));
