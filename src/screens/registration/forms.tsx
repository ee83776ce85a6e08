/*
 * Describes the trader's forms as lists of fields, which SectionPage draws and ties to a section.
 * The personal data are spread over three pages that share one section, so the values stay
 * together while the borrower moves on, and the last page saves them. Business and domicile have
 * one page each, which saves by itself. Pages that save lead back to the checklist.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { business, domicile, personal } from './sections';

const toChecklist = () => RouterDirector('REGISTRATION_BORROWER_NAVIGATOR');

/**
 * The first of three, so its way back is given as the checklist; the two that follow set none.
 */
export const DataPersonal1 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[...fields.identity, fields.bloodType]}
    back={toChecklist}
    line="next_address"
    next="BORROWER_DATA_PERSONAL_2"
  />
);

export const DataPersonal2 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[
      fields.heading('form_card_address'),
      fields.street(),
      fields.regions(),
      fields.religion,
      fields.maritalStatus,
    ]}
    line="next_job"
    next="BORROWER_DATA_PERSONAL_3"
  />
);

/**
 * saves belongs on the last page of the section: the two before it only lead on.
 */
export const DataPersonal3 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[
      fields.heading('form_job'),
      fields.occupation(),
      fields.nationality,
      fields.cardValidity,
      fields.taxNumber,
    ]}
    saves
    next="REGISTRATION_BORROWER_NAVIGATOR"
  />
);

export const DataBusiness1 = () => (
  <SectionPage
    title="borrowerPedagangPulsaDataUsahaHeader"
    section={business}
    fields={[
      fields.businessName,
      fields.businessAge,
      fields.businessPlace,
      fields.heading('form_business_address'),
      fields.businessStreet,
      fields.regions(),
    ]}
    saves
    next="REGISTRATION_BORROWER_NAVIGATOR"
  />
);

export const OnBoardingBorrowerDataAlamat = () => (
  <SectionPage
    title="register_as_borrower"
    section={domicile}
    fields={[
      fields.heading('form_domicile'),
      fields.domicileAddress(),
      fields.residence,
      fields.lengthOfStay,
      fields.education,
      fields.motherName,
    ]}
    saves
    next="REGISTRATION_BORROWER_NAVIGATOR"
  />
);
