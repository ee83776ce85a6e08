import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { cashLoanPersonal } from '../../../features/cashLoan/personal';
import { mayReadCard } from '../../../features/idCard/beginPersonalData';
import { AddContactPage, ChecklistPage, ContactsPage, sharedSteps } from '../../../features/registration';
import { postAPIEncryptV2 } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { relatives } from '../registration';
import { useLastStep } from '../useLastStep';

// The cash loan's sections as a list, and its contacts on two pages. They stand in for the trader's; only the earlier
// forms lead here.

async function openPersonalData() {
  const reads = await mayReadCard(cashLoanPersonal, 'KASVIRO_FORM');
  if (reads === undefined) return;
  if (reads && !cashLoanPersonal.isStored('idFotoKtp')) RouterDirector('KTP_RECOGNITION_V2');
  else RouterDirector('REGISTRATION_PHOTOS_UPLOAD');
}

export function Checklist() {
  // It hands in as the last of the steps does.
  const { handIn, unknownOutcome } = useLastStep('PERSONAL_PHOTO_DATA_TITLE');
  return (
    <>
      <ChecklistPage
        list={[postAPIEncryptV2, Endpoints.BORROWER_LIST_VALIDATION_UPL]}
        open={{
          ...sharedSteps,
          PERSONAL_DATA_TITLE: openPersonalData,
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('BORROWER_DATA_UPL_BANK'),
        }}
        submit={handIn}
      />
      {unknownOutcome}
    </>
  );
}

export const DataFamily = () => (
  <ContactsPage contacts={relatives} add="BORROWER_DATA_KERABAT_ADD_LIST" next="REGISTRATION_BORROWER_NAVIGATOR" />
);

export const DataAddFamily = () => <AddContactPage contacts={relatives} />;
