/*
 * Holds the page that gathers three photos for a higher limit. Each slot writes its picture and
 * place into paguPinjamanStore through `keeps`, while the uploaded photo's id lives in the same
 * store and is what counts as present. The page observes those ids to count what is missing.
 * Pressing on waits for uploads under way, checks the ids again and then opens the first data
 * form.
 */
import { observer } from 'mobx-react-lite';
import { FormScreen } from '../../../components/form';
import { tell } from '../../../core/dialogs';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { hasPhotoId } from '../../../core/stores/onBoardingBorrowerStore';
import { idIn, type PhotoSlot } from '../../../features/capture/PhotoSlot';
import { photosArrive } from '../../../features/capture/PhotoStatus';
import { PhotoUploader } from '../../../features/capture/PhotoUploader';
import { PlacePage } from '../../../features/capture/PlaceNotice';
import { usePlaceCheck } from '../../../features/capture/usePlaceCheck';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import { paguPinjamanStore } from './paguPinjamanStore';

type Kind = 'ktp' | 'kartuKeluarga' | 'tempatUsaha';

/** The request takes along the picture itself, and where it was sent from. */
const photo = (
  name: string,
  kind: Kind,
  place: 'Ktp' | 'KartuKeluarga' | 'TempatUsaha',
  title: TextKey,
  guide?: PhotoSlot['guide'],
): PhotoSlot => ({
  name,
  key: `limit ${name}`,
  title,
  guide,
  hint: kind === 'ktp' ? 'LABEL_GLOBAL_FOTO_KTP' : undefined,
  contentType: 'image/png',
  id: idIn(paguPinjamanStore, `${kind}IdFoto`),
  // A photo that comes without coordinates gets null for both, so retaking it also overwrites the
  // place of the earlier one. With kind `ktp` and place `Ktp` the fields are ktpFotoBase64,
  // ktpFileName, ktpContentType, latitudeKtp and longitudeKtp.
  async keeps({ photo: base64, fileName, contentType, latitude = null, longitude = null }) {
    Object.assign(paguPinjamanStore, {
      [`${kind}FotoBase64`]: base64,
      [`${kind}FileName`]: fileName.replace(name, `${name} `),
      [`${kind}ContentType`]: contentType,
      [`latitude${place}`]: latitude,
      [`longitude${place}`]: longitude,
    });
    return undefined;
  },
});

const photos = [
  { slot: photo('KTP', 'ktp', 'Ktp', 'UP_PLAFON_PULSA_KTP', 'card'), missing: 'KTP' },
  { slot: photo('KK', 'kartuKeluarga', 'KartuKeluarga', 'UP_PLAFON_PULSA_KK', 'paper'), missing: 'Kartu Keluarga' },
  { slot: photo('TEMPAT_USAHA', 'tempatUsaha', 'TempatUsaha', 'UP_PLAFON_PULSA_TMPT_USAHA'), missing: 'TEMPAT USAHA' },
];

async function next() {
  // An id may be stored only when its upload ends, so the ids are read after this wait. On false
  // the user stays here.
  const arePhotosThere = await whileLoading(photosArrive(photos.map(({ slot }) => slot)));
  if (!arePhotosThere) return;
  // The first gap in the order of `photos` is the one named, so KTP comes before KK.
  const missing = photos.find(({ slot }) => !hasPhotoId(slot.id.value));
  if (missing) tell(t('custom_empty_photo_err', { title: missing.missing }));
  else RouterDirector('BORROWER_PAGU_PINJAMAN_DATA_1');
}

const title = 'paguPinjamanHeaderPenambahan';

/** The papers for a higher limit. */
export const PaguUploadFoto = observer(function PaguUploadFoto() {
  const place = usePlaceCheck();
  const missing = photos.filter(({ slot }) => !hasPhotoId(slot.id.value)).length;
  // Refused access to the place blocks the page only while a photo is missing. With three ids in
  // the store the form stays reachable, as nothing has to be taken any more.
  if (place.isRefused && missing) return <PlacePage title={t(title)} look="navy" allow={place.allow} />;
  return (
    <FormScreen
      title={title}
      submitLabel="next_button"
      line={missing ? { text: t('document_missing', { count: missing }) } : 'next_bank_address'}
      ready={!missing}
      onSubmit={next}
    >
      {photos.map(({ slot }) => (
        <PhotoUploader key={slot.name} photo={slot} field={slot.id} />
      ))}
    </FormScreen>
  );
});
