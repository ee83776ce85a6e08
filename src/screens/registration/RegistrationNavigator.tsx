/*
 * Chooses a checklist by the codeName of the product in progress and tells its page where a tapped
 * row leads. Rows that lead to the same place for both products stand in shared; the personal
 * data, the bank and the submit differ. The trader's submit asks the server to check the data and
 * goes on when the answer is accepted, while the cash loan hands in through useCashLoanFiling.
 */
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { productInProgress } from '../../core/productInProgress';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import { useCashLoanFiling } from '../../features/products/useCashLoanFiling';
import { ChecklistPage, cashLoanPersonal, employment, openSection } from '../../features/registration';
import { accepted } from '../../network/accepted';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { business, domicile, personal } from './sections';

/**
 * The rows that go through openSection hand it the navigation as a callback, so the section is
 * dealt with before the screen changes. The contacts and the photos navigate at once.
 */
const shared = {
  PERSONAL_INFORMATION_DATA_TITLE: () => openSection(domicile, () => RouterDirector('BORROWER_DATA_ALAMAT_DOMISILI')),
  // This row and the business one lead to the same photo screen, which can tell them apart by
  // fromWhere.
  PERSONAL_EMPLOYMENT_DATA_TITLE: () =>
    openSection(employment, () =>
      RouterDirector('REGISTRATION_PHOTOS_UPLOAD', { data: { fromWhere: 'DATA_EMPLOYMENT' } }),
    ),
  PERSONAL_BUSINESS_TITLE: () =>
    openSection(business, () => RouterDirector('REGISTRATION_PHOTOS_UPLOAD', { data: { fromWhere: 'DATA_USAHA' } })),
  PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector('BORROWER_PEDAGANG_PULSA_DATA_KERABAT_1'),
  PERSONAL_PHOTO_DATA_TITLE: () => RouterDirector('PERSONAL_PHOTOS_NAVIGATOR'),
};

async function goOnToLimit() {
  // Not awaited, so the request below goes out without waiting for it.
  checkAhead();
  // On a refusal the borrower stays on the checklist.
  if (accepted(await whileLoading(postAPIEncryptV2(Endpoints.BORROWER_CHECK_DATA)))) RouterDirector('CREATE_PLAFON');
}

const TraderChecklist = () => (
  <ChecklistPage
    list={[postAPIEncryptV2, Endpoints.BORROWER_LIST_VALIDATION]}
    open={{
      ...shared,
      PERSONAL_DATA_TITLE: () => beginPersonalData(personal, 'PREPAID_RESELLER_FORM'),
      PERSONAL_BANK_DATA_TITLE: () => RouterDirector('BORROWER_DATA_BANK'),
    }}
    submit={goOnToLimit}
    then="then_limit"
  />
);

function CashLoanChecklist() {
  // unknownOutcome has to be drawn beside the page, or what the hook wants to show after handing
  // in never appears.
  const { handIn, unknownOutcome } = useCashLoanFiling();
  return (
    <>
      <ChecklistPage
        list={[postAPIEncryptV2, Endpoints.BORROWER_LIST_VALIDATION_UPL]}
        open={{
          ...shared,
          PERSONAL_DATA_TITLE: () => beginPersonalData(cashLoanPersonal, 'KASVIRO_FORM'),
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('BORROWER_DATA_UPL_BANK'),
        }}
        submit={handIn}
      />
      {unknownOutcome}
    </>
  );
}

/** The checklist of the phone-credit trader and of the cash loan. The others have their own; none of theirs shows here. */
export function RegistrationNavigator() {
  const { codeName } = productInProgress();
  if (codeName === 'KASVIRO_FORM') return <CashLoanChecklist />;
  if (codeName === 'PREPAID_RESELLER_FORM') return <TraderChecklist />;
  // For another codeName the page gets no list and no rows to open, and its submit does nothing.
  return <ChecklistPage open={{}} submit={async () => {}} />;
}
