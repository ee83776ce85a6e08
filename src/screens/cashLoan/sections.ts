import { createPersonalStore } from '../../core/createStore';
import { emptyAddress, emptyDomicile } from '../../core/stores/emptyAddress';
import {
  cashLoanBank,
  cashLoanContacts,
  cashLoanPersonal,
  domicileCalls,
  domicileSection,
  employment,
} from '../../features/registration';
import type { DomicileDraft } from '../../features/registration/fields';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';

/** Apart from the first step, which has the same fields and may hold what isn't saved yet. */
const draft = createPersonalStore(() => ({ ...emptyAddress(), ...emptyDomicile() }));

/** The domicile, with the ID card's address that it may take over. */
export const domicile = domicileSection({
  ...domicileCalls,
  draft,
  // The first step would otherwise send what it knew before.
  onSaved: () =>
    cashLoanPersonal.take(
      Object.fromEntries(Object.keys(emptyDomicile()).map(field => [field, draft[field as keyof DomicileDraft]])),
    ),
});

// The checklists open these, too; marketing hears of them from the steps alone.
const heard = (event: Parameters<typeof netcoreTrackStatus>[0]) => () => netcoreTrackStatus(event, 'SUCCESS');
export const job = { ...employment, load: () => employment.load(heard('on employee data')) };
export const bank = { ...cashLoanBank, load: () => cashLoanBank.load(heard('on bank data')) };
export const contacts = { ...cashLoanContacts, fill: () => cashLoanContacts.fill(heard('on contacts data')) };
