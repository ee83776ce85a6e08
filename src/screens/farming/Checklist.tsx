/*
 * Shows the checklist of a farmer's registration and, when it is submitted, asks the server for a
 * limit. The product in progress decides the area with which the routes begin, so one component
 * serves both areas: with PETERNAK the bank row opens PETERNAK_DATA_BANK. A granted limit leads on
 * to the loan form, while a refusal is kept in the store, told in a dialog and followed by the
 * dashboard.
 */
import { useEffect } from 'react';
import { tell } from '../../core/dialogs';
import { openOutcome, RouterDirector } from '../../core/navigation/RouterDirector';
import { useOnTop } from '../../core/navigation/useOnTop';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import { useFiling } from '../../features/loans';
import { ChecklistPage, openSection } from '../../features/registration';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { farming } from './products';
import { business, checkProvider, personal, withLoanProduct } from './sections';

/** The sections of a farmer's registration. Once they are complete, they are handed in for a limit. */
export function Checklist() {
  const { area, codeName } = farming();
  const { file, unknownOutcome } = useFiling('limit');
  // Nobody waits for this answer and its value is dropped, so a refused check does not hold up the
  // page.
  useOnTop(() => void checkProvider());
  useEffect(() => {
    onBoardingBorrowerStore.createLoanResult = '';
  }, []);

  async function askForLimit() {
    // Every answer is accepted, so a refusal comes back here as well and can be told. Without an
    // answer neither branch runs.
    const answer = await file(
      options => postAPIEncrypt(Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE, { ...options, data: withLoanProduct() }),
      { accepts: () => true },
    );
    if (answer?.status === 'SUCCESS') openOutcome(`${area}_CREATE_LOAN`);
    else if (answer) {
      onBoardingBorrowerStore.createLoanResult = answer.message;
      tell(answer.message, () => RouterDirector('DASHBOARD_BORROWER'), { mustBeSeen: true });
    }
  }
  return (
    <>
      <ChecklistPage
        list={[postAPIEncrypt, Endpoints.LOAD_DATA_REGISTRATION]}
        open={{
          PERSONAL_DATA_TITLE: () => beginPersonalData(personal, codeName),
          PERSONAL_BUSINESS_TITLE: () =>
            openSection(business, () =>
              RouterDirector(`${area}_PHOTOS_NAVIGATOR`, { data: { fromWhere: 'DATA_USAHA' } }),
            ),
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector(`${area}_DATA_BANK`),
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector(`${area}_DATA_FAMILY`),
        }}
        submit={askForLimit}
        then="then_loan"
      />
      {unknownOutcome}
    </>
  );
}
