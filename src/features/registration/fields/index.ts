// The fields of the registration pages, each with its own rules. A page puts them in its order.
export { plainStreet, postalCode, regions, street } from './addressFields';
export { businessAge, businessName, businessPlace, businessStreet, businessTaxNumber } from './businessFields';
export { domicileAddress, lengthOfStay, residence } from './domicileFields';
export type { AddressDraft, BusinessDraft, DomicileDraft, JobDraft, PersonalDraft, SpouseDraft } from './drafts';
export { family } from './familyFields';
export { heading } from './heading';
export * from './jobFields';
export * from './personFields';
