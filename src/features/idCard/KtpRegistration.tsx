import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { AsyncStoreSetItemSilent } from '../../core/asyncStore';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { SimpleDialog } from '../../core/overlays/SimpleDialog';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import type { PhotoSlot } from '../capture/PhotoSlot';
import { idIn } from '../capture/PhotoSlot';
import { photos } from '../capture/photos';
import { usePhoto } from '../capture/usePhoto';
import { usePlaceCheck } from '../capture/usePlaceCheck';
import type { ProductCode } from '../products/catalogue';
import { CardReview } from './CardReview';
import { FirstKtpPhoto } from './FirstKtpPhoto';
import type { KtpScanResult } from './KtpCamera';
import { KtpPanel } from './KtpPanel';
import { KtpReview } from './KtpReview';
import { keepKtp, type keptKtp } from './ktpCache';
import type { KtpProduct } from './ktpProducts';
import { withDates } from './ktpRecord';

interface Props {
  codeName: ProductCode;
  product: KtpProduct;
  /** What an earlier visit has left. */
  kept: Awaited<ReturnType<typeof keptKtp>>;
}

/** The ID card of a registration: photographed and read, sent while its values are looked through, then handed on. */
export const KtpRegistration = observer(function KtpRegistration({ codeName, product, kept }: Props) {
  const [review] = useState(() => new CardReview(kept.record, kept.unclear));
  const { draft } = review;
  // The registration gets the photo together with the values.
  const slot = useMemo<PhotoSlot>(
    () => ({ ...photos.ktp, contentType: 'image/jpg', waitsAs: undefined, id: idIn(draft, 'idFotoKtp') }),
    [draft],
  );
  const { photo, address } = usePhoto(slot);
  usePlaceCheck();
  const isSent = hasPhotoId(draft.idFotoKtp) && ['none', 'sent'].includes(photo.state);

  async function take({ cameraData, ...reading }: KtpScanResult) {
    review.fill(reading);
    try {
      await photo.take(cameraData);
    } catch {
      void SimpleDialog('Error Camera', 'Error on camera');
      return;
    }
    // The id belongs to the last card until the new one has arrived.
    await keepKtp({ ...withDates(draft), idFotoKtp: '' }, reading.unclear);
    if (await photo.send()) await AsyncStoreSetItemSilent('OCRidFotoKtp', draft.idFotoKtp);
  }
  const capture = () =>
    RouterDirector(RouteConstants.KTP_RECOGNITION, {
      routeKTPMiss: codeName,
      action: result => void take(result),
    });

  async function handOn() {
    await keepKtp(withDates(draft));
    Object.assign(product.record, withDates(draft));
  }

  if (!address && !hasPhotoId(draft.idFotoKtp)) return <FirstKtpPhoto capture={capture} />;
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
