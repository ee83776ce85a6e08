import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { go, home, openHome, reaches, signInToHome } from './journey';
import { begin, borrower, enterPin, fill, press, turn } from './steps';
import { phoneStory, type Stage, story } from './story';

const LONG = 'Permohonan perubahan';
const field = (page: Page) => page.getByLabel('Tulis Pesan').last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).last();

async function openInbox(stage: Stage) {
  await signInToHome(stage);
  await go(stage.page, 'CHAT');
  await stage.page.getByText(LONG).first().waitFor();
}

async function openThread(page: Page, subject: string) {
  await page.getByRole('button', { name: subject }).first().click();
  await heading(page, 'Detail Pesan').waitFor();
}

/** Waits for his message above the field, which holds the same words until the server has it. */
async function seeSent(page: Page, text: string) {
  await page.getByText(text, { exact: true }).last().waitFor();
  await page.waitForFunction(() => [...document.querySelectorAll('textarea')].every(({ value }) => value === ''));
}

async function expectEffects({ backend }: Stage, kind: string, amount: number) {
  const effects = await backend.control<{ kind: string }[]>('effects');
  const found = effects.filter(effect => effect.kind === kind).length;
  if (found !== amount) throw new Error(`${kind} happened ${found} times instead of ${amount}`);
}

phoneStory('messages: read, reply, and receive the answer while the conversation is open', async stage => {
  const { page } = stage;
  await openInbox(stage);
  await page.getByText('Belum Dibaca').waitFor();
  await openThread(page, 'Selamat datang');
  await field(page).fill('Kapan pinjaman saya cair?');
  await press(page, 'KIRIM');
  await seeSent(page, 'Kapan pinjaman saya cair?');
  await page.getByText('Petugas kami akan membantu').last().waitFor();
  await expectEffects(stage, 'messagePosted', 1);
  await press(page, 'Kembali');
  await page.getByRole('button', { name: 'Petugas kami akan membantu' }).waitFor();
  if (await page.getByText('Belum Dibaca').count()) throw new Error('the answer has been read, but counts as unread');
});

phoneStory('messages: back on the home he sees that the service has answered', async stage => {
  const { page } = stage;
  await openInbox(stage);
  await openThread(page, 'Selamat datang');
  await field(page).fill('Kapan pinjaman saya cair?');
  await press(page, 'KIRIM');
  await page.getByText('Kapan pinjaman saya cair?', { exact: true }).last().waitFor();
  await press(page, 'Kembali');
  await reaches(page, 'CHAT');
  await page.keyboard.press('Escape');
  await home(page).waitFor();
  await page.getByRole('button', { name: 'Pesan', exact: true }).waitFor();
  await turn(page, 'hidden');
  // The service takes four seconds.
  await page.waitForTimeout(4500);
  await turn(page, 'visible');
  await page.getByRole('button', { name: 'Pesan, 1 belum dibaca' }).waitFor();
});

story('messages: a new post does not move what somebody reads further up', async stage => {
  const { page } = stage;
  await openInbox(stage);
  await openThread(page, LONG);
  await field(page).fill('Halo');
  await press(page, 'KIRIM');
  await seeSent(page, 'Halo');
  const read = page.getByText('Bank Pravenko, atas nama saya sendiri.');
  await page.mouse.move(180, 300);
  while (!(await read.count()) || ((await read.boundingBox())?.y ?? -1) < 100) await page.mouse.wheel(0, -60);
  await page.waitForTimeout(300);
  const before = (await read.boundingBox())?.y;
  await page.getByText('Petugas kami akan membantu').last().waitFor({ state: 'attached' });
  await page.waitForTimeout(300);
  const after = (await read.boundingBox())?.y;
  if (before !== after) throw new Error(`the post has moved from ${before} to ${after}`);
});

story('messages: delete two conversations', async stage => {
  const { page } = stage;
  await openInbox(stage);
  await press(page, 'Pilihan');
  await press(page, 'Atur Pesan');
  await page.getByRole('checkbox', { name: 'Selamat datang' }).first().click();
  await page.getByRole('checkbox', { name: LONG }).first().click();
  await press(page, 'Hapus pesan terpilih');
  await page.getByText('Hapus 2 Pesan?').waitFor();
  await press(page, 'Ya');
  await heading(page, 'Pesan').waitFor();
  await page.getByText('Belum Dibaca').waitFor({ state: 'hidden' });
  await expectEffects(stage, 'messagesDeleted', 1);
});

story('messages: without a connection the reply waits in its field, and nothing is asked', async stage => {
  const { page, context, backend } = stage;
  await openInbox(stage);
  await context.setOffline(true);
  await page.getByText('Anda tidak terhubung internet').waitFor();
  await openThread(page, 'Selamat datang');
  await page.getByText('Tampil setelah terhubung ke internet').last().waitFor();
  await field(page).fill('Halo');
  await press(page, 'KIRIM');
  await press(page, 'Ok');
  await page.waitForTimeout(11_000);
  if (await page.getByRole('alertdialog').count()) throw new Error('a refresh without a connection raises a dialog');
  await context.setOffline(false);
  await page.getByText('Terima kasih sudah bergabung').last().waitFor();
  if ((await field(page).inputValue()) !== 'Halo') throw new Error('the typed reply is gone');
  await expectEffects(stage, 'messagePosted', 0);
  await press(page, 'KIRIM');
  await seeSent(page, 'Halo');
  await expectEffects(stage, 'messagePosted', 1);

  // After a restart the stored copy shows, though the server no longer answers.
  await backend.control('faults', { path: Endpoints.CHAT_MESSAGELIST_PAGGING, kind: 'drop', times: 100 });
  await page.reload();
  await enterPin(page);
  await home(page).waitFor();
  await go(page, 'CHAT');
  await page.getByText(LONG).first().waitFor();
});

story('messages: of 2,000 conversations only what shows is drawn and asked for', async stage => {
  const { page, backend } = stage;
  await openHome(stage, '10');
  await go(page, 'CHAT');
  await page.getByText(LONG).first().waitFor();
  const pages = async () => {
    const requests = await backend.control<{ request: { data: { pageNumber: number } } }[]>(
      `requests?path=${Endpoints.CHAT_MESSAGELIST_PAGGING}`,
    );
    return Math.max(...requests.map(({ request }) => request.data.pageNumber));
  };
  await page.waitForTimeout(1000);
  if ((await pages()) > 2) throw new Error(`page ${await pages()} was asked for, though nobody has scrolled`);
  await page.mouse.move(180, 400);
  while ((await pages()) < 30) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(30);
  }
  const drawn = await page.getByRole('button', { name: 'CS Kelvora' }).count();
  if (drawn > 80) throw new Error(`${drawn} conversations are drawn at once`);
});

story('help: a failed connection leads there, past no further dialog', async stage => {
  const { page, backend } = stage;
  await begin(stage);
  await go(page, 'SIGN_IN');
  await backend.control('faults', { path: '*', kind: 'drop', times: 1000 });
  await fill(page, 'Nomor Handphone', borrower.telephone);
  await fill(page, 'Kata Sandi', borrower.password);
  await press(page, 'MASUK');
  await press(page.getByRole('alertdialog'), 'Bantuan');
  await heading(page, 'Pusat Bantuan').waitFor();
  await page.getByText('bantuan@contoh.id').waitFor();
  await page.waitForTimeout(5000);
  if (await page.getByRole('alertdialog').count())
    throw new Error('the help centre complains about the connection too');
  await press(page, 'Baca FAQ kami');
  await heading(page, 'FAQ').waitFor();
});
