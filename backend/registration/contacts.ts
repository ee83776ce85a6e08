import { asRecords, asText } from '../../src/network/readAnswer';
import { lookups } from '../lookups';
import type { Read } from './fields';

interface Contact {
  name: string;
  contactNo: string;
  relationship: string;
}

/** How many contacts a product asks for at least, and whether a second friend is refused. */
const rules: Record<string, { least: number; oneFriend?: boolean }> = {
  KASVIRO_FORM: { least: 3, oneFriend: true },
  KELVORA_PAYLATER_FORM: { least: 3 },
  OMBREVIX_FORM: { least: 1, oneFriend: true },
};

const isContact = ({ name, contactNo, relationship }: Contact) =>
  name !== '' && /^\d{8,15}$/.test(contactNo) && lookups.relationship.some(({ category }) => category === relationship);

export const readContacts: Read = (sent, { product }) => {
  const { least, oneFriend } = rules[product?.codeName ?? ''] ?? { least: 1 };
  const contacts = asRecords(sent).map(({ name, contactNo, relationship }) => ({
    name: asText(name).trim(),
    contactNo: asText(contactNo),
    relationship: asText(relationship),
  }));
  const friends = contacts.filter(({ relationship }) => relationship === 'Teman').length;
  return contacts.length >= least && contacts.every(isContact) && !(oneFriend && friends > 1) ? contacts : undefined;
};
