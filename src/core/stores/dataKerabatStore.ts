import { createPersonalStore } from '../createStore';

export interface KerabatContact {
  name: string;
  contactNo: string;
  relationship: string;
  isEditable: boolean;
}

/** The family and emergency contacts of the product in progress, and the one being added. */
export const dataKerabatStore = createPersonalStore(() => ({
  listKontak: [] as KerabatContact[],
  name: '',
  contactNo: '',
  relationship: '',
  errNamaKontak: '',
  errNomorKontak: '',
  errHubunganKerabat: '',
}));
