/*
 * Draws the values of the card as form fields bound to the draft in `form`, while `review` tells
 * whether the birthplace is still the reader's. The number has a component of its own that counts
 * the digits typed.
 */
import { observer } from 'mobx-react-lite';
import { type Form, LockedField, TextField } from '../../components/form';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { t } from '../../i18n/t';
import { RegionCascade } from '../lookups';
import type { IdCardWay } from '../products/catalogue';
import * as fields from '../registration/fields';
import type { CardReview } from './CardReview';

const NIK_LENGTH = 16;

/**
 * The value is read in this observer and not in `KtpFields`, so a typed digit needn't redraw the
 * other fields.
 */
const Nik = observer(function Nik({ form }: { form: Form<KtpRecord> }) {
  const { field } = form.field('ktp');
  const typed = field.value.length;
  // 12 digits give a note that begins with "12"; at 16 the note goes away.
  const note = typed < NIK_LENGTH ? { text: `${typed} ${t('ktp_digits')}` } : undefined;
  return <TextField field={field} label="OCR_NIK" type="numeric" length={NIK_LENGTH} note={note} />;
});

const address = fields.street({ label: 'OCR_ADDRESS', street: 'OCR_ADDRESS_ERR', rt: 'OCR_RT_ERR', rw: 'OCR_RW_ERR' });

interface Props {
  form: Form<KtpRecord>;
  review: CardReview;
  jobs: IdCardWay['jobs'];
}

/** In the order of the card. */
export const KtpFields = observer(function KtpFields({ form, review, jobs }: Props) {
  // The birthplace counts as read only until it is edited or the card is confirmed. After that it
  // may be a place that no list has, and must stay as the borrower put it.
  return (
    <>
      <Nik form={form} />
      <TextField {...form.field('name')} label="OCR_NAMA" type="alphabetic" />
      <fields.Birthplace form={form} isRead={!review.isConfirmed && !review.edited.has('placeOfBirth')} />
      {fields.birthDate.draw(form)}
      {fields.gender.draw(form)}
      {fields.bloodType.draw(form)}
      {address.draw(form)}
      <RegionCascade form={form} areRead />
      {fields.religion.draw(form)}
      {fields.maritalStatus.draw(form)}
      {fields.occupation(jobs).draw(form)}
      <LockedField label="OCR_KEWARGANEGARAAN" value={form.draft.nationality} />
      <fields.Validity form={form} label="OCR_BERLAKU_HINGGA" />
    </>
  );
});
