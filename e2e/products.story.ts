/*
 * Walks through the product menu as a guest and as a signed-in borrower, and follows the pop-up
 * banner over several starts. `lookAround` or `signInToHome` brings a story to a home, `openMenu`
 * and `card` take it to a product, and `reaches` or a text on the page tells where it got to. Two
 * stories also read the back end's record of requests, because the page alone doesn't show what
 * was asked of the server.
 */
import type { Page } from 'playwright-core';
import type { Destination } from '../src/core/navigation/screens';
import { Endpoints } from '../src/network/endpoints';
import { go, home, reaches, signInToHome } from './journey';
import { back, fill, press, promo } from './steps';
import { type Stage, story } from './story';

/** From the first start to the home for guests, as somebody new comes there. */
async function lookAround({ page, open }: Stage) {
  await open();
  await press(page, 'Setuju');
  await page.getByText('LEWATI').click();
  await press(page, 'MULAI');
}

const openMenu = (page: Page) => page.getByRole('button', { name: /^Temukan Produk/ }).click();
/**
 * The name becomes a pattern that is matched at the start, so `Pertanian` would fit both
 * `Pertanian Modal` and `Pertanian Paylater`. The maintenance story can use it because the answer
 * it plants holds a single product.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

story(
  'products: a guest looks at one, is asked to sign in for another, and signs in from the gate page',
  async stage => {
    const { page } = stage;
    await lookAround(stage);
    await openMenu(page);
    await card(page, 'Pedagang Pulsa').click();
    await back(page, page.getByRole('heading', { name: 'Pengajuan Pinjaman' }));
    await card(page, 'Tolvanix').click();
    await back(page, page.getByText('Silahkan login terlebih dahulu.'));
    await press(page, 'Profil');
    await page.getByText('Anda belum terdaftar di aplikasi Kelvora').waitFor();
    await press(page, 'Masuk');
    await reaches(page, 'SIGN_IN');
    await fill(page, 'Nomor Handphone', '081200000003');
  },
);

story('products: every card of the menu leads to its first screen', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  const cards: [string, Destination][] = [
    ['Pedagang Pulsa', 'CREATE_LOAN'],
    ['Kelvora Paylater', 'CREATE_LOAN_PAYLATER'],
    ['Pertanian Modal', 'AGRICULTURE_CREATE_LOAN'],
    ['Pertanian Paylater', 'AGRICULTURE_CREATE_LOAN'],
    ['Pinjaman Peternak', 'PETERNAK_CREATE_LOAN'],
    ['Tolvanix', 'OMBREVIX_DISCLAIMER'],
    ['Transaksi Prabayar', 'PURCHASE_PREPAID'],
    ['Bank Pravenko', 'HOME_BANK_PRAVENKO'],
  ];
  for (const [name, first] of cards) {
    await openMenu(page);
    await card(page, name).click();
    await reaches(page, first);
    // The next round needs the menu button of the home again, so every card is tried from the same
    // place.
    await go(page, 'DASHBOARD_BORROWER');
    await home(page).waitFor();
  }
  // Kasviro stands outside the table because a notice about the bank account comes between its
  // card and its first screen.
  await openMenu(page);
  await card(page, 'Kasviro').click();
  await page.getByText('Pastikan Rekening Bank').waitFor();
  await press(page, 'Lanjut');
  await reaches(page, 'CREATE_LOAN_UPL_REAL');
});

story(
  'products: of two cards tapped in one moment the first opens, and its form asks for that product',
  async stage => {
    const { page, backend } = stage;
    await signInToHome(stage);
    await openMenu(page);
    // The code run inside the page below doesn't wait for anything, so the cards have to be there
    // before it looks for them.
    await card(page, 'Kasviro').waitFor();
    // Listening starts before the taps: an answer that came before this call would be missed, and
    // the wait would run into its timeout.
    const answered = page.waitForResponse(response => response.url().endsWith(Endpoints.BORROWER_DROP_TENORV2));
    // Both clicks happen in one go inside the page, so no timer and no answer from the network can
    // come between them. Two clicks sent from here would leave such a gap.
    await page.evaluate(() => {
      const cards = [...document.querySelectorAll<HTMLElement>('[role=button]')];
      const tapped = ['Pedagang Pulsa', 'Kasviro'].map(name => cards.find(each => each.textContent.startsWith(name)));
      for (const each of tapped) {
        if (!each) throw new Error('a card is missing');
        each.click();
      }
    });
    await reaches(page, 'CREATE_LOAN');
    await answered;
    const asked = await backend.control<{ request: { data: { loanProductId: number } } }[]>(
      `requests?path=${Endpoints.BORROWER_DROP_TENORV2}`,
    );
    const products = asked.map(({ request }) => request.data.loanProductId);
    // The joined text is `12` for one request with that product. A second request would give
    // something like `12,12`, and none an empty text, so this checks the number of requests as
    // well as the product.
    if (products.join() !== '12') throw new Error(`tenors of product ${products}`);
  },
);

story('products: one under maintenance says why, and asks nothing', async stage => {
  const { page, backend } = stage;
  const product = {
    codeName: 'AGRICULTURE_FORM',
    namaProduk: 'Pertanian',
    description: 'Modal tanam',
    icon: 114,
    isMaintenance: true,
    maintenanceReason: 'Kembali besok pukul 08.00',
  };
  // The answer is planted before the app starts, so the list can't have been loaded without the
  // maintenance mark.
  await backend.control('faults', {
    path: Endpoints.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN,
    kind: 'answer',
    value: { responseStatus: 'SUCCESS', data: { product: [product] } },
  });
  await lookAround(stage);
  await openMenu(page);
  await page.getByText('Sedang pemeliharaan').waitFor();
  await card(page, 'Pertanian').click();
  await page.getByText('Kembali besok pukul 08.00').waitFor();
  // Read after the reason has appeared, so that a request set off by the tap is already in the
  // record.
  const asked = await backend.control<unknown[]>(`requests?path=${Endpoints.STATUS_MENU}`);
  if (asked.length) throw new Error('The menu gate was asked');
});

story('banners: the pop-up leads on, and comes back only when its time has passed', async stage => {
  const { page } = stage;
  // The runner calls `putPromoAway` on every page. This story needs the pop-up to stay, so it
  // takes the handler off before the app opens.
  await page.removeLocatorHandler(promo(page));
  await lookAround(stage);
  await promo(page).getByLabel('Kasviro').waitFor();
  await press(promo(page), 'Temukan Lebih');
  await reaches(page, 'CREATE_LOAN_UPL_NO_LOGIN');

  const startAgain = async () => {
    await page.reload();
    await page.getByText('Selamat Datang di Kelvora').waitFor();
    await press(page, 'Masuk');
  };
  await startAgain();
  // `count` looks once and doesn't wait, so the pop-up gets 4.5 seconds in which it could wrongly
  // appear.
  await page.waitForTimeout(4500);
  if (await promo(page).count()) throw new Error('The pop-up came back too early');

  // Moves the remembered time 61 minutes back, 3,660,000 ms, instead of waiting that long. It is
  // set before the restart, since the reload keeps localStorage and the new start finds it there.
  await page.evaluate(() => localStorage.setItem('popUpTime', String(Date.now() - 61 * 60_000)));
  await startAgain();
  await promo(page).waitFor();
  // Nothing is tapped after the pop-up has come, so the second page has to show without a finger.
  await promo(page).getByLabel('Halaman 2 dari 3').waitFor();
});
