/*
 * Checks each section of the registration forms twice, product by product: once with the server
 * refusing to show it, and once for a newcomer of whom it has nothing. The table names the
 * endpoint that loads a section, the page that saves it and, where needed, the list row that opens
 * it. `isSaved` walks that way, filling the stores directly instead of typing, and the recorded
 * effects tell whether a save reached the backend. Moves and `modalStore.confirmationText` are
 * shared between runs, so it clears them first.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ReactElement } from 'react';
import { type LookupName, lookups } from '../../backend/lookups';
import { dataFamilyStore } from '../core/stores/dataFamilyStore';
import { dataKerabatStore } from '../core/stores/dataKerabatStore';
import { dataUsahaStore } from '../core/stores/dataUsahaStore';
import { dformDataEmployeePaylaterStore } from '../core/stores/dformDataEmployeePaylaterStore';
import { dformDataEmployeeStore } from '../core/stores/dformDataEmployeeStore';
import { modalStore } from '../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../core/stores/onBoardingBorrowerStore';
import { paylaterStore } from '../core/stores/paylaterStore';
import { photoOf } from '../features/capture/Photo';
import { registrationPhotosUploadStore } from '../features/capture/registrationPhotosUploadStore';
import type { ProductCode } from '../features/products/catalogue';
import { Endpoints as E } from '../network/endpoints';
import * as cashLoan from '../screens/cashLoan/registration';
import * as farming from '../screens/farming/registration';
import * as partners from '../screens/partners/registration';
import * as paylater from '../screens/paylater/registration';
import * as trader from '../screens/trader/registration';
import { answer, backend, begin, forgetMoves, moves, press } from '../testApp';

/*
 * What the server has of a borrower is replaced as a whole by the next save. So a section that it refuses to show has no
 * form, while that of a newcomer opens empty.
 */

const [NEW, COMPLETE] = ['01', '13'];

/**
 * Gives undefined if the list has no such name, so a renamed entry shows up as a missing id in the
 * papers.
 */
const idOf = (list: LookupName, name: string) => lookups[list].find(({ category }) => category === name)?.lookupId;

/**
 * Spread into the papers twice, the second time with a 2 behind each field: `city` and `city2` are
 * both "Kota Bandung".
 */
const address = {
  ...{ streetName: 'Jalan Dago 5', rt: '001', rw: '002', zipCode: '40135' },
  ...{ province: 'Jawa Barat', city: 'Kota Bandung', subDistrict: 'Coblong', village: 'Dago' },
};
/** Whatever the forms ask for; the lists find the ids. */
const papers = {
  ...{ name: 'Budi Santoso', ktp: '3174011203900001', gender: 'L', bloodType: 'O', placeOfBirth: 'Jakarta' },
  ...{ dateSelectedMillis: new Date(1990, 2, 12).getTime(), religion: 'ISLAM', statusPerkawinan: 'BELUM KAWIN' },
  ...{ occupation: 'KARYAWAN SWASTA', validIdCard: 'SEUMUR HIDUP', education: 'SMP', motherName: 'Siti' },
  // Found on the pages before.
  ...{ religionVal: idOf('religion', 'ISLAM'), statusPerkawinanVal: idOf('maritalStatus', 'BELUM KAWIN') },
  educationVal: idOf('education', 'SMP'),
  ...{ ...address, ...Object.fromEntries(Object.entries(address).map(([field, value]) => [`${field}2`, value])) },
  ...{ statusTempatTinggal: 'Kos', lamaTinggal: 'Lebih dari 5 Tahun', accountNumber: '0012345678' },
  ...{ officeName: 'Sinar Abadi', industry: 'Perdagangan', salary: '7.500.000', salaryPaymentDate: '25' },
  ...{ job: 'STAF', officePhone: '0215550100', employmentStatus: 'Karyawan Tetap' },
  ...{ workExperienceYearName: '3', workExperienceMonthName: '11' },
  ...{ namaUsaha: 'Konter Melati', lamaUsaha: 'Lebih dari 2 Tahun', statusUsaha: 'Sewa' },
};
/**
 * The index makes the numbers differ: 081200001110, 081200001111 and 081200001112.
 */
const contacts = ['Ani', 'Budi', 'Citra'].map((name, index) => ({
  ...{ name, contactNo: `08120000111${index}`, relationship: 'Orang Tua', isEditable: true },
}));

/**
 * Fills every store whatever the section is, so one function serves all pages. It must run after
 * the page has loaded, or the server's answer could overwrite what it put in.
 */
async function fillIn() {
  const photo = photoOf(registrationPhotosUploadStore.business);
  await photo.take({ uri: 'file:///photo.jpg', width: 600, height: 400 });
  // One picture is really sent, and its id stands for the identity card, the business and the
  // employee card alike.
  const id = (await photo.send())?.id;
  const given = { ...papers, idFotoKtp: id, idFotoUsaha: id, employeeCardId: id };
  const stores = [
    ...[onBoardingBorrowerStore, paylaterStore, cashLoan.domicile.draft],
    ...[dataUsahaStore, dformDataEmployeeStore, dformDataEmployeePaylaterStore],
  ];
  // In one MobX action, so the page reacts once to the finished data and not to each field.
  runInAction(() => {
    for (const store of stores) {
      // Takes just the fields that a store already has. Without the filter, `Object.assign` would
      // add foreign ones, such as a salary to a store that knows none.
      Object.assign(store, Object.fromEntries(Object.entries(given).filter(([field]) => field in store)));
    }
    dataKerabatStore.listKontak = contacts;
    dataFamilyStore.listKontak = contacts;
  });
}

interface Section {
  /** Where the server is asked for it, unless the page does that. */
  open?: () => unknown;
  /** The page that saves it. */
  page: ReactElement;
}

/** Goes as far as a borrower can: false when no form opens. */
async function isSaved({ open, page }: Section): Promise<boolean> {
  // Left over from the run before, a move or a message would end the wait below before the server
  // has answered.
  forgetMoves();
  modalStore.confirmationText = '';
  if (open) {
    await open();
    // Either sign is an answer: a message if the server refused, a move if the section may open.
    await waitFor(() => expect(modalStore.confirmationText !== '' || moves().length > 0).toBe(true));
    if (moves().length === 0) return false;
    // The move is only a sign here. The list is taken away and the page rendered by hand, so that
    // the buttons found below are the page's own.
    screen.unmount();
  }
  render(page);
  // A page that loads its own data ends in one of two ways: with the button to save, or with the
  // one to load again, which means that there is no form.
  await screen.findByRole('button', { name: /^(SIMPAN|Muat ulang)$/ });
  if (screen.queryByRole('button', { name: 'Muat ulang' })) return false;
  await act(fillIn);
  // The lists must be there before the save, since the papers hold names whose ids the form finds
  // in them.
  await waitFor(() => expect(screen.queryByRole('button', { name: /Memuat daftar/ })).toBeNull());
  await press('SIMPAN');
  // A save that never arrives fails the test here. So false from this function means that no form
  // opened, not that saving went wrong.
  await waitFor(async () => expect(await saves()).not.toEqual([]));
  return true;
}

/**
 * Just the effects that `deeds` in roads/search.ts leaves out.
 */
const saves = async () =>
  (await backend.control('effects')).filter(({ kind }: { kind: string }) => kind === 'sectionSaved');

/**
 * Gives a function, so the list is rendered when the test opens the section and not while the
 * table is being built.
 */
const inList = (List: () => ReactElement, row: RegExp) => () => {
  render(<List />);
  return press(row);
};

const ofTrader = (row: RegExp, page: ReactElement) => ({ open: inList(trader.Checklist, row), page });
const ofPaylater = (row: RegExp, page: ReactElement) => ({ open: inList(paylater.Checklist, row), page });
const ofFarming = (row: RegExp, page: ReactElement) => ({ open: inList(farming.Checklist, row), page });

/**
 * Two farming products share these sections, so they are listed once. Those without `open` are
 * loaded by their page.
 */
const farm = {
  [E.SHOW_PERSONAL_AGRICULTURE_DATA]: ofFarming(/^Data Pribadi/, <farming.DataPersonal3 />),
  [E.SHOW_BUSINESS_AGRICULTURE_DATA]: ofFarming(/^Data Usaha/, <farming.DataBusiness />),
  [E.BORROWER_UPL_SHOW_DATA_BANK]: { page: <farming.DataBank /> },
  [E.SHOW_FAMILY_AGRICULTURE_DATA]: { page: <farming.DataFamily /> },
};

/**
 * Each key does two jobs: it titles the test, and it is the endpoint whose answer the test
 * replaces. It must therefore be the one that this section really loads from.
 */
const products: [code: ProductCode, id: number, sections: Record<string, Section>][] = [
  [
    'KASVIRO_FORM',
    11,
    {
      [E.SHOW_PERSONAL_DATA_UPL]: {
        // No list here: the same page, rendered with `begins`, asks for the data and moves on, and
        // is then rendered again without it to be filled in.
        open: () => render(<cashLoan.UplDataPersonal begins />),
        page: <cashLoan.UplDataPersonal />,
      },
      [E.BORROWER_UPL_SHOW_DOMISILI]: { page: <cashLoan.UplDataPersonalInformation /> },
      [E.BORROWER_SHOW_EMPLOYMENT]: { page: <cashLoan.UplDataJob /> },
      [E.BORROWER_UPL_SHOW_DATA_BANK]: { page: <cashLoan.UplDataBank /> },
      [E.BORROWER_SHOW_KERABAT]: { page: <cashLoan.UplDataContacts /> },
    },
  ],
  [
    'PREPAID_RESELLER_FORM',
    12,
    {
      [E.BORROWER_SHOW_PERSONAL_DATA]: ofTrader(/^Data Pribadi/, <trader.DataPersonal3 />),
      [E.BORROWER_UPL_SHOW_DOMISILI]: ofTrader(/^Data Informasi/, <trader.OnBoardingBorrowerDataAlamat />),
      [E.BORROWER_SHOW_DATA_USAHA]: ofTrader(/^Data Usaha/, <trader.DataBusiness1 />),
      [E.BORROWER_UPL_SHOW_DATA_BANK]: { page: <trader.DataBank /> },
      [E.BORROWER_SHOW_KERABAT]: { page: <trader.DataFamily /> },
    },
  ],
  [
    'KELVORA_PAYLATER_FORM',
    13,
    {
      [E.SHOW_PERSONAL_DATA_PAYLATER]: ofPaylater(/^Data Pribadi/, <paylater.DataPersonal3 />),
      [E.SHOW_RESIDENCE_DATA_PAYLATER]: { page: <paylater.DataDomicile /> },
      [E.SHOW_EMPLOYEE_DATA_PAYLATER]: ofPaylater(/^Data Pekerjaan/, <paylater.DataEmployee3 />),
      [E.BORROWER_PAYLATER_SHOW_DATA_BANK]: { page: <paylater.DataBank /> },
      [E.SHOW_FAMILY_DATA_PAYLATER]: { page: <paylater.DataFamily /> },
    },
  ],
  ['AGRICULTURE_FORM', 14, farm],
  ['AGRICULTURE_INTEREST_PAYLATER_FORM', 16, farm],
  [
    'OMBREVIX_FORM',
    17,
    {
      [E.OMBREVIX_SHOW_PERSONAL_DATA]: {
        open: inList(partners.OmbrevixRegistrationNavigator, /^Data Pribadi/),
        page: <partners.OmbrevixDataPersonal3 />,
      },
      [E.OMBREVIX_SHOW_BANK_DATA]: { page: <partners.OmbrevixDataBank /> },
      [E.OMBREVIX_SHOW_FAMILY_DATA]: { page: <partners.OmbrevixDataFamily1 /> },
    },
  ],
];

describe.each(products)('%s', (codeName, id, sections) => {
  test.each(Object.entries(sections))('%s', async (load, section) => {
    await begin(COMPLETE, id, codeName);
    // A borrower with complete data is the one who could lose something: an empty form shown after
    // this refusal might be saved over them.
    await answer(load, { responseStatus: 'FAILED', responseMessage: 'Server sibuk' });
    expect(await isSaved(section)).toBe(false);
    // The server's own words must reach him, whether the list or the page asked.
    expect([modalStore.confirmationText, await saves()]).toEqual(['Server sibuk', []]);
    // `isSaved` returns with its last screen still mounted, which would otherwise be there beside
    // the newcomer's.
    screen.unmount();

    await begin(NEW, id, codeName);
    // A success without any data is what tells a newcomer from a refusal, and here the form has to
    // open and save.
    await answer(load, { responseStatus: 'SUCCESS' });
    expect(await isSaved(section)).toBe(true);
  });
});
