export { UplDataContacts, UplDataPhotos } from './lastSteps';
export {
  DataPersonalUPL1,
  DataPersonalUPL2,
  DataPersonalUPL3,
  DataPersonalUplZipCode,
  UplDataEmployee1,
  UplDataEmployee2,
  UplDataEmployee3,
} from './older';
export { UplDataBank, UplDataJob, UplDataPersonalInformation } from './screens';
export { UplDataPersonal } from './UplDataPersonal';
