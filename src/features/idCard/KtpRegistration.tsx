import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { keep } from '../../core/storage';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import type { PhotoSlot } from '../capture/PhotoSlot';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { tellPhotoFault } from '../capture/tellPhotoFault';
import { usePhoto } from '../capture/usePhoto';
import { usePlaceCheck } from '../capture/usePlaceCheck';
import type { IdCardWay, ProductCode } from '../products/catalogue';
import type { CardReview } from './CardReview';
import { FirstKtpPhoto } from './FirstKtpPhoto';
import { KtpPanel } from './KtpPanel';
import { KtpReview } from './KtpReview';
import { keepKtp } from './ktpCache';
import { withDates } from './ktpRecord';
import type { KtpScanResult } from './TextRecognition';

interface Props {
  codeName: ProductCode;
  product: IdCardWay;
  /** As an earlier visit has left it. */
  review: CardReview;
  /** Gets the confirmed card for the registration. */
  take: (card: KtpRecord) => void;
}

/** The registration gets the photo together with the values; until then both are kept. */
const cardPhoto = (draft: KtpRecord): PhotoSlot => ({
  ...registrationPhotosUploadStore.ktp,
  // The server knows a photo that was read by the blank.
  name: 'DATA_KTP ',
  contentType: 'image/jpg',
  id: {
    get value() {
      return draft.idFotoKtp || null;
    },
    change(id) {
      draft.idFotoKtp = id ?? '';
      void keep('OCRidFotoKtp', id);
    },
  },
});

/** The ID card of a registration: photographed and read, sent while its values are looked through, then handed on. */
export const KtpRegistration = observer(function KtpRegistration({
  codeName,
  product,
  review,
  take: onConfirmed,
}: Props) {
  const { draft } = review;
  const slot = useMemo(() => cardPhoto(draft), [draft]);
  const { photo, address } = usePhoto(slot);
  usePlaceCheck({ after: 30, notFound: 'turnOnGPSBorrower2' });
  const isSent = hasPhotoId(draft.idFotoKtp) && ['none', 'sent'].includes(photo.state);

  async function take({ cameraData, ...reading }: KtpScanResult) {
    review.fill(reading);
    try {
      await photo.take(cameraData);
    } catch {
      void tellPhotoFault();
      return;
    }
    // The id belongs to the last card until the new one has arrived.
    await keepKtp({ ...withDates(draft), idFotoKtp: '' }, reading.unclear);
    await photo.send();
  }
  const capture = () =>
    RouterDirector('KTP_RECOGNITION', {
      routeKTPMiss: codeName,
      action: result => void take(result),
    });

  async function handOn() {
    // They are the card's own values now; what still waits to be kept must not open them again.
    review.isConfirmed = true;
    review.edited.clear();
    await keepKtp(withDates(draft));
    await keep('OCRconfirmed', true);
    onConfirmed(withDates(draft));
  }

  const hasPhoto = address !== '' || hasPhotoId(draft.idFotoKtp);
  if (!review.isRead || !hasPhoto) return <FirstKtpPhoto capture={capture} />;
  return (
    <KtpReview
      key={review.photos}
      review={review}
      jobs={product.jobs}
      next={product.next}
      panel={form => <KtpPanel review={review} form={form} photo={photo} address={address} capture={capture} />}
      before={async () => isSent || photo.send()}
      onSaved={handOn}
    />
  );
});
