import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { PhotoPage } from '../../features/capture/PhotoPage';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { AddContactPage, BankPage, ContactsPage, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { farming } from './products';
import { bank, business, contacts, personal } from './sections';

const checklist = () => `${farming().area}_REGISTRATION_NAVIGATOR` as const;
const toChecklist = () => RouterDirector(checklist());

export const DataPhotos = ({ data }: ScreenParams['DataPhotosNavigatorAgriculture']) => {
  const [slot, then, next] =
    data?.fromWhere === 'DATA_USAHA'
      ? ([registrationPhotosUploadStore.business, 'photo_then_business', 'DATA_BUSINESS'] as const)
      : ([registrationPhotosUploadStore.ktp, 'photo_then_personal', 'DATA_PERSONAL_1'] as const);
  return (
    <PhotoPage
      slot={slot}
      next={() => RouterDirector(`${farming().area}_${next}`)}
      then={then}
      back={toChecklist}
      showHomeButton={false}
      checksPlaceAfter={10}
    />
  );
};

export const DataPersonal1 = () => (
  <SectionPage
    section={personal}
    fields={[
      fields.heading('form_identity'),
      fields.fullName,
      fields.nik,
      fields.cardValidity,
      fields.gender,
      fields.birthplace,
      fields.birthDate,
      fields.education,
      fields.plainMotherName,
      fields.bloodType,
    ]}
    back={toChecklist}
    line="next_address"
    filled="card_filled"
    next={`${farming().area}_DATA_PERSONAL_2`}
  />
);

export const DataPersonal2 = () => (
  <SectionPage
    section={personal}
    fields={[
      fields.heading('form_card_address'),
      fields.street(),
      fields.regions('keeps'),
      fields.religion,
      farming().family,
    ]}
    line="next_job"
    filled="card_filled"
    next={`${farming().area}_DATA_PERSONAL_3`}
  />
);

export const DataPersonal3 = () => (
  <SectionPage
    section={personal}
    fields={[fields.heading('form_job'), fields.occupation('position'), fields.nationality, fields.taxNumber]}
    filled="card_filled"
    saves
    next={checklist()}
  />
);

export const DataBusiness = () => (
  <SectionPage
    title="borrowerPedagangPulsaDataUsahaHeader"
    section={business}
    fields={[fields.businessTaxNumber, ...fields.business('keeps')]}
    saves
    next={checklist()}
  />
);

export const DataBank = () => <BankPage section={bank} next={checklist()} />;

export const DataFamily = () => (
  <ContactsPage contacts={contacts} add={`${farming().area}_DATA_ADD_FAMILY`} next={checklist()} />
);

export const DataAddFamily = () => <AddContactPage contacts={contacts} />;
