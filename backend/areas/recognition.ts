/*
 * Answers a signed-in borrower's calls around reading an ID card. One call says whether a product
 * uses recognition at all, one lets the flow go on once the data are marked as edited, and one
 * takes the reviewed card as a single text. That text is checked against one pattern built from
 * the item names, and the names of the changed items are recorded as an effect.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asText } from '../../src/network/readAnswer';
import { type Area, signedIn } from '../area';
import { productNamed } from '../products';
import { plainReply, refusal, reply } from '../reply';

/** For these the card is only photographed. */
const WITHOUT_RECOGNITION = ['AGRICULTURE_PAYLATER_FORM', 'AGRICULTURE_INTEREST_PAYLATER_FORM', 'OMBREVIX_FORM'];

/**
 * The order is part of the format: the pattern expects the items in this sequence, and a match is
 * read back by position.
 */
const ITEMS = [
  ...['nik', 'nama', 'tempatLahir', 'tanggalLahir', 'gender', 'alamat', 'agama', 'status', 'pekerjaan'],
  ...['kewarganegaraan', 'provinsi', 'kota', 'kecamatan', 'kelurahan', 'rt', 'rw', 'validUntil', 'golDarah'],
];

/** Each item is name(value,T) when the borrower changed it, else name(value,F). Values aren't escaped. */
const RECORD = new RegExp(`^${ITEMS.map(name => `${name}\\((.*),([TF])\\)`).join(';')}$`, 's');

export const recognition: Area = {
  [E.ON_OFF_OCR]: signedIn(({ data }) => {
    const codeName = asText(data.codeName);
    if (!productNamed(codeName)) return refusal('Produk tidak dikenal.');
    return plainReply({ isaccocrsetup: !WITHOUT_RECOGNITION.includes(codeName) });
  }),
  [E.IS_EDITED_OCR_DATA]: signedIn(({ data }) => (data.isEdit === true ? reply() : refusal('Data tidak lengkap.'))),
  [E.SAVE_OCR_DATA]: signedIn(({ account, data, world }) => {
    const parts = RECORD.exec(asText(data.ocrData))?.slice(1);
    if (!parts) return refusal('Data KTP tidak lengkap.');
    // Each item leaves two groups, its value and its flag, so item n has its flag at 2n + 1. For
    // nama, index 1, that is parts[3].
    const changed = ITEMS.filter((_name, index) => parts[index * 2 + 1] === 'T');
    world.effects.push({ kind: 'idCardSaved', telephone: account.telephone, changed });
    return reply({ responseMessage: 'Data KTP berhasil disimpan.' });
  }),
};
