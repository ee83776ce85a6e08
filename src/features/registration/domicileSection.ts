import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { asRecord } from '../../network/readAnswer';
import { id } from './conversions';
import { createSection, draftOwner, keptFor, type Section, type SectionSettings, withUsername } from './createSection';
import type { AddressDraft, DomicileDraft } from './fields';

const address = {
  streetName2: 'alamat',
  rt2: 'rt',
  rw2: 'rw',
  province2: 'provinsi',
  city2: 'kabupaten',
  subDistrict2: 'kecamatan',
  village2: 'kelurahan',
  zipCode2: 'kodePos',
  motherName: 'namaIbu',
};

/** Nothing is taken from the server's answer. */
const askedAnew = Object.fromEntries(Object.entries(address).map(([field, save]) => [field, { save }]));

export interface DomicileSettings extends Omit<SectionSettings<DomicileDraft>, 'name' | 'rows'> {
  /** The address is asked for anew; only the household comes back as it was. */
  opensEmpty?: true;
}

/** Names the draft of a home that follows the ID card. */
const FOLLOWING = 'home';
const asHome = ({ streetName, rt, rw, province, city, subDistrict, village, zipCode }: Partial<AddressDraft>) => ({
  ...{ streetName2: streetName, rt2: rt, rw2: rw, province2: province, city2: city },
  ...{ subDistrict2: subDistrict, village2: village, zipCode2: zipCode },
});

/**
 * For a product that keeps the home apart from the ID card, whose address was just saved: at the next look at the home,
 * whoever lived at the old one lives at the new.
 */
export async function moveHome(from: Partial<AddressDraft>, to: AddressDraft): Promise<void> {
  const product = draftOwner();
  const { over = asHome(from) } = asRecord(await keptDraft(product, FOLLOWING));
  if (Object.values(asRecord(over)).every(Boolean)) await keepDraft(product, FOLLOWING, { over, typed: asHome(to) });
}

/** Where the borrower lives, and his household. */
export function domicileSection({ opensEmpty, onSaved, ...settings }: DomicileSettings): Section<DomicileDraft> {
  const section = createSection<DomicileDraft>({
    name: 'domicile',
    rows: {
      ...(opensEmpty ? askedAnew : address),
      livesAtCard: {},
      statusTempatTinggal: {},
      statusTempatTinggalVal: { load: 'statusKepemilikanRumahId', save: 'statusKepemilikanRumahId', as: id },
      lamaTinggal: {},
      lamaTinggalVal: { load: 'lamaTinggalId', save: 'lamaTinggalId', as: id },
      education: {},
      educationVal: { load: 'educationLevelId', save: 'educationLevelId', as: id },
    },
    sends: withUsername,
    onSaved: async () => {
      await dropDraft(draftOwner(), FOLLOWING);
      await onSaved?.();
    },
    ...settings,
  });
  return {
    ...section,
    async load(heard) {
      const isLoaded = await section.load(heard);
      if (isLoaded === true) section.take((await keptFor(draftOwner(), FOLLOWING, { ...section.draft })).typed);
      return isLoaded;
    },
  };
}
