import { asHome } from './cardAddress';
import { id } from './conversions';
import { createSection, type Section, type SectionSettings } from './createSection';
import type { DomicileDraft, KnownAddress } from './fields';
import { withUsername } from './sectionDraft';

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
  /** Where he may live. */
  card: () => Promise<KnownAddress | undefined>;
}

/** Where the borrower lives, and his household. */
export const domicileSection = ({ opensEmpty, card, ...settings }: DomicileSettings): Section<DomicileDraft> =>
  createSection({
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
    async instead({ livesAtCard }) {
      if (!livesAtCard) return {};
      const known = await card();
      return known && asHome(known.address);
    },
    ...settings,
  });
