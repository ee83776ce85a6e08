// The fields of the registration pages, each with its own rules. A page puts them in its order.
export { plainStreet, postalCode, regions, street } from './addressFields';
export { business, businessAge, businessTaxNumber } from './businessFields';
export { type CardAddress, domicileAddress, household, type KnownAddress } from './domicileFields';
export type {
  AddressDraft,
  BusinessDraft,
  CardDraft,
  DomicileDraft,
  JobDraft,
  PersonalDraft,
  SpouseDraft,
} from './drafts';
export { family } from './familyFields';
export { heading } from './heading';
export * from './jobFields';
export { listed, typed } from './makers';
export * from './personFields';
