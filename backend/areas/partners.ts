/*
 * Takes a signed-in trader through opening an account at a partner bank. The phone can ask whether
 * the personal data of the registration is there, fetch it to fill the form, and send the form in.
 * The sent fields are tested by themselves and not compared with the stored record. A flag per
 * account lets one application through.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asText } from '../../src/network/readAnswer';
import type { Account } from '../accounts';
import { type Area, signedIn } from '../area';
import { productNamed } from '../products';
import { placeWithPostalCode } from '../regions';
import { recordOf } from '../registration/records';
import { sections } from '../registration/sections';
import { refusal, reply } from '../reply';
import { isEmail, isPhoneNumber } from '../validity';
import { stateOf } from '../world';

/**
 * The flag is changed in place, so this relies on getting the same object back for the same
 * account.
 */
const bankAccountOf = stateOf((_account: Account) => ({ isAsked: false }));

/** The partner bank takes the personal data of the trader's registration over. */
export const partners: Area = {
  [E.CHECK_VALID_PERSONAL]: signedIn(({ account, world }) => {
    // The record is looked up under this product. The next handler uses the same name, so both
    // speak of the same registration.
    const product = productNamed('PREPAID_RESELLER_FORM');
    const isKnown = recordOf(sections.traderPersonal, { account, world, product }) !== undefined;
    const responseMessage = isKnown ? 'Berhasil' : 'Lengkapi data pribadi Anda terlebih dahulu.';
    // Missing data is no refusal here: the answer lies in `isValidPersonal`, as text and not as a
    // boolean.
    return reply({ responseMessage, data: { isValidPersonal: isKnown ? 'TRUE' : 'FALSE' } });
  }),
  [E.BANK_INFO_ACCOUNT_NEW]: signedIn(({ account, world }) => {
    const product = productNamed('PREPAID_RESELLER_FORM');
    // Without a record the form still gets the account's name and e-mail address, and null for the
    // rest.
    const known = recordOf(sections.traderPersonal, { account, world, product }) ?? {};
    const data = {
      name: account.name,
      birthday: known.tglLahir ?? null,
      idCardNumber: known.noKtp ?? null,
      email: account.email,
      address: known.alamat ?? null,
      province: known.provinsi ?? null,
      city: known.kabupaten ?? null,
      subdistrict: known.kecamatan ?? null,
      village: known.kelurahan ?? null,
      postalCode: known.kodePos ?? null,
    };
    return reply({ data: { data } });
  }),
  [E.BANK_REGISTRATION_NEW]: signedIn(({ account, data, world }) => {
    // The date must be written as four, two and two digits, the identity number must have sixteen
    // digits, and the postal code must belong to a known place.
    const isComplete =
      asText(data.name).trim() !== '' &&
      /^\d{4}-\d\d-\d\d$/.test(asText(data.birthDate)) &&
      /^\d{16}$/.test(asText(data.idCard)) &&
      isPhoneNumber(asText(data.mobile)) &&
      isEmail(asText(data.email)) &&
      placeWithPostalCode(data.postalCode) !== undefined;
    if (!isComplete) return refusal('Periksa kembali data Anda.');
    // Comes after the test of the fields, so an incomplete form doesn't use up the one
    // application. A second complete one is refused and adds no second effect.
    if (bankAccountOf(account).isAsked) return refusal('Pendaftaran rekening Anda sudah kami terima.');
    bankAccountOf(account).isAsked = true;
    world.effects.push({ kind: 'bankAccountAsked', telephone: account.telephone });
    return reply({ responseMessage: 'Pendaftaran rekening Anda sudah kami terima.' });
  }),
};
