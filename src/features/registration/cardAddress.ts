import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { emptyAddress } from '../../core/stores/emptyAddress';
import { type ClientCall, send } from '../../network/clients';
import { asRecord } from '../../network/readAnswer';
import type { AddressDraft, DomicileDraft, KnownAddress } from './fields';
import { personalData } from './personalData';
import { draftOwner, keptFor, withProduct } from './sectionDraft';
import { isTold, translate } from './sectionRows';

const rows = translate<AddressDraft>({
  streetName: 'alamat',
  rt: 'rt',
  rw: 'rw',
  province: 'provinsi',
  city: 'kabupaten',
  subDistrict: 'kecamatan',
  village: 'kelurahan',
  zipCode: 'kodePos',
});

export const addressParts = [
  'streetName',
  'rt',
  'rw',
  'zipCode',
  'province',
  'city',
  'subDistrict',
  'village',
] as const;
export const twin = (part: (typeof addressParts)[number]) => `${part}2` as const;

/** The ID card's address as that of the home. */
export const asHome = (card: AddressDraft): Partial<DomicileDraft> =>
  Object.fromEntries(addressParts.map(part => [twin(part), card[part]]));

const FORMER = 'formerAddress';

/**
 * Before a card is saved whose borrower has his home in a record of its own: the home may still be at the card's old
 * address, until it is saved, too.
 */
export async function keepFormerAddress(card: Partial<AddressDraft>): Promise<void> {
  const product = draftOwner();
  if (card.streetName && !(await keptDraft(product, FORMER))) await keepDraft(product, FORMER, rows.toServer(card));
}
export const forgetFormerAddress = () => dropDraft(draftOwner(), FORMER);

/** Loads the ID card's address for a page that may take it over. A failure says nothing. */
export const cardAddress = (call: ClientCall) => async (): Promise<KnownAddress | undefined> => {
  const product = draftOwner();
  const answer = await send(call, { data: withProduct(), reads: rows.reads });
  if (answer.kind === 'none' || !isTold(answer.status)) return undefined;
  const stored = rows.fromServer(answer.value ?? {});
  // The card may have been read a moment ago, and not be saved yet.
  const { typed } = await keptFor(product, personalData.name, stored);
  const former = await keptDraft(product, FORMER);
  return {
    address: { ...emptyAddress(), ...stored, ...typed },
    former: former ? rows.fromServer(asRecord(former)) : stored,
  };
};
