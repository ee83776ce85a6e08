import { observable, runInAction } from 'mobx';
import { createPersonalStore } from '../../core/createStore';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { emptyDomicile } from '../../core/stores/emptyAddress';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { bankSection, createContacts, domicileCalls, domicileSection, employment } from '../registration';
import { addressParts, twin } from '../registration/cardAddress';
import { isSameText } from '../registration/sectionRows';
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
      domicileSaves.set(domicileSaves.get() + 1);
    }),
});

const home: readonly string[] = ['livesAtCard', ...addressParts.map(twin)];

/** What he has typed into the first step and not saved. A new home comes as a whole: two places don't mix. */
async function takeFromFirstStep(): Promise<void> {
  const record: Record<string, unknown> = secondStep.record();
  const typed = await cashLoanPersonal.typedBefore(record);
  const isNew = home.some(field => field in typed && !isSameText(typed[field], record[field]));
  const fields = Object.keys(draft).filter(field => (home.includes(field) ? isNew : field in typed));
  secondStep.take(Object.fromEntries(fields.map(field => [field, typed[field] ?? record[field]])));
}

export const domicile: typeof secondStep = {
  ...secondStep,
  async load(heard) {
    const isThere = await secondStep.load(heard);
    if (isThere === true) await takeFromFirstStep();
    return isThere;
  },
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
