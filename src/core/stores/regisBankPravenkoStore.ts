import { createPersonalStore } from '../createStore';

/** What the partner bank wants to know of whoever asks it for an account. */
export const regisBankPravenkoStore = createPersonalStore(() => ({
  name: '',
  dateOfBirth: '' as number | '',
  ktp: '',
  phoneNumber: '',
  email: '',
  province: '',
  city: '',
  subDistrict: '',
  village: '',
  zipCode: '',
  address: '',
}));
