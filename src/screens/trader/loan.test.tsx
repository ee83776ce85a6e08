/*
 * Runs the loan pages for a signed-in trader and for a guest against a simulated backend. `fault`
 * bends coming answers of one endpoint, the tests press and choose as a user would, and then check
 * the figures shown, the requests sent and the screens opened. Much of it is about time: late
 * answers, returning after an hour, and coming back from another app or page. Prices on the page
 * have a no-break space after "Rp.", so texts searched directly must have it too.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { modalStore } from '../../core/stores/modalStore';
import { beginDoubt, saw } from '../../features/standing/doubts';
import { Endpoints as E } from '../../network/endpoints';
import { comeToForeground } from '../../platform/device/appState.sim';
import { backend, fault, opened, renderOnTop, requests } from '../../testApp';
import { choose, due, press, refusal, signIn, textsFrom, valueAt, wait } from '../loanTest';
import { CreateLoan, CreateLoanNoLogin } from './loan';

/**
 * Waiting for the limit and both pickers means their first answers are in, so a fault set
 * afterwards meets a later request. The returned function acts out coming back to the page.
 */
async function open() {
  await signIn(12);
  const comeBack = renderOnTop(<CreateLoan />);
  await screen.findByText('Rp. 2.000.000'.replaceAll(' ', '\u00a0'));
  await screen.findByRole('button', { name: /^TENOR, PILIH/ });
  await screen.findByRole('button', { name: /^SUMBER DANA PELUNASAN, PILIH/ });
  return comeBack;
}

test('the limit is that of his product, also where one answer has its id as a text', async () => {
  await signIn(12);
  // The id is the text '12' here, while `owes` further down sends the number 12. Both have to
  // match the product.
  const product = [{ loanProductId: '12', plafon: 3_000_000 }];
  await fault(E.BORROWER_LOAN_NAVIGATOR_LIST, 'answer', { responseStatus: 'SUCCESS', data: { product } });
  render(<CreateLoan />);
  await screen.findByText('Rp. 3.000.000'.replaceAll(' ', '\u00a0'));
});

test('another tenor clears the amount and its costs; late ones are dropped', async () => {
  await open();
  press('Ajukan Pinjaman');
  for (const missing of ['Tenor', 'Jumlah Pinjaman', 'Kegunaan Pinjaman', 'Sumber Dana']) {
    screen.getByText(`${missing} tidak boleh kosong`);
  }
  // The costs for 500.000 take 400 ms, and the tenor is changed before they arrive. After 500 ms
  // they have come in, and '-' shows that they were not put beside a tenor they don't belong to.
  await choose(/^TENOR, PILIH/, '14 Hari');
  await fault(E.BORROWER_NILAI_PENCAIRAN_PULSA, 'delay', 400);
  await choose(/^JUMLAH PINJAMAN, PILIH/, 'Rp. 500.000');
  await choose(/^TENOR, 14 Hari/, '30 Hari');
  // Either label will do: the new tenor's amounts may still be loading or already be there. What
  // matters is that 500.000 is no longer chosen.
  screen.getByRole('button', { name: /^JUMLAH PINJAMAN, (Memuat|PILIH)/ });
  await wait(500);
  expect(valueAt('Nilai Pencairan')).toBe('-');

  await choose(/^JUMLAH PINJAMAN, PILIH/, 'Rp. 1.500.000');
  await waitFor(() => expect(valueAt('Nilai Pencairan')).toBe(due('PREPAID_RESELLER_FORM', 1_500_000, 30, 'Hari')));
  await choose(/^PINJAMAN UNTUK/, 'Menambah Modal Konter');
  await choose(/^SUMBER DANA/, 'Gaji');

  // The refusal meets the first application only. The form must survive it, so the same values go
  // through at the second try.
  await fault(E.BORROWER_APPLY_LOAN2, 'answer', refusal);
  press('Ajukan Pinjaman');
  press('Ya');
  await waitFor(() => expect(modalStore.confirmationText).toBe('"Ditolak"'));
  press('Ajukan Pinjaman');
  press('Ya');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined));
  expect(await backend.control('effects')).toMatchObject([
    { kind: 'loanFiled', amount: 1_500_000, tenor: 30, unit: 'Hari' },
  ]);
});

test('a missing figure stops no loan, and an amount that is offered no more isn’t chosen any more', async () => {
  await open();
  await choose(/^TENOR, PILIH/, '14 Hari');
  // The interest is there but the amount paid out is null. It shows as '-', and the question
  // before sending must still appear.
  const costs = { responseStatus: 'SUCCESS', data: { interest: '2', nilaiPencairan: null } };
  await fault(E.BORROWER_NILAI_PENCAIRAN_PULSA, 'answer', costs);
  await choose(/^JUMLAH PINJAMAN, PILIH/, 'Rp. 500.000');
  await waitFor(() => expect(valueAt('Bunga')).toBe('2%'));
  expect(valueAt('Nilai Pencairan')).toBe('-');
  await choose(/^PINJAMAN UNTUK/, 'Menambah Modal Konter');
  await choose(/^SUMBER DANA/, 'Gaji');
  press('Ajukan Pinjaman');
  screen.getByText('Ajukan pinjaman ini?');
  press('Tidak');

  // The new list offers 750.000 alone. Opening the picker asks for the amounts again, so the
  // chosen 500.000 drops out and takes its 2% interest along.
  const data = { data: [{ amount: 750_000, loanProductDetailId: 5 }] };
  await fault(E.BORROWER_NILAI_PINJAMAN, 'answer', { responseStatus: 'SUCCESS', data });
  press(/^JUMLAH PINJAMAN, Rp/);
  await screen.findByRole('radio', { name: 'Rp. 750.000' });
  expect(valueAt('Bunga')).toBe('-');
  // The list of choices is still open, and the form behind it may count as hidden, hence the
  // option.
  screen.getByLabelText(/^JUMLAH PINJAMAN, PILIH/, { includeHiddenElements: true });
});

describe('he comes back to a filled form', () => {
  const costs = { interest: '9', nilaiPencairan: 400_000 };
  async function fill() {
    const comeBack = await open();
    await choose(/^TENOR, PILIH/, '14 Hari');
    await choose(/^JUMLAH PINJAMAN, PILIH/, 'Rp. 500.000');
    await choose(/^PINJAMAN UNTUK/, 'Menambah Modal Konter');
    await choose(/^SUMBER DANA/, 'Gaji');
    await waitFor(() => expect(valueAt('Bunga')).not.toBe('-'));
    return (minutes: number) => {
      // The argument is worked out while the spy still calls through, so it starts from the real
      // time. The clock is put right after each return, so 59 and then 61 minutes are both counted
      // from now and don't add up to 120.
      const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
      comeBack();
      now.mockRestore();
    };
  }
  const looksAtNewCosts = () =>
    expect(textsFrom('Ajukan pinjaman ini?')).toEqual(expect.arrayContaining(['Rp. 400.000', '9%']));

  test('after an hour its costs are asked for anew, and the last look at the old ones is gone', async () => {
    const comeBackAfter = await fill();
    press('Ajukan Pinjaman');
    await fault(E.BORROWER_NILAI_PENCAIRAN_PULSA, 'answer', { responseStatus: 'SUCCESS', data: costs });
    // At 59 minutes the question stays open with the old costs. At 61 it closes and the interest
    // falls back to '-' until the new answer brings 9%.
    comeBackAfter(59);
    screen.getByText('Ajukan pinjaman ini?');
    comeBackAfter(61);
    expect(screen.queryByText('Ajukan pinjaman ini?')).toBeNull();
    expect(valueAt('Bunga')).toBe('-');
    await waitFor(() => expect(valueAt('Bunga')).toBe('9%'));
    // This tap was meant for what stood there before.
    press('Ajukan Pinjaman');
    expect(screen.queryByText('Ajukan pinjaman ini?')).toBeNull();
    // A press right after the costs have changed is ignored. Half a second is enough for the next
    // one to count.
    await wait(500);
    press('Ajukan Pinjaman');
    looksAtNewCosts();
  });

  // The refusal is used up by the request made on return. The press then shows the message and
  // asks again, and that answer fills in the interest.
  test('a busy server that refuses them is asked once more by the next press', async () => {
    const comeBackAfter = await fill();
    await fault(E.BORROWER_NILAI_PENCAIRAN_PULSA, 'answer', refusal);
    comeBackAfter(61);
    await screen.findByText('Ditolak');
    press('Ajukan Pinjaman');
    expect(modalStore.confirmationText).toBe('Ditolak');
    await waitFor(() => expect(valueAt('Bunga')).not.toBe('-'));
  });

  test('whoever then applies once more in spite of a lost answer sees the new costs first', async () => {
    const comeBackAfter = await fill();
    // There are two awaits because beginDoubt resolves to a function whose own call is awaited as
    // well.
    await (await beginDoubt('loan'))(true);
    saw('loan', false);
    press('Ajukan Pinjaman');
    press('Ya');
    await screen.findByRole('button', { name: 'Ajukan lagi' });
    await fault(E.BORROWER_NILAI_PENCAIRAN_PULSA, 'answer', { responseStatus: 'SUCCESS', data: costs });
    comeBackAfter(61);
    await waitFor(() => expect(valueAt('Bunga')).toBe('9%'));
    press('Ajukan lagi');
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Ajukan lagi' })).toBeNull());
    await wait(500);
    // Pressing to apply again sent nothing, since the costs had changed since he last saw them. It
    // takes another press, with 400.000 and 9% in the question, before the loan goes out.
    expect(await requests(E.BORROWER_APPLY_LOAN2)).toEqual([]);
    press('Ajukan Pinjaman');
    looksAtNewCosts();
    press('Ya');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined));
  });
});

test('the amount that was chosen is the one asked for, also where the server gives all the same id', async () => {
  await open();
  // Both amounts carry id 5, so a lookup by id would find 2.500.000 first. The request must say
  // 5000000, the amount that was tapped.
  const data = { data: [2_500_000, 5_000_000].map(amount => ({ amount, loanProductDetailId: 5 })) };
  // The answer is set for two requests because opening the picker can fetch the amounts again.
  await fault(E.BORROWER_NILAI_PINJAMAN, 'answer', { responseStatus: 'SUCCESS', data }, 2);
  await fault(E.BORROWER_NILAI_PENCAIRAN_PULSA, 'answer', { responseStatus: 'SUCCESS', data: { interest: '2' } });
  await choose(/^TENOR, PILIH/, '14 Hari');
  await choose(/^JUMLAH PINJAMAN, PILIH/, 'Rp. 5.000.000');
  await waitFor(() => expect(valueAt('Bunga')).toBe('2%'));
  await choose(/^PINJAMAN UNTUK/, 'Menambah Modal Konter');
  await choose(/^SUMBER DANA/, 'Gaji');
  press('Ajukan Pinjaman');
  press('Ya');
  const sent = [{ amount: '5000000', productDetailId: 5 }];
  await waitFor(async () => expect(await requests(E.BORROWER_APPLY_LOAN2)).toMatchObject(sent));
});

test('who hears nothing against a higher limit asks for one', async () => {
  await signIn(12);
  render(<CreateLoan />);
  await fault(E.BORROWER_CHECK_UPGRADE_PLAFON, 'answer', { responseStatus: 'SUCCESS' }, 2);
  // The press throws until the button is there, and waitFor repeats it until it succeeds.
  await waitFor(() => press('Tambah limit'));
  await waitFor(() => expect(opened).toHaveBeenCalledWith('BORROWER_PAGU_PINJAMAN_FOTO', undefined));
});

test('back from his bank or another page he sees what he may borrow now, unless the server is busy', async () => {
  const comeBack = await open();
  const sees = (plafon: string, activeLoan: string) =>
    waitFor(() => expect([valueAt('LIMIT YANG TERSEDIA'), valueAt('PINJAMAN AKTIF')]).toEqual([plafon, activeLoan]));
  const owes = (activeLoan: number) => {
    // What he owes is taken off the limit: 2.000.000 less 500.000 leaves 1.500.000 available.
    const product = [{ loanProductId: 12, plafon: 2_000_000 - activeLoan, activeLoan }];
    return fault(E.BORROWER_LOAN_NAVIGATOR_LIST, 'answer', { responseStatus: 'SUCCESS', data: { product } });
  };
  await owes(500_000);
  comeBack();
  await sees('Rp. 1.500.000', 'Rp. 500.000');
  await owes(0);
  act(comeToForeground);
  await sees('Rp. 2.000.000', 'Rp. 0');
  // Counting from here shows that each return to the foreground sends exactly one more request.
  const asked = (await requests(E.BORROWER_LOAN_NAVIGATOR_LIST)).length;
  await fault(E.BORROWER_LOAN_NAVIGATOR_LIST, 'answer', refusal);
  // A refusal and then a list without his product: neither may wipe out the figures already shown.
  await fault(E.BORROWER_LOAN_NAVIGATOR_LIST, 'answer', { responseStatus: 'SUCCESS', data: { product: [] } });
  for (const more of [1, 2]) {
    act(comeToForeground);
    await waitFor(async () => expect(await requests(E.BORROWER_LOAN_NAVIGATOR_LIST)).toHaveLength(asked + more));
    // The request is counted before its answer has been dealt with. The pause lets the answer take
    // effect, so that a wrong change would show below.
    await wait(100);
  }
  await sees('Rp. 2.000.000', 'Rp. 0');
  // A refresh in the background must disturb nobody, so it leaves neither a message nor a loading
  // screen.
  expect([modalStore.confirmationText, modalStore.loadingScreen]).toEqual(['', false]);
});

test('a limit that did not come is asked for again at a tap', async () => {
  await signIn(12);
  await fault(E.BORROWER_LOAN_NAVIGATOR_LIST, 'drop', undefined, 2);
  render(<CreateLoan />);
  await waitFor(() => press('Muat ulang'));
  await screen.findByText('Rp. 2.000.000'.replaceAll(' ', '\u00a0'));
});

test('a guest sees what a loan costs, and is asked to sign in', async () => {
  render(<CreateLoanNoLogin />);
  await choose(/^TENOR, PILIH/, '90 Hari');
  await choose(/^JUMLAH PINJAMAN, PILIH/, 'Rp. 1.000.000');
  await waitFor(() => expect(valueAt('Nilai Pencairan')).toBe('Rp. 1.000.000'));
  screen.getByText(/^\*Perhitungan ini hanya gambaran/);
  press('Ajukan Pinjaman');
  await screen.findByRole('button', { name: 'Login' });
  // He chose 90 days, yet the unit sent is MONTH, and the numbers go out as texts.
  expect(await requests(E.BORROWER_NILAI_PENCAIRAN_PULSA_NO_LOGIN)).toMatchObject([
    { amount: '1000000', tenor: '90', unit: 'MONTH' },
  ]);
});
