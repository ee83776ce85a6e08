/*
 * Collects the photos of a credit card and its last bill. Each photo is saved with the server
 * under its category, and the same categories serve to find the photos again when the page loads.
 * The ids live in `dataCreditCardStore`, which the form edits directly, so loading, uploading and
 * checking all work on the same values. The way on to the checklist leads through a validity
 * request that is sent once both photos have arrived.
 */
import { observer } from 'mobx-react-lite';
import { type Check, FormScreen, Loaded, useForm } from '../../components/form';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { dataCreditCardStore } from '../../core/stores/dataCreditCardStore';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import type { PhotoKind } from '../../features/capture/PhotoSlot';
import { photosArrive } from '../../features/capture/PhotoStatus';
import { PhotoUploader } from '../../features/capture/PhotoUploader';
import { PlacePage } from '../../features/capture/PlaceNotice';
import { troubleOf } from '../../features/capture/uploadImageWithLocation';
import { usePlaceCheck } from '../../features/capture/usePlaceCheck';
import { withProduct } from '../../features/registration';
import { submitForm } from '../../features/submitForm';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { postAPI, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asId, asRecord, asRecords } from '../../network/readAnswer';

type Papers = Pick<typeof dataCreditCardStore, 'idFotoCreditCard' | 'idFotoTagihan'>;
/**
 * Used for saving as well as for finding a photo in the server's list, so a changed name has to
 * fit both.
 */
type Category = 'PHOTO_CC' | 'BILLS_CC';

/** A photo counts as sent once the server keeps it as this document. */
const photo = (name: string, title: PhotoKind['title'], category: Category): PhotoKind => ({
  name,
  title,
  guide: 'paper',
  contentType: 'image/png',
  // The id of the uploaded file goes out as `documentFileId`. What `troubleOf` makes of the answer
  // is handed back, so a save that went wrong isn't passed over.
  async keeps({ id: documentFileId, contentType }) {
    const documents = { contentType, category, documentFileId, number: '' };
    return troubleOf(await postAPIEncryptBackground(Endpoints.SAVE_CREDITCARD_DATA_PAYLATER, { data: { documents } }));
  },
});

const front = photo('CreditCard', 'credit_card_front', 'PHOTO_CC');
const bill = photo('Tagihan', 'credit_card_bill', 'BILLS_CC');

const needed = (field: keyof Papers, title: string): Check<Papers> => ({
  field,
  passes: hasPhotoId,
  // A function, since the checks are built once on import, while the text should be looked up when
  // it is shown.
  message: () => t('custom_empty_photo_err', { title }),
});
const checks = [needed('idFotoCreditCard', 'Kartu Kredit'), needed('idFotoTagihan', 'Tagihan')];

/** The photos that the server has; those taken meanwhile stay. */
async function load() {
  const data = { category: null, ...withProduct() };
  const answer = await postAPIEncryptBackground(Endpoints.SHOW_CREDITCARD_DATA_PAYLATER, { data });
  // Without any answer the page can't open. A refusal goes on with no documents, and the form
  // opens with the ids that the store already has.
  if (answer.kind === 'none') return undefined;
  const groups = asRecords(asRecord(accepted(answer)?.data).personalDocumentsGroupByCategory);
  const documents = groups.flatMap(group => asRecords(group.data));
  // The first document of the category counts; without one there is no id.
  const idOf = (category: Category) =>
    asId(documents.find(document => document.personalDocumentCategory === category)?.uploadFileId);
  // An id from the server replaces the stored one, and a missing one leaves it alone. With only a
  // PHOTO_CC document of id 41, the card becomes 41 and the bill stays as it was.
  dataCreditCardStore.idFotoCreditCard = idOf('PHOTO_CC') ?? dataCreditCardStore.idFotoCreditCard;
  dataCreditCardStore.idFotoTagihan = idOf('BILLS_CC') ?? dataCreditCardStore.idFotoTagihan;
  // Only says that loading worked; the photos themselves are read from the store.
  return true;
}

const toChecklist = () => RouterDirector('PAYLATER_REGISTRATION_NAVIGATOR');
const page = { title: 'credit_card_photos', look: 'white', showHomeButton: false, back: toChecklist } as const;

/** A credit card and its last bill. */
export const CreditCard = () => (
  <Loaded {...page} load={load}>
    {() => <Photos />}
  </Loaded>
);

const Photos = observer(function Photos() {
  const form = useForm<Papers>(dataCreditCardStore, checks, { alerts: true });
  const { idFotoCreditCard, idFotoTagihan } = dataCreditCardStore;
  // 0, 1 or 2. Anything above 0 shows the line with the count and keeps the form from being ready.
  const missing = [idFotoCreditCard, idFotoTagihan].filter(id => !hasPhotoId(id)).length;
  const place = usePlaceCheck();
  const slots = [
    { ...front, id: form.field('idFotoCreditCard').field },
    { ...bill, id: form.field('idFotoTagihan').field },
  ];
  // The validity is asked for only after both photos have arrived; otherwise there is no answer to
  // go on with.
  const check = async () =>
    (await photosArrive(slots)) ? postAPI(Endpoints.IS_VALID_CREDITCARD_DATA_PAYLATER) : undefined;
  // A refused place matters only while a photo still has to be taken. With both present, the form
  // stays usable.
  if (place.isRefused && missing) return <PlacePage {...page} title={t(page.title)} allow={place.allow} />;
  return (
    <FormScreen
      {...page}
      submitLabel="next_button"
      line={missing ? { text: t('document_missing', { count: missing }) } : undefined}
      ready={!missing}
      onSubmit={() => void submitForm(form, check, toChecklist)}
    >
      <PhotoUploader photo={front} {...form.field('idFotoCreditCard')} />
      <PhotoUploader photo={bill} {...form.field('idFotoTagihan')} />
    </FormScreen>
  );
});
