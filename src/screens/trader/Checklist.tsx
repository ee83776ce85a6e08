/*
 * Shows the registration checklist of the product PREPAID_RESELLER_FORM, with rows asked from
 * BORROWER_LIST_VALIDATION. Submitting it runs the device check and then asks the server about the
 * collected data. An accepted answer opens CREATE_PLAFON; after any other the trader stays on the
 * checklist.
 */
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { productInProgress } from '../../core/productInProgress';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import { ChecklistPage, sharedSteps } from '../../features/registration';
import { accepted } from '../../network/accepted';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { personal } from './registration';

async function goOnToLimit() {
  checkAhead();
  if (accepted(await whileLoading(postAPIEncryptV2(Endpoints.BORROWER_CHECK_DATA)))) RouterDirector('CREATE_PLAFON');
}

export function Checklist() {
  // The other products have a checklist of their own, and none of theirs shows here.
  if (productInProgress().codeName !== 'PREPAID_RESELLER_FORM')
    return <ChecklistPage open={{}} submit={async () => {}} />;
  return (
    <ChecklistPage
      list={[postAPIEncryptV2, Endpoints.BORROWER_LIST_VALIDATION]}
      open={{
        ...sharedSteps,
        // These two keys follow the spread, so they win over entries of the same name in
        // sharedSteps.
        PERSONAL_DATA_TITLE: () => beginPersonalData(personal, 'PREPAID_RESELLER_FORM'),
        PERSONAL_BANK_DATA_TITLE: () => RouterDirector('BORROWER_DATA_BANK'),
      }}
      submit={goOnToLimit}
      then="then_limit"
    />
  );
}
