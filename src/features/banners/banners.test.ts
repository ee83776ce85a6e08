/*
 * Runs the banner modules against the test backend, from the first load through saved copies and
 * pop-up turns to the screen that a tap opens. Results are read from the stores, the phone's
 * storage, the recorded moves and the requests that the backend received. A restart is played by
 * resetting the stores while the storage stays, so what a test finds afterwards must have been
 * kept or loaded anew. Faults set on the backend stand in for changed stamps and lost connections.
 */
import { products } from '../../../backend/products';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { resetStore } from '../../core/createStore';
import { forget, keep, keptNames, read } from '../../core/storage';
import { createLoanNavigatorStore } from '../../core/stores/createLoanNavigatorStore';
import { loginStore } from '../../core/stores/loginStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Endpoints as E } from '../../network/endpoints';
import { clearDialogs, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend, forgetMoves, moves } from '../../testApp';
import { type Banner, bannerStore } from './bannerStore';
import { openBanner } from './openBanner';
import { popUpSlides } from './popUpSlides';
import { popUpStore } from './popUpStore';
import { closePopUp, popUpTurn } from './popUpTurns';
import { refreshLoadBanner } from './refreshLoadBanner';
import { updateBanners } from './updateBanners';

const MINUTE = 60_000;
/**
 * Asks every 10 ms for at most 3 seconds. It doesn't throw when the time is up, so the expectation
 * after it has to notice the failure.
 */
async function until(isSo: () => unknown) {
  for (const end = Date.now() + 3000; Date.now() < end && !(await isSo()); ) {
    await new Promise(resolve => setTimeout(resolve, 10));
  }
}
const copiesSaved = () => until(() => bannerStore.bannerSaved === 'saved');
const asked = async (path: string) => (await backend.control(`requests?path=${path}`)).length;

/**
 * Leaves the storage alone: only what lives in memory goes.
 */
function forgetRun() {
  resetStore(bannerStore);
  resetStore(popUpStore);
}

/** As after the app was closed and opened again. */
async function startAgain() {
  forgetRun();
  await refreshLoadBanner();
}

// The storage is emptied before the start, so that each test begins like a phone that has kept
// nothing.
beforeEach(async () => {
  for (const key of await keptNames()) await forget(key);
  await startAgain();
});

test('the first start shows the live banners and keeps copies; later ones load nothing until something changes', async () => {
  expect(await updateBanners('DASHBOARD')).toBe(true);
  expect(popUpSlides().map(({ title, picture }) => [title, picture.slice(-8)])).toEqual([
    ['Kasviro', '/301.png'],
    ['Promo bulan ini', '/302.png'],
    ['Bayar tepat waktu', '/303.png'],
  ]);
  // The copies are saved after updateBanners has settled, so the storage can't be checked before
  // this.
  await copiesSaved();
  expect([await read('firstInstallApp'), await read('bannerStatus')]).toEqual(['notFirst', 'saved']);

  await startAgain();
  expect(await updateBanners('DASHBOARD')).toBe(true);
  expect(popUpSlides().map(({ title }) => title)).toEqual(['Kasviro', 'Promo bulan ini', 'Bayar tepat waktu']);
  // The picture now comes from the phone as a data link instead of an address, and the count below
  // stays at 1: the list wasn't loaded again.
  expect(popUpSlides()[0]?.picture).toMatch(/^data:image\/png;base64,iVBOR/);
  expect(await asked(E.BANNER_LIST_OFFLINE)).toBe(1);

  // A kept version that differs from the running one makes the copies be fetched anew, even
  // without a restart.
  await keep('versionSaved', '3011');
  await updateBanners('DASHBOARD');
  await copiesSaved();
  const [, again] = await backend.control(`requests?path=${E.SAVE_BANNER_LIST_OFFLINE_2}`);
  expect(again.request.bannerId).toEqual([304, 305, 301, 302, 303]);
  // Three and not six: the new copies replace the old ones.
  expect(bannerStore.bannerPopupSaved).toHaveLength(3);
});

test('stamps that are written out tell a change as well', async () => {
  // Returns the total of list requests so far, not those of this call. The results 1, 1, 2
  // therefore mean a load, none for the same stamp, and a load for the other stamp.
  const check = async (checkChangeOn: string) => {
    const value = { responseStatus: 'SUCCESS', checkChangeOn, checkCreateOn: null };
    await backend.control('faults', { path: E.CHECK_UPDATE_BANNER_OFFLINE, kind: 'answer', value });
    await updateBanners('DASHBOARD');
    await copiesSaved();
    return asked(E.BANNER_LIST_OFFLINE);
  };
  expect(await check('01-12-2026 10:00')).toBe(1);
  expect(await check('01-12-2026 10:00')).toBe(1);
  expect(await check('02-01-2027 08:00')).toBe(2);
});

test('copies that could not be saved wait for the next start', async () => {
  await backend.control('faults', { path: E.SAVE_BANNER_LIST_OFFLINE_2, kind: 'drop', times: 2 });
  await updateBanners('DASHBOARD');
  // Both dropped requests have to be over before the next update, which must not load the list
  // again within this run.
  await until(async () => (await asked(E.SAVE_BANNER_LIST_OFFLINE_2)) === 2);
  await updateBanners('DASHBOARD');
  expect(await read('bannerStatus')).toBe('notSaved');
  expect(await asked(E.BANNER_LIST_OFFLINE)).toBe(1);
});

test.each([
  [
    'live',
    'https://kelvora.example/1.png',
    'data:image/svg+xml,<svg/>',
    'https://kelvora.example/"),url("https://x.example',
  ],
  ['saved', 'iVBORw0KGgo=', 'AA"),url("https://x.example', ''],
])('a %s banner whose picture is none is left out', (kind, ...links) => {
  // The place in the row becomes the id, so the expected [0] means that only the first link of
  // each row counts as a picture.
  const banners = links.map((linkId64, bannerId) => ({ bannerId, linkId64, contentType: 'POPUP' }));
  Object.assign(bannerStore, { bannerList: banners, bannerPopupSaved: banners, popupBannerOrder: banners });
  // The banners lie in the live list and among the copies alike; this value decides which of the
  // two popUpSlides reads.
  bannerStore.firstTime = kind === 'saved' ? 'notFirst' : 'firstInstall';
  expect(popUpSlides().map(({ banner }) => banner.bannerId)).toEqual([0]);
});

test('the pop-up opens one slide further each time, once its pause has passed', async () => {
  const now = Date.now();
  const turns: (number | undefined)[] = [];
  for (let start = 0; start < 5; start++) {
    forgetRun();
    const turn = await popUpTurn(now + start, 3);
    turns.push(turn);
    await closePopUp(turn ?? 0, 3);
    // After the closing nothing more comes in the same run, even 600 minutes later.
    expect(await popUpTurn(now + 600 * MINUTE, 3)).toBeUndefined();
    // Puts the kept time far back, so that the pause doesn't hold up the next start.
    await keep('popUpTime', '0');
  }
  expect(turns).toEqual([0, 1, 2, 0, 1]);

  forgetRun();
  bannerStore.popUpTime = 60 * MINUTE;
  await closePopUp(0, 3);
  // The kept time itself, not a second look at the clock, makes the limit exact: after 60 minutes
  // still nothing, after 61 slide 1, since slide 0 was closed.
  const closedAt = Number(await read('popUpTime'));
  forgetRun();
  expect(await popUpTurn(closedAt + 60 * MINUTE, 3)).toBeUndefined();
  expect(await popUpTurn(closedAt + 61 * MINUTE, 3)).toBe(1);
  // Fewer banners than the last time: it begins anew.
  expect(await popUpTurn(closedAt + 61 * MINUTE, 1)).toBe(0);
  // The server named no pause.
  bannerStore.popUpTime = Number.NaN;
  expect(await popUpTurn(closedAt + 600 * MINUTE, 3)).toBeUndefined();
});

const page = { headerId: 'Promo', linkDirectId: 'https://kelvora.example/promo' };
// The columns are the banner's menu, the screen for a borrower and the screen for a guest.
// "sign-in question" is no screen but stands for a dialog, and undefined means that the tap leads
// nowhere.
test.each([
  ['UANG_ELEKTRONIK', 'PURCHASE_PREPAID', 'PURCHASE_PREPAID_NO_LOGIN'],
  ['CREATE_LOAN', 'CREATE_LOAN', 'CREATE_LOAN_NO_LOGIN'],
  ['AGRICULTURE_CREATE_LOAN', 'AGRICULTURE_CREATE_LOAN', 'AGRICULTURE_CREATE_LOAN_NO_LOGIN'],
  ['CREATE_LOAN_PAYLATER', 'CREATE_LOAN_PAYLATER', 'DISCLAIMER_PAYLATER'],
  ['KELVORA_PAYLATER_FORM', 'CREATE_LOAN_PAYLATER', 'DISCLAIMER_PAYLATER'],
  ['PEDULI_SEHAT', 'WEBVIEW_BANNER', 'WEBVIEW_BANNER'],
  ['FAQ', 'WEBVIEW_FAQ', 'WEBVIEW_FAQ'],
  ['HOW_TO_PAY', 'HOW_TO_PAY_LIST_LOAN', 'sign-in question'],
  ['NEXT_YEARS_CODE', undefined, undefined],
])('a tap on the banner %s leads to %s, a guest to %s', async (menuNameMobile, signedIn, guest) => {
  const banner: Banner = { bannerId: 1, menuNameMobile, ...page };
  // The store starts as offline, and no platform report is awaited here.
  netInfoStore.isOnline = true;
  createLoanNavigatorStore.listMenuKelvoraWithProvider = products.map(({ icon, ...product }) => product);
  const menuIsOpen = async () => true;

  clearDialogs();
  void openBanner(banner, { guest: true, menuIsOpen });
  // Read without waiting: for a guest, openBanner has to move or ask before its first await.
  expect(shownDialogs().length ? 'sign-in question' : moves()[0]).toBe(guest);

  // Otherwise the guest's move would still be the first in the list below.
  forgetMoves();
  await signInToTestBackend('081200000003');
  void openBanner(banner, { guest: false, menuIsOpen });
  // For the unknown code no move is expected, and waiting for one would use up the whole 3
  // seconds.
  if (signedIn) await until(() => moves().length);
  expect(moves()[0]).toBe(signedIn);
  // The next row begins as a guest again; beforeEach resets only the storage and the banner
  // stores.
  loginStore.telephone = null;
});
