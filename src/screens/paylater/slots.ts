import { paylaterStore } from '../../core/stores/paylaterStore';
import { idIn, type PhotoSlot } from '../../features/capture/PhotoSlot';
import { photos } from '../../features/capture/photos';
import { dformDataEmployeePaylaterStore } from './stores';

/** The photos of the registration, each with the field that holds its id. */
export const slots = {
  ktp: { ...photos.ktp, name: 'KTP', id: idIn(paylaterStore, 'idFotoKtp') },
  employeeCard: {
    ...photos.employeeCard,
    name: 'idCard',
    id: idIn(dformDataEmployeePaylaterStore, 'employeeCardId'),
  },
} satisfies Record<string, PhotoSlot>;
