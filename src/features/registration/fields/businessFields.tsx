import { TextField } from '../../../components/form';
import { LookupField } from '../../lookups';
import type { PageField } from '../SectionPage';
import { street } from './addressFields';
import { type BusinessDraft, needed } from './drafts';
import { NpwpField, npwpCheck } from './personFields';

type Field = PageField<BusinessDraft>;

export const businessName: Field = {
  draw: form => (
    <TextField
      {...form.field('namaUsaha')}
      label="borrowerPedagangPulsaNamaUsaha"
      placeholder="borrowerPedagangPulsaNamaUsaha"
    />
  ),
  checks: [needed('namaUsaha', 'errBorrowerPedagangPulsaNamaUsaha')],
};

export const businessAge: PageField<Pick<BusinessDraft, 'lamaUsaha' | 'lamaUsahaCode'>> = {
  draw: form => (
    <LookupField
      {...form.choice('lamaUsaha', 'lamaUsahaCode')}
      list="businessAge"
      label="borrowerPedagangPulsaLamaUsaha"
    />
  ),
  checks: [needed('lamaUsahaCode', 'errBorrowerPedagangPulsaLamaUsaha')],
};

export const businessPlace: Field = {
  draw: form => (
    <LookupField
      {...form.choice('statusUsaha', 'statusUsahaCode')}
      list="businessPlace"
      label="borrowerPedagangPulsaStatusTempatUsaha"
    />
  ),
  checks: [needed('statusUsahaCode', 'errBorrowerPedagangPulsaStatusTempatUsaha')],
};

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
