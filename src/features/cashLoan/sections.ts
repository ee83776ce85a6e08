import { observable, runInAction } from 'mobx';
import { createPersonalStore } from '../../core/createStore';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { emptyDomicile } from '../../core/stores/emptyAddress';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { bankSection, createContacts, domicileCalls, domicileSection, employment } from '../registration';
import { cashLoanPersonal } from './personal';

// The sections beside the personal data.

/** Apart from the first step, which has the same fields and may hold what isn't saved yet. */
const draft = createPersonalStore(emptyDomicile);
/** How often it was saved; the first step may lie below meanwhile. */
export const domicileSaves = observable.box(0);

const secondStep = domicileSection({
  ...domicileCalls,
  draft,
  // The first step would otherwise send what it knew before.
  onSaved: () =>
    runInAction(() => {
      cashLoanPersonal.learn({ ...draft });
      // That he lives elsewhere stands in no record. His home would follow the corrected card.
      if (draft.livesAtCard === false) cashLoanPersonal.edited.set('livesAtCard', false);
      domicileSaves.set(domicileSaves.get() + 1);
    }),
});

/** The fields that show what he has typed into the first step and not saved. */
let shared: string[] = [];
const sharedOf = (values: object) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => shared.includes(name)));

/** Opens with that. It stays the first step's, where he may take it back; what he types here counts here. */
export const domicile: typeof secondStep = {
  ...secondStep,
  async load(heard) {
    const isThere = await secondStep.load(heard);
    if (isThere !== true) return isThere;
    const typed = await cashLoanPersonal.typedBefore(secondStep.record());
    shared = Object.keys(draft).filter(field => field in typed && !secondStep.edited.has(field));
    runInAction(() => Object.assign(draft, sharedOf(typed)));
    return true;
  },
  isUnsaved: instead => secondStep.isUnsaved({ ...sharedOf(draft), ...instead }),
};

// Marketing hears of what was there to load.
const heard = (event: Parameters<typeof netcoreTrackStatus>[0]) => () => netcoreTrackStatus(event, 'SUCCESS');

export const job = { ...employment, load: () => employment.load(heard('on employee data')) };

const account = bankSection({
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber', 'bankNameVal'],
  tracks: status => appsFlyerTrackStatus('ksv_reg_bank', status),
});

export const bank = {
  ...account,
  // A bank without an account isn't settled.
  isLocked: (field: string) => account.isLocked('accountNumber') && account.isLocked(field),
  load: () => account.load(heard('on bank data')),
};

export const relatives = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 3,
  most: 4,
  oneFriend: true,
  products: ['KASVIRO_FORM'],
  tracks: status => appsFlyerTrackStatus('ksv_reg_family_contact', status),
});

export const contacts = { ...relatives, fill: () => relatives.fill(heard('on contacts data')) };
