/*
 * Drives the document pages as a borrower would, by pressing, typing and photographing, against a
 * test backend and simulated disk, GPS, dialogs and PDF frame. Tests sign in first, mostly fetch a
 * document from the server's list, then render a page and check both the screen and the requests
 * that reached the backend. Leaving a page is seen as a call of the `list` mock. Faults and delays
 * put on an endpoint bring about the late, refused and lost answers.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { signInToTestBackend } from '../../../../backend/signInToTestBackend';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { modalStore } from '../../../core/stores/modalStore';
import { isSuccess } from '../../../network/answer';
import { Endpoints } from '../../../network/endpoints';
import { shownDialogs } from '../../../platform/dialogs/nativeDialog.sim';
import { disk, files } from '../../../platform/files/files.sim';
import { documents as pdfs } from '../../../platform/files/PdfFrame.sim';
import { gps, PositionError } from '../../../platform/location/location.sim';
import { cashLoanDocuments } from '../../../screens/cashLoan/documents';
import { answer, backend, fault, opened, renderOnTop } from '../../../testApp';
import type { CameraParams, CameraShot } from '../CameraShot';
import { photoOf } from '../Photo';
import { DocumentPages } from './DocumentPages';
import type { PersonalDocument } from './Documents';
import { DocumentsPage } from './DocumentsPage';
import { Tile } from './DocumentTile';
import { DocumentViewer } from './DocumentViewer';
import { DocumentWithNumber } from './DocumentWithNumber';
import { documentSlot } from './documentSlot';

const list = jest.fn();
/**
 * Only `open.list` is replaced. Loading, saving and checking stay real, so requests still reach
 * the test backend, while a page that is done merely raises the count of `list` calls.
 */
const documents = { ...cashLoanDocuments, open: { ...cashLoanDocuments.open, list } };

beforeEach(async () => {
  // The mock is shared by the whole file; without this, counts such as `toHaveBeenCalledTimes(1)`
  // would include calls from earlier tests.
  list.mockClear();
});

/** The server's pictures have an address of their own at each call. */
const stored = (name: string) => {
  // The first three bytes are those with which a JPEG begins, so the download passes for a
  // picture. A plain text in its place is not sent, as a test below shows.
  disk.set(name, '\xff\xd8\xffstored');
  return files.address(name);
};
jest.spyOn(files, 'download').mockImplementation((_url, name) => stored(name));

/**
 * The async `act` lets promises started by the press settle as far as they can before the test
 * looks at the screen. Slower work still needs `waitFor` or a `find` query.
 */
const press = (name: string | RegExp) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const requests = (path: string) => backend.control(`requests?path=${path}`);

/**
 * Loads the list anew at each call, so a second `find` after saving shows what the server has
 * kept, not what a page holds.
 */
async function find(category: string): Promise<PersonalDocument> {
  const answer = await cashLoanDocuments.load();
  const groups = isSuccess(answer) ? answer.value.personalDocumentsGroupByCategory : [];
  const found = groups.flatMap(({ data }) => data).find(each => each.personalDocumentCategory === category);
  if (!found) throw new Error(`no ${category}`);
  return found;
}

/**
 * Puts a photo in the document's slot without opening the camera. The slot's key is made of the
 * documents' name and the category, so the document passed here must be the one whose page is
 * rendered afterwards.
 */
async function take(document: PersonalDocument) {
  const photo = photoOf(documentSlot(documents, document));
  await photo.take({ uri: 'file:///card.jpg', width: 600, height: 800 });
}

test('a tax number shows its marks and is saved without them; a new number goes out with the stored photo', async () => {
  await signInToTestBackend('081200000001');
  const document = await find('TAX_NUMBER');
  await take(document);
  const { unmount } = render(<DocumentWithNumber documents={documents} data={document} />);
  await press('SELANJUTNYA');
  screen.getByText('NPWP tidak boleh kosong!');
  fireEvent.changeText(screen.getByLabelText('NPWP'), '091234567890123');
  // Fifteen digits are grouped as 2, 3, 3, 1, 3 and 3 with marks between them. The saved number
  // below is again the bare fifteen.
  expect(screen.getByLabelText('NPWP').props.value).toBe('09.123.456.7-890.123');
  await press('SELANJUTNYA');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(1));
  unmount();

  const saved = await find('TAX_NUMBER');
  expect(saved).toMatchObject({ number: '091234567890123', isValid: true, uploadFileId: expect.any(Number) });
  render(<DocumentWithNumber documents={documents} data={saved} />);
  await screen.findByRole('button', { name: 'Foto Ulang: Foto NPWP' });
  fireEvent.changeText(screen.getByLabelText('NPWP'), '091234567890999');
  await press('SELANJUTNYA');
  // Two in total: the count runs on from the first page, as the mock is cleared between tests
  // only.
  await waitFor(() => expect(list).toHaveBeenCalledTimes(2));
  const [first, second] = await requests(Endpoints.UPLOAD_IMAGE_LAT_LONG);
  expect(first.request).not.toHaveProperty('uploadFileId');
  // The document now has a file, so the upload names its id as the one to replace and carries the
  // downloaded bytes in base64. The first upload had no id to name.
  expect(second.request).toMatchObject({ uploadFileId: saved.uploadFileId, photo: btoa('\xff\xd8\xffstored') });
  expect(await find('TAX_NUMBER')).toMatchObject({ number: '091234567890999', uploadFileId: saved.uploadFileId });
});

test('a new number goes out with the stored photo, when the new one is refused', async () => {
  await signInToTestBackend('081200000013');
  const document = await find('FAMILY_CARD');
  await take(document);
  // Refuses the new photo only; the upload after it is accepted.
  await answer(Endpoints.UPLOAD_IMAGE_LAT_LONG, { responseStatus: 'FAILED', responseMessage: 'Terlalu gelap' });
  render(<DocumentWithNumber documents={documents} data={document} />);
  fireEvent.changeText(await screen.findByLabelText('Kartu Keluarga'), '3273014503900002');
  await press('SELANJUTNYA');
  await screen.findByText('Terlalu gelap');
  await press('Pakai foto sebelumnya');
  await press('SELANJUTNYA');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(1));
  const sent = await requests(Endpoints.UPLOAD_IMAGE_LAT_LONG);
  // Index 0 is the refused new photo. Index 1 is the stored picture, sent with the new number
  // after the borrower went back to it.
  expect(sent[1].request.photo).toBe(btoa('\xff\xd8\xffstored'));
  expect(await find('FAMILY_CARD')).toMatchObject({ number: '3273014503900002' });
});

test('a new number is not sent with a text in place of the stored photo', async () => {
  await signInToTestBackend('081200000013');
  const document = await find('FAMILY_CARD');
  // Spoils one download only. The next press falls back to the file-wide mock, gets a real picture
  // and so succeeds without the number being typed again.
  jest.mocked(files.download).mockImplementationOnce((_url, name) => {
    disk.set(name, 'Server sedang sibuk');
    return files.address(name);
  });
  render(<DocumentWithNumber documents={documents} data={document} />);
  fireEvent.changeText(await screen.findByLabelText('Kartu Keluarga'), '3273014503900002');
  await press('SELANJUTNYA');
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
  expect(await requests(Endpoints.UPLOAD_IMAGE_LAT_LONG)).toEqual([]);
  // The text that was downloaded must not stay on disk as a photo, or it could be taken for the
  // document's picture at the next try.
  expect([...disk.keys()].filter(name => name.startsWith('photo-'))).toEqual([]);
  await press('SELANJUTNYA');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(1));
});

/** On the page of three photos: opens the camera for one of them. Gives what photographs it. */
async function aim(number: number) {
  // The `$` ties the number to the end of the button's name, whatever stands before it. The press
  // opens the camera, whose parameters are then the second argument of the latest call of
  // `opened`.
  await press(new RegExp(`: Foto ${number}$`));
  const { cameraAction } = (opened.mock.lastCall?.[1] ?? {}) as CameraParams;
  // Given back instead of called at once, so that a test can open the camera first and take the
  // picture later, while something else is under way.
  return (name: string) => {
    // The phone writes the beginning of a JPEG before it; this says how large the picture is.
    const shot = { path: `\xc0\x00\x11\x08\x01\xe0\x02\x80\x03${name}`, width: 640, height: 480 } as CameraShot;
    return act(async () => cameraAction?.(shot));
  };
}

const pages = ['page1', 'page2', 'page3'];
/**
 * Gives the contents of the photo files still on disk, in the order in which they were written.
 * Photos that have arrived are gone from it, so an empty list means that none is left to send.
 */
const waiting = () => [...disk].filter(([name]) => /^photo-[^.]*\.jpg/.test(name)).map(([, file]) => file);

/** The page of three photos, which then take a while to the server. */
async function openPages() {
  await signInToTestBackend('081200000001');
  const document = await find('SALARY_SLIP');
  const open = () => renderOnTop(<DocumentPages documents={documents} data={document} />);
  open();
  // One after the other, because `aim` reads the camera that was opened last; in parallel, the
  // three would get hold of the same one.
  for (const [index, name] of pages.entries()) await (await aim(index + 1))(name);
  await fault(Endpoints.UPLOAD_IMAGE_LAT_LONG, 'delay', 300);
  return open;
}

test('three photos on a slow line: who leaves their page and opens it again sees them arrive, and goes on', async () => {
  const open = await openPages();
  await press('SELANJUTNYA');
  // The sending goes on without the page. `createPDF` keeps its progress outside the component,
  // which is how the page opened next can show it.
  screen.unmount();
  open();
  screen.getByText('Sedang mengunggah...');
  expect(screen.queryByRole('button', { name: /: Foto 2$/ })).toBeNull();
  await press('SELANJUTNYA');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(1));
  // The second press must not send the photos twice: `createPDF` returns at once while the state
  // is 'sending'.
  expect(await requests(Endpoints.UPL_PERSONAL_SAVE_DOCUMENTS)).toHaveLength(1);
  expect([waiting(), shownDialogs(), modalStore.confirmationText]).toEqual([[], [], '']);

  // Later they are taken anew.
  screen.unmount();
  open();
  await press(/: Foto 2$/);
  expect(screen.queryByText('Foto terkirim.')).toBeNull();
  // Opening the page of a document sent earlier must not lead on by itself, or its photos could
  // not be taken anew.
  expect(list).toHaveBeenCalledTimes(1);
});

test('three photos that have arrived lead on after the PIN, too, which may have come before the list', async () => {
  const open = await openPages();
  screen.unmount();
  // Opened a second time to get hold of what `renderOnTop` gives, which brings the page on top
  // again; `openPages` does not hand out that of its own.
  const comeBack = open();
  await press('SELANJUTNYA');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(1));
  comeBack();
  // With the photos sent, coming on top once more leads on again, so the borrower is not left on a
  // finished page.
  expect(list).toHaveBeenCalledTimes(2);
});

test('three photos that did not arrive while he was elsewhere are sent again from their page', async () => {
  const open = await openPages();
  // The upload succeeds and only the save is refused. `createPDF` treats both alike: the state
  // becomes 'failed', with the server's message as the trouble.
  await fault(Endpoints.UPL_PERSONAL_SAVE_DOCUMENTS, 'answer', { responseStatus: 'FAILED', responseMessage: 'Gelap' });
  await press('SELANJUTNYA');
  screen.unmount();
  await waitFor(async () => expect(await requests(Endpoints.UPL_PERSONAL_SAVE_DOCUMENTS)).toHaveLength(1));
  open();
  // The refusal came while no page was open, yet it is shown on return. A 'failed' state, unlike
  // 'sending' or 'sent', lets `createPDF` start again.
  await screen.findByText('Gelap');
  await press('Coba lagi');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(1));
});

test('a page that he photographs anew, while the three before it go out, waits with the others', async () => {
  const open = await openPages();
  // The camera is opened before the sending starts, because the buttons for taking a photo are
  // gone while it runs.
  const photograph = await aim(2);
  await press('SELANJUTNYA');
  await waitFor(async () => expect(await requests(Endpoints.UPLOAD_IMAGE_LAT_LONG)).toHaveLength(1));
  await photograph('new');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(1));
  // The new photo has another address than the one that was read for the PDF, so `createPDF` marks
  // none of the three as arrived. The new one was written last and stands at the end.
  expect(waiting()).toEqual(['page1', 'page3', 'new'].map(name => expect.stringContaining(name)));
  screen.unmount();
  open();
  await press('SELANJUTNYA');
  await waitFor(() => expect(list).toHaveBeenCalledTimes(2));
  expect(waiting()).toEqual([]);
});

test('a phone that finds no place is told each time the documents come on top', async () => {
  await signInToTestBackend('081200000001');
  gps.error = new PositionError(3);
  const isTold = async () => {
    await waitFor(() => expect(modalStore.confirmationText).toMatch(/akses GPS$/));
    // Emptied so that the next check can only be met by a message told anew, not by the one still
    // standing.
    modalStore.confirmationText = '';
  };
  const comeBack = renderOnTop(<DocumentsPage documents={documents} onComplete={() => {}} />);
  await isTold();
  comeBack();
  await isTold();
  gps.error = undefined;
});

test('a document that arrives after its page was left opens no other', async () => {
  await signInToTestBackend('081200000001');
  const document = await find('FAMILY_CARD');
  await take(document);
  await backend.control('faults', { path: Endpoints.UPLOAD_IMAGE_LAT_LONG, kind: 'delay', value: 200 });
  render(<DocumentWithNumber documents={documents} data={document} />);
  fireEvent.changeText(screen.getByLabelText('Kartu Keluarga'), '3273014503900002');
  await press('SELANJUTNYA');
  screen.getByText('Sedang mengunggah...');
  screen.unmount();

  render(<DocumentsPage documents={documents} onComplete={() => {}} />);
  await screen.findByRole('button', { name: 'Kartu Keluarga, Wajib' });
  // The list was loaded while the upload was still under way, so the document first shows as
  // required. The save raises `saved.count`, on which the page loads its list again and shows it
  // complete.
  await screen.findByLabelText('Kartu Keluarga, Lengkap');
  expect(list).not.toHaveBeenCalled();
});

// Columns: the account's number, the typed one, and whether it may be saved. Without a known
// number there is nothing to compare, so a full sixteen digits pass, but twelve are still refused.
// With a known one, a difference in the last digit is enough to refuse.
test.each([
  [null, '3273014503900002', true],
  ['3273014503900002', '3273014503900002', true],
  ['3273014503900002', '3273014503900003', false],
  [null, '327301450390', false],
])('an ID card number is compared when the own one is known: %s, %s', async (known, typed, isRight) => {
  informationStoreBorrower.idCardNumber = known;
  await signInToTestBackend('081200000001');
  // Gives no answer from the server, so nothing is stored; what counts is whether the page got as
  // far as calling it.
  const save = jest.fn(async () => ({ kind: 'none', reason: 'failed' }) as const);
  const data = { title: 'KTP', personalDocumentCategory: 'ID_CARD', uploadFileId: 20_001, number: '' };
  const whole = { ...data, categoryType: 'TEXT', isValid: false, isMandatory: true };
  render(<DocumentWithNumber documents={{ ...documents, save }} data={whole} />);
  await screen.findByRole('button', { name: 'Foto Ulang: Foto KTP' });
  fireEvent.changeText(screen.getByLabelText('KTP'), typed);
  await press('SELANJUTNYA');
  expect(screen.queryByText('KTP tidak sesuai!') === null).toBe(isRight);
  await waitFor(() => expect(save).toHaveBeenCalledTimes(isRight ? 1 : 0));
});

test('a document counts as given only once it is saved; the server judges what is missing', async () => {
  await signInToTestBackend('081200000001');
  const onComplete = jest.fn();
  const document = await find('NAME_CARD');
  await take(document);
  // Two saves are lost, so the document is still not accepted after the first "Coba lagi" and is
  // taken at the second, with the same photo.
  await backend.control('faults', { path: Endpoints.UPL_PERSONAL_SAVE_DOCUMENTS, kind: 'drop', times: 2 });
  render(<DocumentsPage documents={documents} onComplete={onComplete} />);
  await screen.findByRole('button', { name: 'Kartu Keluarga, Wajib' });
  await press('Coba lagi');
  await waitFor(() => expect(modalStore.confirmationText).toMatch(/Tidak perlu memotret lagi/));
  expect(await find('NAME_CARD')).toMatchObject({ isValid: false });
  await press('Coba lagi');
  await screen.findByText('Lengkap');
  await press('SUBMIT');
  // Another required document, the family card, is still missing, so pressing the button must not
  // complete the step.
  expect(onComplete).not.toHaveBeenCalled();
});

test('a PDF that a weak line did not bring is loaded again, without new photos', async () => {
  await signInToTestBackend('081200000003');
  const document = await find('SALARY_SLIP');
  // One loading of the PDF fails; the one after "Muat ulang" succeeds.
  pdfs.lost = 1;
  render(<DocumentViewer documents={documents} data={document} />);
  await screen.findByText('Dokumen belum bisa ditampilkan.');
  await press('Muat ulang');
  await screen.findByLabelText('Slip Gaji');
});

test('letters that get larger while the page is open find room for both lines of a name', async () => {
  const data = { title: 'Kartu Keluarga', personalDocumentCategory: 'FAMILY_CARD', uploadFileId: null, number: '' };
  render(<Tile document={{ ...data, categoryType: 'SINGLE', isValid: false, isMandatory: true }} />);
  // Climbs from the text through its parents to the nearest one with a height in its style, which
  // is the room kept for the name.
  const room = (part = screen.getByText(data.title).parent): number =>
    StyleSheet.flatten(part?.props.style)?.height ?? room(part?.parent);
  const before = room();
  const window = Dimensions.get('window');
  // Doubles the font scale while the tile is mounted; the height must follow to exactly twice its
  // value, without a new render from the test.
  act(() => Dimensions.set({ window: { ...window, fontScale: 2 * window.fontScale } }));
  expect(room()).toBe(2 * before);
  // `Dimensions` is global, so the old window is put back for whatever runs next.
  act(() => Dimensions.set({ window }));
});
