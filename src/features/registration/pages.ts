import * as fields from './fields';
import type { PageSettings } from './SectionPage';

/*
 * The pages that several products have: what each holds, and what it says of the next. A product adds its section and
 * where the page leads:
 *
 *     export const DataEmployee3 = () => <SectionPage {...pages.position} section={employment} next={CHECKLIST} />;
 */
type Content<Draft extends object> = Pick<PageSettings<Draft>, 'title' | 'fields' | 'line' | 'saves' | 'filled'>;

export const person: Content<fields.CardDraft> = {
  fields: [...fields.identity, fields.bloodType],
  line: 'next_address',
  filled: 'card_filled',
};

export const cardAddress: Content<fields.CardDraft> = {
  fields: [
    fields.heading('form_card_address'),
    fields.street(),
    fields.regions(),
    fields.religion,
    fields.maritalStatus,
  ],
  line: 'next_job',
  filled: 'card_filled',
};

/** The same for a server that finds the regions by the postal code; `serves` tells which ones the product reaches. */
export const cardAddressByCode = (
  serves?: (postalCode: string) => boolean,
  street = fields.plainStreet,
): Content<fields.CardDraft> => ({
  fields: [
    fields.heading('form_card_address'),
    street,
    fields.postalCode(serves),
    fields.religion,
    fields.maritalStatus,
  ],
  line: 'next_household',
  filled: 'card_filled',
});

/** What remains of the ID card after its address. */
export const restOfCard: Content<fields.PersonalDraft> = {
  fields: [
    fields.heading('form_job'),
    fields.occupation(),
    fields.nationality,
    fields.optionalCardValidity,
    fields.referralCode(),
  ],
  saves: true,
  filled: 'card_filled',
};

export const domicile = (card: fields.CardAddress): Content<fields.DomicileDraft> => ({
  fields: [fields.heading('form_domicile'), fields.domicileAddress(card), ...fields.household],
  saves: true,
});

const job = { title: 'LABEL_GLOBAL_COMPLETE_YOUR_DATA' } as const;

export const company: Content<fields.JobDraft> = {
  ...job,
  fields: [fields.heading('form_company'), fields.companyName, fields.industry, fields.salary, fields.typedPayDay],
  line: 'next_office',
};

export const office: Content<fields.JobDraft> = {
  ...job,
  fields: [fields.heading('form_office'), fields.officeStreet, fields.postalCode(), fields.officePhone],
  line: 'next_position',
};

export const position: Content<fields.JobDraft> = {
  ...job,
  fields: [fields.heading('form_position'), fields.jobTitle, fields.employmentStatus, fields.lengthOfWorkAsOne],
  saves: true,
};
