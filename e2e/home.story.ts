/*
 * Drives the signed-in home in a browser, from a fresh start to what it shows and where its
 * buttons lead. Each story starts with openHome, whose two digits choose the demo account and so
 * the state of the home: 04 has a bill due, 03 owes nothing, 01 is sent to the loan form without
 * login. Progress is judged by visible texts and by the screen on top, so a missing one ends the
 * story when its wait runs out. What must be absent, or come once, is counted and thrown as an
 * error.
 */
import { Endpoints } from '../src/network/endpoints';
import { go, openHome, reaches } from './journey';
import { back, press } from './steps';
import { story } from './story';

story('home: after the PIN a borrower sees the bill that is due, and pays it', async stage => {
  await openHome(stage, '04');
  await stage.page.getByText('Jatuh tempo dalam').waitFor();
  await stage.page.getByText('Rp 2.180.000').waitFor();
  await press(stage.page, 'Bayar');
  await reaches(stage.page, 'HOW_TO_PAY_BANK_OPTION');
});

story('home: who owes nothing goes on to the cash loan, with the account checked', async stage => {
  const { page } = stage;
  await openHome(stage, '03');
  await press(page, 'Lihat biaya');
  await page.getByText('Pastikan Rekening Bank yang anda cantumkan aktif dan benar.').waitFor();
  await press(page, 'Lanjut');
  await reaches(page, 'CREATE_LOAN_UPL_REAL');
});

story('home: the back key closes the account menu and leads no further', async stage => {
  const { page } = stage;
  await openHome(stage, '03');
  const help = page.getByRole('button', { name: 'Bantuan dan Tentang' });
  await press(page, 'Akun Saya');
  await back(page, help);
  await help.waitFor({ state: 'hidden' });
  // count() looks once and doesn't wait, so it has to follow the wait for the menu to be gone.
  if (await page.getByText('Tekan tombol BACK').count()) throw new Error('the key also asked to leave the app');

  await press(page, 'Akun Saya');
  await help.click();
  await back(page, page.getByText('Hubungi Kami'));
  await page.getByText('Cara Bayar').waitFor();
  await help.waitFor({ state: 'hidden' });
});

story('home: a newcomer sees what a cash loan costs first', async stage => {
  await openHome(stage, '01');
  await press(stage.page, 'Lihat biaya');
  await reaches(stage.page, 'CREATE_LOAN_UPL_NO_LOGIN');
});

story('home: nothing is asked twice on the way from the PIN to the filled home', async stage => {
  const { page, backend } = stage;
  const paths = async () => (await backend.control<{ path: string }[]>('requests')).map(({ path }) => path);
  await openHome(stage, '04');
  await page.getByText('Rp 2.180.000').waitFor();
  await page.waitForTimeout(1500);
  const all = await paths();
  // The home begins with the binding of the phone, which renews the session.
  const home = all.slice(all.indexOf(Endpoints.DEVICE_CHECKING));
  // A path counts as repeated where its first place isn't its own: in [a, b, a] the last entry has
  // place 2 but indexOf 0.
  const twice = home.filter((path, place) => home.indexOf(path) !== place);
  if (twice.length) throw new Error(`Asked more than once: ${twice}`);
  // An empty list has no repeats either, so these three must be in it.
  for (const path of [Endpoints.USERINFO3, Endpoints.BORROWER_LOAN_NAVIGATOR_LIST, Endpoints.SESSION]) {
    if (!home.includes(path)) throw new Error(`Never asked: ${path}`);
  }
});

story('home: without a connection it says what it last knew, and brings it up to date later', async stage => {
  const { page, context, backend } = stage;
  await openHome(stage, '04');
  await page.getByText('Rp 2.180.000').waitFor();
  await go(page, 'PROFILE');
  // The bill has to be gone first, or the wait after the return could be met by the old view of
  // it.
  await page.getByText('Rp 2.180.000').waitFor({ state: 'hidden' });
  await context.setOffline(true);
  await go(page, 'DASHBOARD_BORROWER');
  await page.getByText('Rp 2.180.000').waitFor();
  await page.getByText(/^Data per /).waitFor();
  const path = Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD;
  // Set while the line is still down, so that the first refresh already finds no bill.
  await backend.control('faults', { path, kind: 'answer', value: { responseStatus: 'SUCCESS', data: { data: [] } } });
  await context.setOffline(false);
  await page.getByText('Pinjaman Tunai').waitFor();
});
