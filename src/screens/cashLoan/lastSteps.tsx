import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppConstants } from '../../core/appConstants';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { documentsAt } from '../../features/capture/documents/cashLoanDocuments';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { fileCashLoan } from '../../features/products/fileCashLoan';
import { askForReview, handInCashLoan } from '../../features/products/handInCashLoan';
import { ContactsPage, cashLoanContacts } from '../../features/registration';
import { t } from '../../i18n/t';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import { HeaderUPL } from './HeaderUPL';
import { finish, missingBeside } from './steps';

async function file() {
  const filed = await fileCashLoan(status => netcoreTrackStatus('on application submitted', status));
  if (!filed) return;
  openOutcome('NOTIFICATION_SUCCESS', {
    type: AppConstants.UPL_DATA_COMPLETE,
    goTo: 'DASHBOARD_BORROWER',
    textTop: filed.message,
    textBottom: '',
  });
  askForReview();
}

/** The contacts; with them saved the application goes out, unless another step is missing. */
export const UplDataContacts = observer(function UplDataContacts() {
  const missing = missingBeside('PERSONAL_FAMILY_CONTACT_DATA_TITLE');
  return (
    <ContactsPage
      title="UPL_DATA_DATA_CONTACTS_2"
      look="white"
      contacts={cashLoanContacts}
      top={<HeaderUPL here="PERSONAL_FAMILY_CONTACT_DATA_TITLE" />}
      line={missing ? { text: t('next_step', { step: missing.list }) } : 'next_filed'}
      next={() => finish('PERSONAL_FAMILY_CONTACT_DATA_TITLE', file)}
    />
  );
});

export const UplDataPhotos = () => (
  <DocumentsPage
    documents={documentsAt.UPL_DATA_PHOTOS}
    showHomeButton={false}
    panel={
      <View style={styles.panel}>
        <HeaderUPL here="PERSONAL_PHOTO_DATA_TITLE" />
      </View>
    }
    submitLabel="submit_button"
    onComplete={() => void finish('PERSONAL_PHOTO_DATA_TITLE', handInCashLoan)}
  />
);

const styles = StyleSheet.create({ panel: { paddingTop: 16, paddingHorizontal: 16 } });
