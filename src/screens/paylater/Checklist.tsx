/*
 * Shows the sections of the paylater registration and hands them in for a limit. A press on the
 * button files the product in progress, and the status of the answer decides between a dialog over
 * the checklist and a message after going home. Loading the list also leaves the tax number in
 * `paylaterStore`, where the document pages look for it later.
 */
import { useState } from 'react';
import { Dialog } from '../../components/Dialog';
import { tell } from '../../core/dialogs';
import { NPWPFormat } from '../../core/formatters';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { productInProgress } from '../../core/productInProgress';
import { paylaterStore } from '../../core/stores/paylaterStore';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import { useFiling } from '../../features/loans';
import { ChecklistPage, openSection } from '../../features/registration';
import { t } from '../../i18n/t';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asText } from '../../network/readAnswer';
import { employment, personal } from './sections';

const toHome = () => RouterDirector('DASHBOARD_BORROWER');

/** The sections of the registration. Once they are complete, they are handed in and looked at for a limit. */
export function Checklist() {
  const { file, unknownOutcome } = useFiling('limit');
  const [isFiled, setFiled] = useState(false);

  async function submit() {
    const data = { loanProductId: productInProgress().id };
    // `data` stands after the options of the filing, so they can't replace it.
    const answer = await file(options => postAPIEncrypt(Endpoints.PAYLATER_SUBMIT, { ...options, data }), {
      accepts: status => ['SUCCESS', 'BLACKLIST_ACCOUNT'].includes(status),
    });
    // Two statuses get this far. SUCCESS opens the dialog here, and BLACKLIST_ACCOUNT goes home
    // with the server's message. Without an answer the user stays on the checklist.
    if (answer?.status === 'SUCCESS') setFiled(true);
    else if (answer) {
      // Leaves before telling, so the message isn't tied to the checklist.
      toHome();
      tell(answer.message);
    }
  }
  const close = () => setFiled(false);
  return (
    <>
      <ChecklistPage
        title="paylater_checklist"
        list={[postAPIEncrypt, Endpoints.PAYLATER_SUBMISSIONLIST]}
        onLoaded={({ npwp }) => {
          // Kept in its formatted shape. The document pages take the separators out again before
          // they use it.
          paylaterStore.npwp = NPWPFormat(asText(npwp));
        }}
        open={{
          PERSONAL_DATA_TITLE: () => beginPersonalData(personal, 'KELVORA_PAYLATER_FORM'),
          PERSONAL_INFORMATION_DATA_TITLE: () => RouterDirector('PAYLATER_DATA_ALAMAT_DOMISILI'),
          // The card's photo comes first, and with it what the server knows.
          PERSONAL_EMPLOYMENT_DATA_TITLE: () =>
            openSection(employment, () => RouterDirector('PAYLATER_DATA_EMPLOYEE_PHOTO_UPLOAD')),
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('PAYLATER_DATA_BANK'),
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector('PAYLATER_DATA_FAMILY'),
          PERSONAL_PHOTO_DATA_TITLE: () => RouterDirector('PAYLATER_PERSONAL_PHOTO_NAVIGATOR'),
          PERSONAL_CREDIT_CARD_TITLE: {
            icon: { iconName: 'credit-card' },
            why: 'why_credit_card',
            open: () => RouterDirector('DATA_CREDIT_CARD'),
          },
        }}
        submit={submit}
        then="then_review"
      />
      <Dialog
        visible={isFiled}
        close={close}
        title={t('APPROVAL_MODAL_LABEL')}
        text={t('APPROVAL_MODAL_BODY')}
        button={{
          label: 'OK',
          // Only this button leads home. Closing the dialog in another way just hides it and
          // leaves the checklist open.
          action: () => {
            close();
            toHome();
          },
        }}
      />
      {unknownOutcome}
    </>
  );
}
