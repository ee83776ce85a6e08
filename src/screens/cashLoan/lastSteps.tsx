import { observer } from 'mobx-react-lite';
import { AppConstants } from '../../core/appConstants';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { documentsAt } from '../../features/capture/documents/cashLoanDocuments';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { useCashLoanFiling } from '../../features/products/useCashLoanFiling';
import { ContactsPage, cashLoanContacts } from '../../features/registration';
import { t } from '../../i18n/t';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import type { RealAnswer } from '../../network/answer';
import { HeaderUPL } from './HeaderUPL';
import { finish, missingBeside } from './steps';

const showResult = ({ message }: RealAnswer) =>
  openOutcome('NOTIFICATION_SUCCESS', {
    type: AppConstants.UPL_DATA_COMPLETE,
    goTo: 'DASHBOARD_BORROWER',
    textTop: message,
    textBottom: '',
  });

/** The contacts; with them saved the application goes out, unless another step is missing. */
export const UplDataContacts = observer(function UplDataContacts() {
  const missing = missingBeside('PERSONAL_FAMILY_CONTACT_DATA_TITLE');
  const { handIn, unknownOutcome } = useCashLoanFiling({
    onFiled: showResult,
    tracks: status => netcoreTrackStatus('on application submitted', status),
  });
  return (
    <>
      <ContactsPage
        title="UPL_DATA_DATA_CONTACTS_2"
        look="white"
        contacts={cashLoanContacts}
        top={<HeaderUPL here="PERSONAL_FAMILY_CONTACT_DATA_TITLE" />}
        line={missing ? { text: t('next_step', { step: missing.list }) } : 'next_filed'}
        next={() => finish('PERSONAL_FAMILY_CONTACT_DATA_TITLE', handIn)}
      />
      {unknownOutcome}
    </>
  );
});

export function UplDataPhotos() {
  const { handIn, unknownOutcome } = useCashLoanFiling();
  return (
    <>
      <DocumentsPage
        documents={documentsAt.UPL_DATA_PHOTOS}
        showHomeButton={false}
        top={<HeaderUPL here="PERSONAL_PHOTO_DATA_TITLE" />}
        submitLabel="submit_button"
        line="next_filed"
        onComplete={() => void finish('PERSONAL_PHOTO_DATA_TITLE', handIn)}
      />
      {unknownOutcome}
    </>
  );
}
