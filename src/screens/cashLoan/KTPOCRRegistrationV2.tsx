/*
 * Takes the reading of an ID card through two stages in one screen: first the photo, to be
 * accepted or retaken, then the form with what was read. One CardReview holds the values through
 * both stages. On saving, the corrected card goes to cashLoanPersonal, while the photo stays in
 * its slot.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Images } from '../../components/theme/images';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useOpenings } from '../../core/navigation/useOpening';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { PhotoPreview } from '../../features/capture/PhotoPreview';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { usePhoto } from '../../features/capture/usePhoto';
import { cashLoanPersonal } from '../../features/cashLoan/personal';
import { CardReview } from '../../features/idCard/CardReview';
import { KtpPanel } from '../../features/idCard/KtpPanel';
import { KtpReview } from '../../features/idCard/KtpReview';
import { withDates } from '../../features/idCard/ktpRecord';
import type { KtpReading } from '../../features/idCard/readKtp';

import { t } from '../../i18n/t';

/**
 * Used by the preview and by the panel in the form, so both lead to the same camera.
 */
const retake = () => RouterDirector('KTP_RECOGNITION_V2');

/** The ID card of the cash loan, just read. Its photo waits on the phone for the form that follows. */
export const KTPOCRRegistrationV2 = ({ action }: ScreenParams['KTPOCRRegistrationV2']) => (
  // Each reading starts anew.
  <ReadCard key={useOpenings()} reading={action} />
);

const ReadCard = observer(function ReadCard({ reading }: { reading: KtpReading }) {
  // Made once for each mounting, so drawing again does not overwrite what was corrected in the
  // form. A new reading gets in only with a new opening, whose key mounts this component afresh.
  const [review] = useState(() => {
    const card = new CardReview({}, []);
    card.fill(reading);
    return card;
  });
  // The empty list makes the message appear once for a reading, not again when the form takes over
  // from the photo.
  useEffect(() => toggleIconAlert(true, Images.IcoCheck, t('ktp_read'), t('LABEL_PHOTO_UPLOADED')), []);
  const [isAccepted, setAccepted] = useState(false);
  const { photo, address } = usePhoto(registrationPhotosUploadStore.ktp);

  // The hooks stand above this return, so that accepting the photo does not change their number.
  if (!isAccepted) {
    return (
      <PhotoPreview
        title={t('LABEL_GLOBAL_PHOTO_EKTP')}
        address={address}
        question={t('camera_readable')}
        useLabel={t('LABEL_GLOBAL_USE')}
        use={() => setAccepted(true)}
        retake={retake}
        back={PagePop}
      />
    );
  }
  // Reads the draft at the time of saving, with the corrections in it, and passes it through
  // withDates before two fields are taken out.
  function handOn() {
    // The name stays that of the account, and the photo has no id yet.
    const { name, idFotoKtp, ...card } = withDates(review.draft);
    // Gets the rest of the card without the keys `name` and `idFotoKtp`, rather than with empty
    // values for them.
    cashLoanPersonal.take(card);
  }
  return (
    <KtpReview
      review={review}
      jobs="job"
      next="UPL_DATA_PERSONAL"
      panel={form => <KtpPanel review={review} form={form} photo={photo} address={address} capture={retake} />}
      onSaved={handOn}
    />
  );
});
