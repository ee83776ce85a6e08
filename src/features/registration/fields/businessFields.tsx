import { needed, TextField } from '../../../components/form';
import type { PageField } from '../SectionPage';
import { street } from './addressFields';
import type { BusinessDraft } from './drafts';
import { listed } from './listed';
import { NpwpField, npwpCheck } from './personFields';

type Field = PageField<BusinessDraft>;

export const businessName: Field = {
  draw: form => <TextField {...form.field('namaUsaha')} label="borrowerPedagangPulsaNamaUsaha" />,
  checks: [needed('namaUsaha', 'errBorrowerPedagangPulsaNamaUsaha')],
};

export const businessAge: PageField<Pick<BusinessDraft, 'lamaUsaha' | 'lamaUsahaCode'>> = listed(
  ['lamaUsaha', 'lamaUsahaCode'],
  'errBorrowerPedagangPulsaLamaUsaha',
  { list: 'businessAge', label: 'borrowerPedagangPulsaLamaUsaha' },
);

export const businessPlace: Field = listed(
  ['statusUsaha', 'statusUsahaCode'],
  'errBorrowerPedagangPulsaStatusTempatUsaha',
  { list: 'businessPlace', label: 'borrowerPedagangPulsaStatusTempatUsaha' },
);

export const businessTaxNumber: Field = {
  draw: form => <NpwpField {...form.field('npwpUsaha')} />,
  checks: [{ field: 'npwpUsaha', ...npwpCheck }],
};

export const businessStreet = street({
  label: 'borrowerPedagangPulsaAlamatUsaha',
  street: 'errBorrowerPedagangPulsaAlamatUsaha',
  rt: 'LABEL_RT_ERROR',
  rw: 'LABEL_RW_ERROR',
});
