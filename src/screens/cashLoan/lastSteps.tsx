import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect, useState } from 'react';
import { AppConstants } from '../../core/appConstants';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { saved } from '../../features/capture/documents/saveDocument';
import { ContactsPage } from '../../features/registration';
import { t } from '../../i18n/t';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import type { RealAnswer } from '../../network/answer';
import { documentsAt } from './documents';
import { HeaderUPL } from './HeaderUPL';
import { contacts } from './sections';
import { loadSteps, missingBeside, openStep, type StepCode } from './steps';
import { useCashLoanFiling } from './useCashLoanFiling';

const showResult = ({ message }: RealAnswer) =>
  openOutcome('NOTIFICATION_SUCCESS', {
    type: AppConstants.UPL_DATA_COMPLETE,
    goTo: 'DASHBOARD_BORROWER',
    textTop: message,
    textBottom: '',
  });

/**
 * Hands the application in after a step. The server alone decides whether it is complete; once it has refused, the page
 * leads to the step that its list still misses, until `given`, what the page has saved, is changed.
 */
function useLastStep(here: StepCode, given?: unknown, settings?: Parameters<typeof useCashLoanFiling>[0]) {
  const { handIn, unknownOutcome } = useCashLoanFiling(settings);
  const [refused, setRefused] = useState<{ given: unknown }>();
  const missing = missingBeside(here);
  const [next] = missing;
  return {
    unknownOutcome,
    async file() {
      if (await handIn()) return;
      await loadSteps();
      setRefused({ given });
    },
    foot: {
      line: next
        ? { text: t('steps_empty', { steps: missing.map(({ list }) => list).join(', ') }) }
        : 'next_data_filed',
      way:
        next && refused && refused.given === given
          ? { label: next.list, action: () => openStep(next.code) }
          : undefined,
    } satisfies Pick<ComponentProps<typeof ContactsPage>, 'line' | 'way'>,
  };
}

/** The contacts; with them saved the application goes out. */
export const UplDataContacts = observer(function UplDataContacts() {
  const { file, foot, unknownOutcome } = useLastStep('PERSONAL_FAMILY_CONTACT_DATA_TITLE', contacts.store.listKontak, {
    onFiled: showResult,
    tracks: status => netcoreTrackStatus('on application submitted', status),
  });
  return (
    <>
      <ContactsPage
        title="UPL_DATA_DATA_CONTACTS_2"
        look="white"
        contacts={contacts}
        top={<HeaderUPL here="PERSONAL_FAMILY_CONTACT_DATA_TITLE" />}
        {...foot}
        next={file}
      />
      {unknownOutcome}
    </>
  );
});

/** The documents; once the server has them all the application goes out. */
export const UplDataPhotos = observer(function UplDataPhotos() {
  const { file, foot, unknownOutcome } = useLastStep('PERSONAL_PHOTO_DATA_TITLE');
  // A photo arrives while the page is open, and may be the last one.
  useEffect(
    () =>
      reaction(
        () => saved.count,
        () => void loadSteps(),
      ),
    [],
  );
  return (
    <>
      <DocumentsPage
        documents={documentsAt.UPL_DATA_PHOTOS}
        showHomeButton={false}
        top={<HeaderUPL here="PERSONAL_PHOTO_DATA_TITLE" />}
        submitLabel="submit_button"
        {...foot}
        onComplete={() => void file()}
      />
      {unknownOutcome}
    </>
  );
});
