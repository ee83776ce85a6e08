import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncryptBackgroundV2, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { id } from './conversions';
import { createSection, type Section, withUsername } from './createSection';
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

interface Settings {
  draft: DomicileDraft;
  /** The address is asked for anew; only the household comes back as it was. */
  opensEmpty?: true;
  onSaved?: () => void;
}

/** Where the borrower lives, and his household. */
export const domicileSection = ({ draft, opensEmpty, onSaved }: Settings): Section<DomicileDraft> =>
  createSection({
    name: 'domicile',
    draft,
    rows: {
      ...(opensEmpty ? askedAnew : address),
      statusTempatTinggal: {},
      statusTempatTinggalVal: { load: 'statusKepemilikanRumahId', save: 'statusKepemilikanRumahId', as: id },
      lamaTinggal: {},
      lamaTinggalVal: { load: 'lamaTinggalId', save: 'lamaTinggalId', as: id },
      education: {},
      educationVal: { load: 'educationLevelId', save: 'educationLevelId', as: id },
    },
    load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DOMISILI],
    save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DOMISILI],
    sends: withUsername,
    tracks: status => appsFlyerTrackStatus('ksv_reg_personal_information', status),
    onSaved,
  });

/** The address on the ID card, read for the domicile, which may be the same. */
export const cardAddressSection = (draft: AddressDraft): Section<AddressDraft> =>
  createSection({
    name: 'cardAddress',
    draft,
    rows: {
      streetName: 'alamat',
      rt: 'rt',
      rw: 'rw',
      province: 'provinsi',
      city: 'kabupaten',
      subDistrict: 'kecamatan',
      village: 'kelurahan',
      zipCode: 'kodePos',
    },
    load: [postAPIEncryptBackgroundV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
  });
