import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { type Form, TextField } from '../../components/form';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { t } from '../../i18n/t';
import type { PageField } from '../registration';
import * as fields from '../registration/fields';
import type { CardDraft } from '../registration/fields/drafts';
import type { KtpProduct } from './ktpProducts';

const NIK_LENGTH = 16;

const Nik = observer(function Nik({ form }: { form: Form<KtpRecord> }) {
  const { field } = form.field('ktp');
  const typed = field.value.length;
  const note = typed < NIK_LENGTH ? { text: `${typed} ${t('ktp_digits')}` } : undefined;
  return <TextField field={field} label="OCR_NIK" type="numeric" length={NIK_LENGTH} note={note} />;
});

const address = fields.street({ label: 'OCR_ADDRESS', street: 'OCR_ADDRESS_ERR', rt: 'OCR_RT_ERR', rw: 'OCR_RW_ERR' });

/** In the order of the card. */
const fieldsFor = (jobs: KtpProduct['jobs']): PageField<CardDraft>[] => [
  fields.fullName,
  fields.birthplace,
  fields.birthDate,
  fields.gender,
  fields.bloodType,
  address,
  fields.regions(),
  fields.religion,
  fields.maritalStatus,
  fields.occupation(jobs),
  fields.nationality,
  fields.cardValidity,
];

export const KtpFields = ({ form, jobs }: { form: Form<KtpRecord>; jobs: KtpProduct['jobs'] }) => (
  <>
    <Nik form={form} />
    {fieldsFor(jobs).map((field, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the fields of a card never change places
      <Fragment key={index}>{field.draw(form)}</Fragment>
    ))}
  </>
);
