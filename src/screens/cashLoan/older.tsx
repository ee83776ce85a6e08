/*
 * Describes registration pages as lists of fields, linked by the route names in `next`. The pages
 * of one chain share a section, `card` for the personal data and `employment` for the job, and
 * only the last page of each has `saves`. They therefore have to be passed in order. One variant
 * of the address page first asks the server whether the product is limited to a region.
 */
import { Loaded } from '../../components/form';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import {
  cashLoanCard,
  checkAge,
  createSection,
  employment,
  SectionPage,
  withProduct,
} from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { accepted } from '../../network/accepted';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

// Earlier forms of the personal data and of the job, on three pages each. No screen opens them.

const card = createSection(cashLoanCard);
/**
 * The first personal page goes back to this route, and both chains end there.
 */
const toChecklist = () => RouterDirector('REGISTRATION_BORROWER_NAVIGATOR');

export const DataPersonalUPL1 = () => (
  <SectionPage
    title="register_as_borrower"
    section={card}
    fields={[...fields.identity, fields.bloodType]}
    back={toChecklist}
    asks={checkAge(postAPIEncryptV2)}
    line="next_address"
    next="BORROWER_UPL_DATA_PERSONAL_2"
  />
);

/**
 * Shared by the two address pages. Without `serves` the postal code gets no regional condition.
 */
const addressAndFaith = (serves?: (postalCode: string) => boolean) => [
  fields.heading('form_card_address'),
  fields.plainStreet,
  fields.postalCode(serves),
  fields.religion,
  fields.maritalStatus,
];

/**
 * The middle page neither loads nor saves; it only adds its fields to the section on the way to
 * the third.
 */
export const DataPersonalUPL2 = () => (
  <SectionPage
    title="register_as_borrower"
    section={card}
    fields={addressAndFaith()}
    line="next_household"
    next="BORROWER_UPL_DATA_PERSONAL_3"
  />
);

export const DataPersonalUPL3 = () => (
  <SectionPage
    title="register_as_borrower"
    section={card}
    fields={[
      fields.heading('form_job'),
      fields.occupation(),
      fields.nationality,
      fields.optionalCardValidity,
      fields.referralCode,
    ]}
    saves
    next="REGISTRATION_BORROWER_NAVIGATOR"
  />
);

/** Whether only postal codes of one region are served. A refusal is told, and leaves the page open for all. */
async function loadRegion() {
  const answer = await postAPIEncryptV2(Endpoints.BORROWER_CHECK_REGION, { data: withProduct() });
  // Only the exact text 'True' limits the page. Any other value gives false, and so does an answer
  // that wasn't accepted, because `accepted` then yields nothing to read.
  return { isLimited: accepted(answer)?.callback.checkRegion === 'True' };
}

/**
 * Looks at the first digit alone: 12950 is in the region, 40115 is not. The length isn't checked
 * here.
 */
const isInRegion = (postalCode: string) => /^1/.test(postalCode);

/** The second page, for a product that may serve one region alone. */
export const DataPersonalUplZipCode = () => (
  <Loaded title="register_as_borrower" load={loadRegion}>
    {({ isLimited }) => (
      <SectionPage
        title="register_as_borrower"
        section={{ ...card, isLocked: () => false }}
        fields={addressAndFaith(isLimited ? isInRegion : undefined)}
        line="next_household"
        next="BORROWER_DATA_PERSONAL_3"
      />
    )}
  </Loaded>
);

/**
 * The only page of the job chain with `loads`; the two after it build on the same section and
 * don't ask the server again.
 */
export const UplDataEmployee1 = () => (
  <SectionPage
    title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
    section={employment}
    fields={[fields.heading('form_company'), ...fields.company]}
    loads
    line="next_office"
    next="BORROWER_DATA_EMPLOYEE_2"
  />
);

export const UplDataEmployee2 = () => (
  <SectionPage
    title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
    section={employment}
    fields={[fields.heading('form_office'), ...fields.office]}
    line="next_position"
    next="BORROWER_DATA_EMPLOYEE_3"
  />
);

/**
 * With `saves` on this page, leaving the chain earlier means that nothing of it has been sent by
 * these pages.
 */
export const UplDataEmployee3 = () => (
  <SectionPage
    title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
    section={employment}
    fields={[fields.heading('form_position'), ...fields.position]}
    saves
    next="REGISTRATION_BORROWER_NAVIGATOR"
  />
);
