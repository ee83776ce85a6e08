import { createPersonalStore } from '../../core/createStore';
import { emptyAddress, emptyDomicile } from '../../core/stores/emptyAddress';
import { cashLoanDomicile, cashLoanPersonal, domicileSection } from '../../features/registration';
import type { DomicileDraft } from '../../features/registration/fields';

/** Apart from the first step, which has the same fields and may hold what isn't saved yet. */
const draft = createPersonalStore(() => ({ ...emptyAddress(), ...emptyDomicile() }));

/** The domicile, with the ID card's address that it may take over. */
export const domicile = domicileSection({
  ...cashLoanDomicile,
  draft,
  // The first step would otherwise send what it knew before.
  onSaved: () =>
    cashLoanPersonal.take(
      Object.fromEntries(Object.keys(emptyDomicile()).map(field => [field, draft[field as keyof DomicileDraft]])),
    ),
});
