/*
 * Stories that type, correct and paste in the app's formatted fields and check text and cursor
 * together. Each step is written as the field's text with "|" at the cursor, read from whatever
 * element has the focus, so a lost focus shows up as a wrong text. The steps of a story build on
 * each other: each expected text is the starting point of the next keys.
 */
import type { Page } from 'playwright-core';
import { go, home, openHome, pinLock, reaches, signInToHome } from './journey';
import { begin, borrower, closeDialog, newcomer, press } from './steps';
import { type Stage, story } from './story';

/** The text of the field in use; "|" is the cursor. */
const typed = (page: Page) =>
  page.evaluate(() => {
    // For a selection this is its start; the end isn't shown. Where the element gives no position,
    // the bar stands in front of the whole text.
    const { value, selectionStart } = document.activeElement as HTMLInputElement;
    return `${value.slice(0, selectionStart ?? 0)}|${value.slice(selectionStart ?? 0)}`;
  });

/**
 * Reads once and doesn't wait, so the field must have put its text and cursor right by the time
 * the key press is done.
 */
async function shows(page: Page, expected: string) {
  const found = await typed(page);
  if (found !== expected) throw new Error(`"${found}" instead of "${expected}"`);
}

const keys = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.keyboard.press(name);
};

story('fields: a number is corrected in the middle, and Enter signs in', async (stage: Stage) => {
  const { page } = stage;
  await begin(stage);
  await go(page, 'SIGN_IN');
  await page.getByLabel('Nomor Handphone', { exact: true }).last().click();
  await page.keyboard.type('0812900000003');
  // Thirteen digits are all that it takes.
  await keys(page, '7');
  await shows(page, '0812 9000 00003|');
  // Nine steps back from position 15, behind the last digit, lead to position 6, just behind the
  // 9.
  for (let step = 0; step < 9; step++) await page.keyboard.press('ArrowLeft');
  // The field is full, so a digit in the middle is refused too, and the cursor stays where it was.
  await keys(page, '7');
  await shows(page, '0812 9|000 00003');
  // Takes the 9 away. Twelve digits are grouped 4-4-4 instead of 4-4-5, and the cursor ends behind
  // the 2, in front of the space.
  await keys(page, 'Backspace');
  await shows(page, '0812| 0000 0003');
  await keys(page, 'Enter', 'Enter');
  // What is missing is told once, and the focus stands where it belongs.
  await page.getByText('Kata sandi tidak boleh kosong').waitFor();
  await closeDialog(page, 'Ok');
  if ((await page.getByText('Kata sandi tidak boleh kosong').count()) > 0) throw new Error('told twice');
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'Kata Sandi');
  // A button takes one press a second.
  await page.waitForTimeout(1000);
  await page.keyboard.type(borrower.password);
  await keys(page, 'Enter');
  // Either screen proves the sign-in; which one comes first is left open.
  await pinLock(page).or(home(page)).first().waitFor();
});

story('fields: the cursor stays behind its digit while the dots of an amount move', async (stage: Stage) => {
  const { page } = stage;
  await signInToHome(stage, newcomer);
  await press(page, 'Lihat biaya');
  await reaches(page, 'CREATE_LOAN_UPL_NO_LOGIN');
  await go(page, 'UPL_DATA_JOB');
  await page.getByLabel('Gaji per Bulan', { exact: true }).last().click();
  await page.keyboard.type('1234567');
  await shows(page, '1.234.567|');
  // Four steps back from the end pass 567 and its dot. The 9 makes 12349567, and the first dot
  // moves from behind the 1 to behind the 2.
  await keys(page, 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', '9');
  await shows(page, '12.349|.567');
  // The 8 makes 123498567 for a moment; the two Backspaces then take the 8 and the 9.
  await keys(page, '8', 'Backspace', 'Backspace');
  await shows(page, '1.234|.567');
  // The cursor stands before a dot. Delete has to take the 5 behind it, as removing only the dot
  // would change nothing.
  await keys(page, 'Delete');
  await shows(page, '123.4|67');
  // Step by step: 12.34|7, 123.45|7, 1.234.56|7, then one to the left.
  await keys(page, 'Delete', '5', '6', 'ArrowLeft');
  await shows(page, '1.234.5|67');
  await keys(page, 'Control+A');
  // Goes in as one insertion, like a paste. The decimals must be dropped: kept as digits they
  // would make 150.000.000.
  await page.evaluate(() => document.execCommand('insertText', false, 'Rp 1.500.000,00'));
  await shows(page, '1.500.000|');
  // The button leads to the first gap.
  await press(page, 'SIMPAN');
  await closeDialog(page, 'Ok');
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'Nama Perusahaan');
  // After the last typed field the next key stops at what is still to be chosen.
  await page.getByLabel('Nomor Telepon Perusahaan', { exact: true }).last().click();
  await keys(page, 'Enter');
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label')?.startsWith('Posisi Pekerjaan'));
});

story('fields: the first digit of a loan’s amount is put right', async (stage: Stage) => {
  const { page } = stage;
  await signInToHome(stage, newcomer);
  await go(page, 'OMBREVIX_CREATE_LOAN');
  await page.getByLabel('Jumlah Pinjaman', { exact: true }).last().click();
  await page.keyboard.type('1050000');
  for (let digit = 0; digit < 8; digit++) await page.keyboard.press('ArrowLeft');
  await shows(page, 'Rp. 1|.050.000');
  // Between the two keys the amount is 050000. Its leading zero has to survive, or the 2 would
  // give 250.000.
  await keys(page, 'Backspace', '2');
  await shows(page, 'Rp. 2|.050.000');
  // Home may lead in front of "Rp. ", yet Delete must take the first digit and the new ones must
  // land before the zeros.
  await keys(page, 'Home', 'Delete', '1', '3');
  await shows(page, 'Rp. 13|.050.000');
});

story('fields: of what he pastes a field takes one number, also over another', async (stage: Stage) => {
  const { page } = stage;
  const paste = async (text: string) => {
    await page.evaluate(copied => navigator.clipboard.writeText(copied), text);
    await keys(page, 'Control+V');
  };
  await openHome(stage, '15');
  await go(page, 'PURCHASE_PREPAID_PULSA');
  const field = page.getByLabel('Nomor HP', { exact: true }).last();
  await field.click();
  // Three numbers are in this text; only the one that can be a phone number is taken.
  await paste('kamar 2: 0812-9999-8888 pulsa 50rb');
  await shows(page, '0812 9999 8888|');
  const order = '0812 1111 2222 kamar 3';
  // The second time it is there already.
  for (const _ of [1, 2]) {
    await keys(page, 'Control+A');
    await paste(order);
    await shows(page, '0812 1111 2222|');
  }
  // A double tap selects one group of it.
  await field.dblclick({ position: { x: 10, y: 10 } });
  // Only a group is selected, but a complete number replaces the whole field instead of being put
  // in its place.
  await paste('0813 1111 2222');
  await shows(page, '0813 1111 2222|');
  // What may mean another number is left to him.
  const advice = page.getByText('Salin nomornya saja', { exact: true });
  // Eleven digits and a 50, or one number of thirteen: both readings are possible, so the field
  // stays as it was.
  await paste('0813 1111 222 50 ya bu');
  await advice.waitFor();
  await shows(page, '0813 1111 2222|');
  // Selects the first two digits of the last group. A short piece such as 33 replaces just these.
  await keys(page, 'ArrowLeft', 'ArrowLeft', 'Shift+ArrowLeft', 'Shift+ArrowLeft');
  await paste('33');
  await advice.waitFor({ state: 'hidden' });
  await shows(page, '0813 1111 33|22');
});
