/** @jest-environment node */
import { Endpoints as E } from '../../src/network/endpoints';
import { businessAges, lookups } from '../lookups';
import type { Phone } from '../phone';
import { productNamed } from '../products';
import { testBackend } from '../startTestBackend';

const { control, phoneOf } = testBackend();

// The tests below compare the list of effects as a whole, so nothing recorded by an earlier test
// may remain.
beforeEach(() => control('reset', {}));

const trader = productNamed('PREPAID_RESELLER_FORM')?.loanProductId;
const cashLoan = productNamed('KASVIRO_FORM')?.loanProductId;
const push = { key: 'push' } as const;

/**
 * The ID of an upload comes in the callback of the answer, not in its data. Sections that carry a
 * photo are refused unless the ID belongs to a real upload, so tests call this first.
 */
async function photoOf(phone: Phone) {
  const photo = Buffer.from('ffd8ffe000104a464946', 'hex').toString('base64');
  const fields = { photo, latitude: -6.2, longitude: 106.8, uploadFileId: null };
  return (await phone.call(E.UPLOAD_IMAGE_LAT_LONG, { fields })).callback.uploadFileImageId;
}

const address = { provinsi: 'Jawa Barat', kecamatan: 'Coblong', kelurahan: 'Dago', kodePos: '40135' };

/**
 * A complete set of valid personal data, which tests vary by spreading other fields over it. The
 * parts depend on each other: digits seven to twelve of noKtp are 450390, which is day 5 plus 40
 * for a woman, month 03 and year 90. They have to agree with tglLahir and jenisKelamin, so change
 * the three together.
 */
const person = (idFotoKtp: unknown) => ({
  ...address,
  kota: 'Kota Bandung',
  nama: 'Ayu Lestari',
  noKtp: '3273014503900001',
  jenisKelamin: 'P',
  golDarah: 'B',
  tempatLahir: 'Bandung',
  tglLahir: '1990-03-05',
  alamat: 'Jalan Dago 1',
  rt: '001',
  rw: '002',
  kewanegaraan: 'WNI',
  agamaId: lookups.religion[0]?.lookupId,
  statusPerkawinanId: lookups.maritalStatus[0]?.lookupId,
  pekerjaanId: lookups.job[0]?.lookupId,
  noNpwp: '',
  validPeriod: 'SEUMUR HIDUP',
  productId: trader,
  idFotoKtp,
});

/**
 * Gives the codes of the completed rows alone, in the order of the answer. The trader product has
 * its checklist at one endpoint; any other product is asked for at the cash loan's.
 */
const checklistOf = async (phone: Phone, productId = trader) => {
  const path = productId === trader ? E.BORROWER_LIST_VALIDATION : E.BORROWER_LIST_VALIDATION_UPL;
  const rows: { code: string; valid: boolean }[] = (await phone.call(path, { ...push, data: { productId } })).data.data;
  return rows.filter(({ valid }) => valid).map(({ code }) => code);
};

test('a saved section comes back with names for its ids, and completes its row for that product alone', async () => {
  const phone = await phoneOf('new');
  expect(await checklistOf(phone)).toEqual([]);
  const id = await photoOf(phone);
  expect((await phone.call(E.BORROWER_SAVE_PERSONAL_DATA, { data: person(id) })).status).toBe('SUCCESS');
  const { data } = await phone.call(E.BORROWER_SHOW_PERSONAL_DATA, { ...push, data: { productId: trader } });
  // What is loaded differs in form from what was saved: kota comes back as kabupaten, IDs come
  // back as names, and the birth date is a time in milliseconds, taken at midnight in UTC+7.
  expect(data).toMatchObject({
    ...address,
    kabupaten: 'Kota Bandung',
    agama: 'ISLAM',
    statusKawinan: 'KAWIN',
    perkerjaan: 'KARYAWAN SWASTA',
    tglLahir: Date.parse('1990-03-05T00:00:00+07:00'),
    idFotoKtp: id,
    isEditable: 'TRUE',
  });

  const business = {
    productId: trader,
    namaUsaha: 'Konter Ayu',
    lamaUsaha: businessAges[1]?.code,
    statusUsaha: lookups.businessPlace[2]?.lookupId,
    alamatUsaha: 'Jalan Dago 1',
    rtUsaha: '1',
    rwUsaha: '2',
    provinsiUsaha: address.provinsi,
    kabupatenUsaha: 'Kota Bandung',
    kecamatanUsaha: address.kecamatan,
    kelurahanUsaha: address.kelurahan,
    kodePosUsaha: address.kodePos,
    businessPhotoId: id,
  };
  await phone.call(E.BORROWER_SAVE_DATA_USAHA, { data: business });
  // Both choices were saved as a code or an ID and have to come back as the words of their list.
  const shop = await phone.call(E.BORROWER_SHOW_DATA_USAHA, { ...push, data: { productId: trader } });
  expect(shop.data).toMatchObject({ lamaUsaha: '1 - 2 Tahun', statusUsaha: 'Sewa' });

  expect(await checklistOf(phone)).toEqual(['PERSONAL_DATA_TITLE', 'PERSONAL_BUSINESS_TITLE']);
  // The same phone asks for another product here. Its list stays empty because the sections were
  // saved for the trader product.
  expect(await checklistOf(phone, cashLoan)).toEqual([]);
  // Matching an array also compares its length, so this proves exactly two saves, in this order.
  expect(await control('effects')).toMatchObject([{ section: 'personal' }, { section: 'business' }]);
});

// Each row spoils one field of otherwise valid data and names the field that the refusal has to
// mention. The two can differ: a wrong kota is reported as kelurahan, since the village is what no
// longer fits.
test.each([
  ['a religion that no list holds', { agamaId: 999 }, 'agamaId'],
  ['an empty street', { alamat: ' ' }, 'alamat'],
  ['an ID number of another birth date', { noKtp: '3273010503900001' }, 'noKtp'],
  ['a photo that nobody has uploaded', { idFotoKtp: 7 }, 'idFotoKtp'],
  ['the village of another city', { kota: 'Kabupaten Bogor' }, 'kelurahan'],
])('%s is refused', async (_what, wrong, field) => {
  const phone = await phoneOf('new');
  const data = { ...person(await photoOf(phone)), ...wrong };
  const { callback } = await phone.call(E.BORROWER_SAVE_PERSONAL_DATA, { data });
  expect(callback).toMatchObject({ responseStatus: 'FAILED', responseMessage: expect.stringContaining(field) });
  // A refused section must leave no trace, not even for the fields that were right.
  expect(await control('effects')).toEqual([]);
});

/**
 * Fields that are spread over the common person for the farming product. Its pekerjaanId comes
 * from the list of positions and so replaces the one from the list of jobs.
 */
const farmer = {
  pekerjaanId: lookups.position[0]?.lookupId,
  educationLevelId: lookups.education[0]?.lookupId,
  motherMaidenName: 'Siti Aminah',
  namaPasangan: 'Asep Sunandar',
  nikPasangan: '3273010101880001',
  jmlhTanggungan: '2',
  tglLahirPasangan: '1988-01-01',
};
/**
 * The number of dependants is sent as the text '2' under jmlhTanggungan, and loaded as the number
 * 2 under jmlTanggungan.
 */
const farmerLoaded = { perkerjaan: 'PETANI/PEKEBUN', educationLevel: 'SD', jmlTanggungan: 2 };
/**
 * The domicile travels in the same call as the personal data, told apart by "Dom" at the end of
 * each name. The presence of alamatDom is what makes the backend save it too.
 */
const home = {
  alamatDom: 'Jalan Melati 2',
  rtDom: '3',
  rwDom: '4',
  provinsiDom: 'DKI Jakarta',
  kotaDom: 'Jakarta Selatan',
  kecamatanDom: 'Tebet',
  kelurahanDom: 'Kebon Baru',
  kodePosDom: '12830',
  statusKepemilikanRumahIdDom: lookups.residence[0]?.lookupId,
  lamaTinggalIdDom: lookups.lengthOfStay[1]?.lookupId,
  educationLevelIdDom: lookups.education[4]?.lookupId,
  namaIbuDom: 'Siti Aminah',
};
/**
 * Unlike most choices in these tests, the length of stay is expected back as its ID, not as words.
 */
const homeLoaded = { kabupatenDom: 'Jakarta Selatan', lamaTinggalIdDom: lookups.lengthOfStay[1]?.lookupId };

// The columns are product, saving endpoint and its key, loading endpoint and its key, fields laid
// over the common person, and fields expected on loading. The keys stand apart because they can
// differ within one product: OMBREVIX_FORM saves with 'long' and loads with 'push'.
test.each([
  ['KASVIRO_FORM', E.SAVE_PERSONAL_DATA_UPL, 'push', E.SHOW_PERSONAL_DATA_UPL, 'push', home, homeLoaded],
  ['KELVORA_PAYLATER_FORM', E.SAVE_PERSONAL_DATA_PAYLATER, 'long', E.SHOW_PERSONAL_DATA_PAYLATER, 'long', {}, {}],
  [
    'AGRICULTURE_FORM',
    E.SAVE_PERSONAL_AGRICULTURE_DATA,
    'long',
    E.SHOW_PERSONAL_AGRICULTURE_DATA,
    'long',
    farmer,
    farmerLoaded,
  ],
  [
    'OMBREVIX_FORM',
    E.OMBREVIX_SAVE_PERSONAL_DATA,
    'long',
    E.OMBREVIX_SHOW_PERSONAL_DATA,
    'push',
    { golDarah: '', validPeriod: undefined },
    { agama: 'ISLAM' },
  ],
] as const)('%s has its own personal data', async (codeName, saves, saveKey, loads, loadKey, more, loaded) => {
  const phone = await phoneOf('new');
  const productId = productNamed(codeName)?.loanProductId;
  // The order of the spreads matters: productId has to come after the person, who brings the
  // trader's, and the row's own fields come last so that they win.
  const data = { ...person(await photoOf(phone)), productId, ...more };
  expect((await phone.call(saves, { key: saveKey, data })).callback.responseMessage).toBe('Data berhasil disimpan.');
  const answer = await phone.call(loads, { key: loadKey, data: { productId } });
  expect(answer.data).toMatchObject({ nama: 'Ayu Lestari', kabupaten: 'Kota Bandung', ...loaded });
});

test('checked data stay as they are, but a value that no list holds any more may be replaced', async () => {
  const phone = await phoneOf('halfway');
  const { data } = await phone.call(E.BORROWER_SHOW_PERSONAL_DATA, { ...push, data: { productId: trader } });
  expect(data).toMatchObject({ isEditable: 'FALSE', golDarah: 'TIDAK TAHU' });
  // Sends the loaded data back as if nothing had changed. Fields whose loaded name or form differs
  // from the saved one are set by hand: kota from kabupaten, the birth date as text, and the
  // marital status as an ID.
  const again = {
    ...person(data.idFotoKtp),
    ...data,
    kota: data.kabupaten,
    tglLahir: '1990-03-12',
    statusPerkawinanId: lookups.maritalStatus[1]?.lookupId,
  };
  const save = (changed: object) => phone.call(E.BORROWER_SAVE_PERSONAL_DATA, { data: { ...again, ...changed } });
  // The blood type may change, because 'TIDAK TAHU' is in no list, but the new name has to be
  // refused. The next call sends the blood type alone and passes.
  expect((await save({ golDarah: 'A', nama: 'Orang Lain' })).callback.responseMessage).toContain('nama');
  expect((await save({ golDarah: 'A' })).status).toBe('SUCCESS');
});

test('the cash loan is filed when all data are there, once', async () => {
  const halfway = await phoneOf('halfway');
  // Filing names the product loanProductId, where the sections use productId.
  const submit = { ...push, data: { loanProductId: cashLoan } };
  expect((await halfway.call(E.UPL_SUBMIT, submit)).status).toBe('FAILED');
  const phone = await phoneOf('complete');
  expect(await checklistOf(phone, cashLoan)).toHaveLength(6);
  expect((await phone.call(E.UPL_SUBMIT, submit)).status).toBe('SUCCESS');
  // The same call a second time has to fail, and the effects below must hold a single filing.
  expect((await phone.call(E.UPL_SUBMIT, submit)).status).toBe('FAILED');
  expect(await control('effects')).toMatchObject([{ kind: 'applicationFiled', product: 'KASVIRO_FORM' }]);
});

test('documents are complete once every mandatory one is there, in its own form', async () => {
  const phone = await phoneOf('new');
  const photo = await photoOf(phone);
  const bytes = Buffer.from('%PDF-1.4').toString('base64');
  // A PDF goes through the same endpoint and the same photo field as a picture; only its bytes
  // differ.
  const pdf = await phone.call(E.UPLOAD_IMAGE_LAT_LONG, { fields: { photo: bytes, latitude: 0, longitude: 0 } });
  const save = async (category: string, documentFileId: unknown, number = '') =>
    (
      await phone.call(E.UPL_PERSONAL_SAVE_DOCUMENTS, {
        ...push,
        data: { documents: { category, documentFileId, number } },
      })
    ).status;
  // A salary slip has to be a PDF, so the photo fails where the PDF passes. The family card takes
  // the photo, but needs its number as well.
  expect(await save('SALARY_SLIP', photo)).toBe('FAILED');
  expect(await save('SALARY_SLIP', pdf.callback.uploadFileImageId)).toBe('SUCCESS');
  expect(await save('FAMILY_CARD', photo)).toBe('FAILED');
  expect(await save('FAMILY_CARD', photo, '3273010101010001')).toBe('SUCCESS');
  const check = async () => (await phone.call(E.UPL_PERSONAL_CHECK_PHOTOS_DOCUMENTS)).status;
  // Two documents are saved by now and the check still fails; the electricity bill is the last
  // mandatory one.
  expect(await check()).toBe('FAILED');
  expect(await save('ELECTRICITY_BILL', photo)).toBe('SUCCESS');
  expect(await check()).toBe('SUCCESS');
});

test('the reviewed ID card tells what was corrected', async () => {
  const phone = await phoneOf('new');
  const items = 'nik nama tempatLahir tanggalLahir gender alamat agama status pekerjaan kewarganegaraan provinsi kota';
  const names = `${items} kecamatan kelurahan rt rw validUntil golDarah`.split(' ');
  // The value holds brackets, commas and a semicolon, the very signs that separate items. For nama
  // the text is nama(Jalan (A), 1;2,T), which must still be read as one value with the flag T.
  const ocrData = names.map(name => `${name}(Jalan (A), 1;2,${name === 'nama' ? 'T' : 'F'})`).join(';');
  expect((await phone.call(E.SAVE_OCR_DATA, { ...push, data: { ocrData: 'nik(1,F)' } })).status).toBe('FAILED');
  expect((await phone.call(E.SAVE_OCR_DATA, { ...push, data: { ocrData } })).status).toBe('SUCCESS');
  expect(await control('effects')).toMatchObject([{ kind: 'idCardSaved', changed: ['nama'] }]);
});
