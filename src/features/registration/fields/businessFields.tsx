/*
 * Builds the fields that describe a borrower's business, each with what it draws and the checks
 * that go with it. `business` puts them in the order of the page, the address under a heading of
 * its own. The address is made by the shared `street` and `regions`, which write to the plain
 * names `streetName` to `zipCode`, so only texts are given here.
 */
import type { PageField } from '../SectionPage';
import { regions, street } from './addressFields';
import type { BusinessDraft } from './drafts';
import { heading } from './heading';
import { listed, typed } from './makers';
import { NpwpField, npwpCheck } from './personFields';

type Field = PageField<BusinessDraft>;

const businessName: Field = typed('namaUsaha', 'errBorrowerPedagangPulsaNamaUsaha', {
  label: 'borrowerPedagangPulsaNamaUsaha',
});

/**
 * Its type asks no more of a draft than these two fields. The check is on `lamaUsahaCode`, the
 * second key.
 */
export const businessAge: PageField<Pick<BusinessDraft, 'lamaUsaha' | 'lamaUsahaCode'>> = listed(
  ['lamaUsaha', 'lamaUsahaCode'],
  'errBorrowerPedagangPulsaLamaUsaha',
  { list: 'businessAge', label: 'borrowerPedagangPulsaLamaUsaha', placeholder: 'borrowerPedagangPulsaLamaUsaha' },
);

const businessPlace: Field = listed(['statusUsaha', 'statusUsahaCode'], 'errBorrowerPedagangPulsaStatusTempatUsaha', {
  list: 'businessPlace',
  label: 'borrowerPedagangPulsaStatusTempatUsaha',
  placeholder: 'borrowerPedagangPulsaStatusTempatUsaha',
});

/**
 * `npwpCheck` is spread after `field`, so a `field` of its own would override `npwpUsaha`.
 */
export const businessTaxNumber: Field = {
  draw: form => <NpwpField {...form.field('npwpUsaha')} />,
  checks: [{ field: 'npwpUsaha', ...npwpCheck }],
};

const businessStreet = street({
  label: 'borrowerPedagangPulsaAlamatUsaha',
  street: 'errBorrowerPedagangPulsaAlamatUsaha',
  rt: 'errBorrowerPedagangPulsaAlamatRT',
  rw: 'errBorrowerPedagangPulsaAlamatRW',
});

/**
 * One message for each part that `regions` checks; they replace those of the ID card as a whole.
 */
const ofBusinessRegions = {
  province: 'provinceValid',
  city: 'cityValid',
  subDistrict: 'sub_districtValid',
  village: 'villageValid',
  zipCode: 'zip_codeValid',
} as const;

/** The whole business but for its tax number, which only farmers are asked for. Its stored address stays. */
export const business: readonly Field[] = [
  businessName,
  businessAge,
  businessPlace,
  heading('form_business_address'),
  businessStreet,
  regions('keeps', ofBusinessRegions),
];
