import { createPersonalStore } from '../createStore';

/** What screens outside a section's own pages must know of its locks. */
export const editableFlagStore = createPersonalStore(() => ({
  /** The borrower may take another photo of the ID card. */
  idFotoKtp: true,
}));
