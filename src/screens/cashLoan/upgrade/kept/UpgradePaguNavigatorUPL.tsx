/*
 * Lists the sections of the borrower's data, opens the review of each, and files the request for a
 * higher limit from the same page. The reviews lead back here through `openChecklist`. `ask` files
 * `requestUpgrade` through `useFiling` and opens a result page if an answer comes back.
 */
import { openOutcome, RouterDirector } from '../../../../core/navigation/RouterDirector';
import { useFiling } from '../../../../features/loans';
import { ChecklistPage, withUsername } from '../../../../features/registration';
import { postAPIEncryptV2 } from '../../../../network/clients';
import { Endpoints } from '../../../../network/endpoints';
import { requestUpgrade } from '../requestUpgrade';

/** What the server holds of the borrower, to be looked through before he asks for a higher limit. */
export function UpgradePaguNavigatorUPL() {
  const { file, unknownOutcome } = useFiling('upgrade');
  const ask = async () => {
    const answer = await file(requestUpgrade);
    // Without an answer the checklist stays open, with `unknownOutcome` drawn beside it.
    if (!answer) return;
    // The server's message is the only text of the result page, which gets the home as its `goTo`.
    openOutcome('NOTIFICATION_SUCCESS', { goTo: 'DASHBOARD_BORROWER', textTop: '', textBottom: answer.message });
  };
  return (
    <>
      <ChecklistPage
        title="formPengajuanUpgradePlafon"
        list={[postAPIEncryptV2, Endpoints.BORROWER_LIST_VALIDATION_UPL]}
        sends={withUsername}
        back={() => RouterDirector('DASHBOARD_BORROWER')}
        open={{
          // The keys are the codes that the server gives its sections, the same ones that
          // `openStep` knows; here they lead to reviews instead of forms.
          PERSONAL_DATA_TITLE: () => RouterDirector('UPGRADE_PAGU_REVIEW_PRIBADI'),
          PERSONAL_INFORMATION_DATA_TITLE: () => RouterDirector('UPGRADE_PAGU_REVIEW_DATA_INFORMASI_PRIBADI'),
          PERSONAL_EMPLOYMENT_DATA_TITLE: () => RouterDirector('UPGRADE_PAGU_REVIEW_PEKERJAAN'),
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('UPGRADE_PAGU_REVIEW_DATA_BANK'),
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector('UPGRADE_PAGU_REVIEW_KONTAK_KELUARGA'),
          PERSONAL_PHOTO_DATA_TITLE: () => RouterDirector('UPGRADE_PAGU_REVIEW_DATA_FOTO'),
        }}
        submit={ask}
      />
      {unknownOutcome}
    </>
  );
}
