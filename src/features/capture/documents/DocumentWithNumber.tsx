/*
 * Edits a document made of a photo and a number, and sends both in one step. The category picks
 * how the number is typed, checked and cleaned, and the slot reads it from the draft at the time
 * of sending. Submitting checks the upload, the picture and the form in that order, then sendPhoto
 * brings the photo to the server and leaves the page if that succeeded. Taking a photo alone sends
 * nothing.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Check, FormScreen, hasLength, isFilled, isNpwp, TextField, useForm } from '../../../components/form';
import type { InputType } from '../../../components/parts/InputText';
import { tell } from '../../../core/dialogs';
import { NPWPFormat, RemoveNPWPSeparator } from '../../../core/formatters';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import { errorConnectionMessage } from '../../../network/connectionMessages';
import { PhotoFrame } from '../PhotoFrame';
import { again, EarlierPhoto, PhotoStatus } from '../PhotoStatus';
import { usePhoto } from '../usePhoto';
import { usePlaceCheck } from '../usePlaceCheck';
import type { Documents, PersonalDocument } from './Documents';
import { documentSlot } from './documentSlot';
import { useLeave } from './useLeave';

interface Draft {
  number: string;
}

/** How the number of a document kind is typed and kept. */
interface NumberKind {
  /**
   * The format applies both to the stored number at the start and to what is typed; sent turns the
   * draft back into what the server gets. Without them the text passes unchanged.
   */
  type: InputType;
  length?: number;
  format?: (text: string) => string;
  sent?: (text: string) => string;
  /** Where it stands on the paper. */
  note?: TextKey;
}

/**
 * Categories that aren't listed give undefined, and the page falls back to letters and digits with
 * no set length.
 */
const numbers: Partial<Record<string, NumberKind>> = {
  TAX_NUMBER: {
    type: 'numeric',
    length: 15,
    format: NPWPFormat,
    sent: RemoveNPWPSeparator,
  },
  FAMILY_CARD: { type: 'numeric', length: 16, note: 'document_card_number' },
  ID_CARD: { type: 'card-number', note: 'document_card_number' },
};

/**
 * Replaces the ID_CARD entry above when the card must be the borrower's own: digits only, and 16
 * of them.
 */
const ownIdCard: NumberKind = { type: 'numeric', length: 16, note: 'document_card_number' };
const isSixteen = hasLength(16);

function checksFor(documents: Documents, { title, personalDocumentCategory: category }: PersonalDocument) {
  // Holds for every category; the two cases below add a stricter check for the same field when the
  // documents ask for it.
  const checks: Check<Draft>[] = [
    { field: 'number', passes: isFilled, message: () => t('custom_empty_err', { title }) },
  ];
  if (category === 'TAX_NUMBER' && documents.wholeTaxNumber) {
    checks.push({ field: 'number', passes: isNpwp, message: 'document_tax_number' });
  }
  if (category === 'ID_CARD' && documents.ownIdCard) {
    // Compared only when the borrower's own number is known.
    const known = informationStoreBorrower.idCardNumber;
    // With a known number the input must have 16 characters and be equal to it. If none is known,
    // the length alone decides, so that a borrower whose number hasn't been loaded isn't held up.
    const passes = (number: string) => isSixteen(number) && (!known || number === known);
    checks.push({ field: 'number', passes, message: 'LABEL_KTP_ERROR' });
  }
  return checks;
}

/** A document that is a photo and its number. */
export const DocumentWithNumber = observer(function DocumentWithNumber({
  documents,
  data,
}: {
  documents: Documents;
  data: PersonalDocument;
}) {
  const category = data.personalDocumentCategory;
  const isOwnIdCard = category === 'ID_CARD' && documents.ownIdCard;
  // The own-card rule goes before the table, as both concern the category ID_CARD and the table's
  // entry sets no length.
  const kind = isOwnIdCard ? ownIdCard : (numbers[category] ?? { type: 'NumericAlphabetic' });
  const { format = text => text, sent = text => text } = kind;
  const form = useForm<Draft>({ number: format(data.number) }, checksFor(documents, data));
  const { draft } = form;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number is read when the photo is sent
  const slot = useMemo(() => documentSlot(documents, data, () => sent(draft.number)), [documents, data, draft]);
  // The empty function keeps a new photo on the phone: its number may still be untyped or wrong,
  // and submit sends the two together.
  const { photo, address, capture } = usePhoto(slot, () => {});
  const leave = useLeave(documents.open.list);
  usePlaceCheck({ notFound: 'turnOnGPSBorrower2' });
  const isSending = photo.state === 'sending';

  // State 'none' with an address means that the picture shown is the stored one. It is fetched
  // first, so a borrower who corrects only the number needn't take the photo again.
  async function sendPhoto() {
    // The server takes a number only together with its photo.
    if (photo.state === 'none') await whileLoading(photo.takeStored()).catch(() => errorConnectionMessage());
    // again gives undefined when the place is still refused, and then the page stays open, as it
    // does when send yields nothing truthy.
    if (await again(photo, () => photo.send())) leave();
  }
  // The order decides which message is seen: waiting comes first, then the missing picture, and
  // the number is checked only when both are settled.
  function submit() {
    if (isSending) tell(t('photo_wait'));
    else if (!address) tell(t('custom_empty_photo_err', { title: data.title }));
    else if (form.check()) void sendPhoto();
  }

  return (
    <FormScreen
      title={{ text: data.title }}
      look="white"
      showHomeButton={false}
      line={isSending ? 'photo_wait' : address ? undefined : 'photo_take_first'}
      submitLabel={photo.state === 'failed' ? 'photo_again' : 'next_button'}
      ready={!isSending && Boolean(address)}
      onSubmit={submit}
    >
      <View style={styles.frame}>
        <PhotoFrame
          label={t('document_photo', { title: data.title })}
          address={address}
          icon={{ iconName: 'camera' }}
          capture={isSending ? undefined : capture}
        />
      </View>
      {photo.state !== 'taken' && <PhotoStatus progress={photo} />}
      {photo.state === 'failed' && <EarlierPhoto photo={photo} />}
      <TextField
        label={{ text: data.title }}
        placeholder={{ text: data.title }}
        type={kind.type}
        length={kind.length}
        note={kind.note}
        format={format}
        {...form.field('number')}
      />
    </FormScreen>
  );
});

const styles = StyleSheet.create({ frame: { alignItems: 'center', paddingBottom: 16 } });
