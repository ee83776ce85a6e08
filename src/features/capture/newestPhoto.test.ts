/*
 * Follows the employee card's photo id through replacements, a restart and a failed save. Every
 * photo replaces the one before it, and opened() loads the section again to show which id the
 * borrower ends up with. Numbers and texts are told apart on purpose, since they show whether an
 * id came from the section or from what was remembered.
 */
import { forgetInMemory } from '../../core/personalData';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, requests } from '../../testApp';
import { employment } from '../registration';
import { photoOf } from './Photo';
import { registrationPhotosUploadStore } from './registrationPhotosUploadStore';

const COMPLETE = '13';
const slot = registrationPhotosUploadStore.employeeCard;

/** A new photo of the card; the server gives it this id. */
async function photograph(uploadFileImageId: number | string) {
  await answer(Endpoints.UPLOAD_IMAGE_LAT_LONG, { responseStatus: 'SUCCESS', uploadFileImageId });
  await photoOf(slot).take({ uri: 'file:///card.jpg', width: 600, height: 400 });
  await photoOf(slot).send();
}

async function opened() {
  await employment.load();
  return dformDataEmployeeStore.employeeCardId;
}

/**
 * Memory is emptied and the same account begins again, so what is found afterwards was kept in
 * storage.
 */
async function restart() {
  forgetInMemory();
  await begin(COMPLETE, 11);
}

test('a new photo with an id of its own stays until its section names it, and one from another phone stays then', async () => {
  await begin(COMPLETE, 11);
  const first = Number(await opened());
  await photograph(777);
  expect(await opened()).toBe(777);
  await restart();
  expect(await opened()).toBe(777);

  // The failed save leaves the section naming the first id. Replacing 777 by '778' must therefore
  // also turn the older entry, first to 777, into first to '778'.
  await answer(Endpoints.BORROWER_UPL_SAVE_EMPLOYMENT, { responseStatus: 'FAILED', responseMessage: 'Belum bisa' });
  await employment.save();
  await photograph('778');
  expect(await requests(Endpoints.UPLOAD_IMAGE_LAT_LONG)).toHaveLength(2);
  expect(await opened()).toBe('778');

  const named = (employeeCardId: number | string) =>
    answer(Endpoints.BORROWER_SHOW_EMPLOYMENT, { responseStatus: 'SUCCESS', data: { employeeCardId } });
  await named(900);
  expect(await opened()).toBe(900);
  // The server uses its first id again.
  await opened();
  // Now 778 leads to the first id, and the first id's own entry is deleted. Otherwise the two
  // would point at each other, and a section naming the first id would be sent elsewhere.
  await photograph(String(first));
  expect(await opened()).toBe(first);
  await named(778);
  // A text here, a number above: this one comes from the remembered entry for 778, that one
  // straight from the section.
  expect(await opened()).toBe(String(first));
});
