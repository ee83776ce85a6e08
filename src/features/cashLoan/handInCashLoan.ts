/*
 * Lists the sections of the cash loan's registration in the order of its steps, each with its
 * title and the way to its screen, and gives them to the shared handIn together with what sends
 * the application.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { handIn } from '../registration';
import { cashLoanPersonal } from './personal';
import { bank, contacts, domicile, job } from './sections';

/**
 * The titles are looked up once, when this module is loaded.
 */
const places = [
  {
    section: cashLoanPersonal,
    title: t('UPL_DATA_DATA_PERSONAL_2'),
    // Of these screens the first alone is opened with a parameter.
    open: () => RouterDirector('UPL_DATA_PERSONAL', { begins: true }),
  },
  {
    section: domicile,
    title: t('UPL_DATA_DATA_PERSONAL_INFORMATION_2'),
    open: () => RouterDirector('UPL_DATA_PERSONAL_INFORMATION'),
  },
  { section: job, title: t('UPL_DATA_DATA_JOB_2'), open: () => RouterDirector('UPL_DATA_JOB') },
  { section: bank, title: t('UPL_DATA_DATA_BANK_2'), open: () => RouterDirector('UPL_DATA_BANK') },
  { section: contacts, title: t('UPL_DATA_DATA_CONTACTS_2'), open: () => RouterDirector('UPL_DATA_CONTACTS') },
];

/** The same for the steps of the cash loan, from wherever they are handed in. */
export const handInCashLoan = (send: () => unknown) => handIn(places, send);
