export { findItem, isSameName } from './findItem';
export { LookupField } from './LookupField';
export { type LookupName, loadLookup, lookups } from './lookups';
export { homeAddress, mainAddress, PostalCodeFields, postalCodeChecks, zipCodeAPIGenerator } from './PostalCodeFields';
export { RegionCascade, type RegionDraft } from './RegionCascade';
