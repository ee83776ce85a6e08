/*
 * These stories press keys in the app's text fields and compare the text that stands there
 * afterwards with an exact expectation. Each story signs in, goes to a page and hands its keys to
 * type, which waits a moment after each part so that shows, which reads the field a single time,
 * finds the drawn result. Within a story the fields keep their content, so a later call of type
 * goes on from what an earlier one left.
 */
import type { Destination } from '../../src/core/navigation/screens';
import { go, openHome, reaches, signInToHome } from '../journey';
import { newcomer } from '../steps';
import { phoneStory, type Stage } from '../story';

const field = ({ page }: Stage, label: string) => page.getByLabel(label, { exact: true }).last();

async function shows(stage: Stage, label: string, expected: string) {
  const found = await field(stage, label).inputValue();
  if (found !== expected) throw new Error(`${label}: "${found}" instead of "${expected}"`);
}

/** Types into a field; what stands in brackets while the app is busy. "<" deletes. */
async function type(stage: Stage, label: string, keys: string) {
  await field(stage, label).click();
  // Splitting at both brackets leaves the parts from inside them at odd places: '1[23<<]' becomes
  // '1', '23' with two backspaces, and an empty last part.
  for (const [place, part] of keys.replaceAll('<', '\b').split(/[[\]]/).entries()) {
    await stage.page.keyboard.type(part, place % 2 ? { delay: 0 } : {});
    // What came of it is drawn.
    await stage.page.waitForTimeout(50);
  }
}

async function open(stage: Stage, page: Destination) {
  await go(stage.page, page);
  await reaches(stage.page, page);
}

phoneStory('typing: a digit too many that is deleted at once is gone', async stage => {
  await openHome(stage, '15');
  await open(stage, 'PURCHASE_PREPAID_PULSA');
  await type(stage, 'Nomor HP', '08129999[87<]888');
  await shows(stage, 'Nomor HP', '0812 9999 8888');
  // Also where the field is full, and where a blank stands before the cursor.
  await type(stage, 'Nomor HP', '1[23<<]');
  await shows(stage, 'Nomor HP', '0812 9999 88881');
  // Six deletions take the thirteen digits 0812999988881 down to 0812999, and 77 makes 081299977
  // of it.
  await type(stage, 'Nomor HP', '[<<<<<<]77');
  await shows(stage, 'Nomor HP', '0812 9997 7');
});

phoneStory('typing: quick keys of an amount and a tax number count for a digit each', async stage => {
  await signInToHome(stage, newcomer);
  await open(stage, 'OMBREVIX_CREATE_LOAN');
  // Of 1500000 the six deletions leave the 1, so 200000 makes it 1200000. One lost or doubled key
  // would give another amount.
  await type(stage, 'Jumlah Pinjaman', '1500000[<<<<<<]200000');
  await shows(stage, 'Jumlah Pinjaman', 'Rp. 1.200.000');
  await open(stage, 'BORROWER_DATA_PERSONAL_3');
  await type(stage, 'NPWP (Opsional)', '12345[6789012345]');
  await shows(stage, 'NPWP (Opsional)', '12.345.678.9-012.345');
});

phoneStory('typing: the keyboard writes a word anew with each letter, and it stands there once', async stage => {
  const { page } = stage;
  await signInToHome(stage, newcomer);
  await open(stage, 'BORROWER_DATA_KERABAT_ADD_LIST');
  // The a in brackets is deleted and an i follows, which makes Siti Nur'aini; the apostrophe is
  // missing from what the app keeps.
  await type(stage, 'Nama Kontak', "Siti Nur'ai[na<]i");
  // Whoever goes on to the next field sees what the app has.
  await type(stage, 'Nomor Kontak', '0812');
  await shows(stage, 'Nama Kontak', 'Siti Nuraini');
  await open(stage, 'SIGN_UP_BORROWER_EMAIL');
  await type(stage, 'Email aktif anda', 'Siti@Contoh.id');
  await page.keyboard.press('Enter');
  await shows(stage, 'Email aktif anda', 'siti@contoh.id');
});

phoneStory('typing: the next message begins in an empty field', async stage => {
  const { page } = stage;
  await openHome(stage, '14');
  await go(page, 'CHAT');
  await page.getByRole('button', { name: 'Selamat datang' }).first().click();
  await type(stage, 'Tulis Pesan', 'Sudah saya bayar');
  await page.getByRole('button', { name: 'KIRIM' }).last().click();
  await page.getByText('Sudah saya bayar').waitFor();
  await shows(stage, 'Tulis Pesan', '');
  await type(stage, 'Tulis Pesan', 'Terima kasih');
  await shows(stage, 'Tulis Pesan', 'Terima kasih');
});
