/*
 * The registration kit. A section is a record of the server, edited on one page or more:
 *
 *     const business = createSection({
 *       name: 'business',
 *       draft: dataUsahaStore,                          // what no other screen reads: createPersonalStore, here
 *       rows: {                                          // names in the answer and in the save
 *         namaUsaha: 'namaUsaha',                        // … the same in both
 *         city: { load: 'kabupaten', save: 'kota' },
 *         statusUsaha: { load: 'statusUsaha', save: 'statusUsahaId', id: 'statusUsahaCode' },
 *         birth: { load: 'tglLahir', save: 'tglLahir', as: day },
 *       },
 *       load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_DATA_USAHA],
 *       save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_DATA_USAHA],
 *       sends: withProduct,
 *     });
 *
 * A page is a list of fields, each with its own checks, and says where it leads:
 *
 *     export const DataBusiness1 = () => (
 *       <SectionPage title="…" section={business} fields={[businessName, businessAge]} saves next="REGISTRATION_…" />
 *     );
 *
 * `loads` on the first page fills the section when nobody did on the way there (`openSection`); `saves` stands on the
 * last; one with `filled` opens where the ID card has left something empty. Locks, what was typed before the app ended,
 * and whether anything is unsaved, are the section's own concern; so is its `photo`, which goes to the server first.
 *
 * Products are much alike. `personalData` and `businessData` are what their sections share, `fields` has every field, and
 * `pages` the pages that several of them show. Bank account (`bankSection`, `BankPage`), contacts (`createContacts`,
 * `ContactsPage`, `AddContactPage`) and the checklist (`ChecklistPage`) are pages of their own.
 * `screens/trader/registration.tsx` shows each in use.
 */
export { AddContactPage } from './AddContactPage';
export { BankPage, bankSection } from './BankPage';
export { businessData } from './businessData';
export { ChecklistPage } from './ChecklistPage';
export { ContactsPage } from './ContactsPage';
export { asHome, cardAddress, forgetFormerAddress, keepFormerAddress } from './cardAddress';
export { checkAge } from './checkAge';
export * from './conversions';
export { createContacts } from './createContacts';
export { createSection, type Section } from './createSection';
export { domicileSection } from './domicileSection';
export { employmentSection } from './employmentSection';
export { type HandedIn, handIn } from './handIn';
export { type ChecklistSection, loadChecklist } from './loadChecklist';
export { openSection } from './openSection';
export { personalData } from './personalData';
export { requestInAppReview } from './requestInAppReview';
export { type PageField, PageFields, type PageSettings, SectionPage } from './SectionPage';
export { withProduct, withUsername } from './sectionDraft';
export { business, domicile, domicileCalls, employment, personalAddress, sharedSteps } from './sharedSections';
