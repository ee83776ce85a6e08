/*
 * Puts the shared registration pages to work for the cash loan: the checklist itself, the bank
 * account and the family contacts. Each page gets its section from `./sections`, and the bank and
 * contacts pages name the checklist as their next page. Handing in goes through useCashLoanFiling.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { cashLoanPersonal } from '../../features/cashLoan/personal';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import { AddContactPage, BankPage, ChecklistPage, ContactsPage, sharedSteps } from '../../features/registration';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { bank, contacts } from './sections';
import { useCashLoanFiling } from './useCashLoanFiling';

const CHECKLIST = 'REGISTRATION_BORROWER_NAVIGATOR';

/** The sections as a list. The steps, which are opened from the home, lead through the same ones in turn. */
export function Checklist() {
  // Both come from one call of the hook: `unknownOutcome` has to be drawn next to the list, or
  // what it shows about the filing would never appear.
  const { handIn, unknownOutcome } = useCashLoanFiling();
  return (
    <>
      <ChecklistPage
        list={[postAPIEncryptV2, Endpoints.BORROWER_LIST_VALIDATION_UPL]}
        open={{
          ...sharedSteps,
          // The entries after the spread win over shared steps of the same name, so they must stay
          // below it.
          PERSONAL_DATA_TITLE: () => beginPersonalData(cashLoanPersonal, 'KASVIRO_FORM'),
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('BORROWER_DATA_UPL_BANK'),
        }}
        submit={handIn}
      />
      {unknownOutcome}
    </>
  );
}

export const DataBankUPL = () => <BankPage section={bank} picks next={CHECKLIST} />;

export const DataFamily = () => (
  <ContactsPage contacts={contacts} add="BORROWER_DATA_KERABAT_ADD_LIST" next={CHECKLIST} />
);

/**
 * Works on the same `contacts` as DataFamily, which is what joins the two pages.
 */
export const DataAddFamily = () => <AddContactPage contacts={contacts} />;
