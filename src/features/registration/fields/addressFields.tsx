import type { ComponentProps } from 'react';
import { FieldRow, needed, TextField } from '../../../components/form';
import type { InputType } from '../../../components/parts/InputText';
import type { TextKey } from '../../../i18n/texts';
import { mainAddress, PostalCodeFields, postalCodeChecks, RegionCascade, type RegionDraft } from '../../lookups';
import type { PageField } from '../SectionPage';
import type { AddressDraft } from './drafts';

interface StreetTexts {
  label: TextKey;
  street: TextKey;
  rt: TextKey;
  rw: TextKey;
  /** Which characters can be typed; all, if not given. */
  type?: InputType;
}

const ofCard: StreetTexts = {
  label: 'ADDRESS_BORROWER',
  street: 'LABEL_STREET_ERROR',
  rt: 'LABEL_RT_ERROR',
  rw: 'LABEL_RW_ERROR',
};

/** Street, RT and RW; as on the ID card unless the texts say otherwise. */
export const street = ({ label, type, ...messages }: StreetTexts = ofCard): PageField<AddressDraft> => ({
  draw: form => (
    <>
      <TextField {...form.field('streetName')} label={label} placeholder="street_name" type={type} />
      <FieldRow>
        <TextField {...form.field('rt')} label="RT" type="numeric" length={4} />
        <TextField {...form.field('rw')} label="RW" type="numeric" length={4} />
      </FieldRow>
    </>
  ),
  checks: [needed('streetName', messages.street), needed('rt', messages.rt), needed('rw', messages.rw)],
});

/** For a server that takes no marks. */
export const plainStreet = street({ ...ofCard, type: 'street' });

const ofCardRegions: Record<keyof RegionDraft, TextKey> = {
  province: 'LABEL_PROVINCE_ERROR',
  city: 'LABEL_CITY_ERROR',
  subDistrict: 'LABEL_SUBDISTRICT_ERROR',
  village: 'LABEL_VILLAGE_ERROR',
  zipCode: 'LABEL_ZIPCODE_ERRROR',
};

type Unmatched = ComponentProps<typeof RegionCascade>['unmatched'];

/** Chosen from province to village; the messages are those of the ID card's address unless others are given. */
export const regions = (unmatched?: Unmatched, messages = ofCardRegions): PageField<RegionDraft> => ({
  draw: form => <RegionCascade form={form} unmatched={unmatched} />,
  checks: [
    needed('province', messages.province),
    needed('city', messages.city),
    needed('subDistrict', messages.subDistrict),
    needed('village', messages.village),
    needed('zipCode', messages.zipCode),
  ],
});

/** Found by a typed postal code; `serves` tells which ones the product reaches. */
export const postalCode = (serves?: (postalCode: string) => boolean): PageField<RegionDraft> => ({
  draw: form => <PostalCodeFields form={form} keys={mainAddress} serves={serves} />,
  checks: postalCodeChecks(mainAddress, 'LABEL_ZIPCODE_ERRROR'),
});
