/*
 * Renders the cash loan form and its simulation, presses their controls as a user would, and
 * checks what is shown, sent and opened. The backend is steered by endpoint: a fault has to be set
 * before the press whose request it should hit, and afterwards `requests` and the 'effects' tell
 * what reached the server. The helpers of the first block share one rule: figures on the screen
 * either fit the sliders or are '-'. The table in the middle runs both forms against answers
 * without a usable range, and the last block covers the simulation with and without a sign-in.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { Endpoints as E } from '../../network/endpoints';
import { backend, fault, opened, requests, reset } from '../../testApp';
import { choose, due, press, refusal, signIn, textsFrom, valueAt, wait } from '../loanTest';
import { CreateLoanUPLREAL } from './loan';
import { CreateLoanUPLNoLogin } from './simulation';

describe('cash loan', () => {
  /** What the sliders show. */
  const shown = () => {
    // `parseFloat` takes the leading number alone, so "2.5 Juta" gives 2.5 and the next line makes
    // it 2,500,000. That factor only suits amounts shown in Juta, from one million up. Text
    // without a number gives 0 instead of NaN.
    const value = (label: string) => Number.parseFloat(valueAt(label)) || 0;
    return { amount: value('Nilai Pinjaman') * 1_000_000, tenor: value('Tenor') };
  };
  /** In no frame do the figures belong to another choice than that on the sliders. */
  function look(promo?: string) {
    const { amount, tenor } = shown();
    const received = valueAt('Nilai Pencairan');
    // '-' is allowed at any moment, since it claims nothing. Any other text must equal what `due`
    // works out for the present amount, tenor and promo code, so figures left over from an earlier
    // choice fail here.
    if (received !== '-') expect(received).toBe(due('KASVIRO_FORM', amount, tenor, 'MONTH', promo));
    return received;
  }
  async function watch(milliseconds: number) {
    // Looks every 20 ms instead of once at the end, because a late answer may show wrong figures
    // for a moment only. `watch(60)` looks three times.
    for (let left = milliseconds; left > 0; left -= 20) {
      await wait(20);
      look();
    }
  }
  async function open() {
    await signIn(11);
    render(<CreateLoanUPLREAL />);
    // Both lists still saying PILIH means that the form has replaced its waiting state and nothing
    // is chosen yet.
    await screen.findByRole('button', { name: /^Pinjaman Untuk, PILIH/ });
    await screen.findByRole('button', { name: /^Sumber Dana Pelunasan, PILIH/ });
  }
  const more = (what: string) => press(`Tambah: ${what}`);
  async function complete() {
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    fireEvent.press(screen.getByRole('checkbox'));
  }

  test('what is filed is the last frame, with answers that are late, out of order or refused', async () => {
    await open();
    // The two delays add up to 400 ms: tenors after 300, 20, 150 and 0 ms go with costs after 100,
    // 380, 250 and 400. Where one answer is quick the other is slow, which mixes up their order.
    for (const delay of [300, 20, 150, 0]) {
      await fault(E.BORROWER_TENOR_SLIDER, 'delay', delay);
      await fault(E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL, 'delay', 400 - delay);
    }
    // The amount starts at 500,000 and grows by 500,000 a step, so four steps end at the 2,500,000
    // expected below.
    for (let step = 0; step < 4; step++) {
      more('Nilai Pinjaman');
      await watch(60);
      more('Tenor');
      // Looks directly after the press, before any answer can have come: the old figures must
      // already be gone or still fit.
      look();
    }
    await watch(600);
    expect(shown().amount).toBe(2_500_000);
    expect(look()).not.toBe('-');

    await fault(E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL, 'answer', refusal);
    more('Tenor');
    // The figures vanish with the press itself, not only when the refusal arrives.
    expect(look()).toBe('-');
    await screen.findByText('Ditolak');
    await complete();
    press('Ajukan Pinjaman');
    // With the costs refused, the button repeats the server's words and doesn't get as far as the
    // question.
    expect(modalStore.confirmationText).toBe('Ditolak');
    expect(screen.queryByText('Ajukan pinjaman ini?')).toBeNull();
    // It may have been busy, and is asked once more.
    await waitFor(() => expect(look()).not.toBe('-'));

    more('Tenor');
    await waitFor(() => expect(look()).not.toBe('-'));
    // A code that is still being typed takes nothing away: `look()` without a promo code expects
    // the plain figures to stay.
    fireEvent.changeText(screen.getByLabelText('Kode Promo'), 'HEMAT');
    expect(look()).not.toBe('-');
    // A pasted one may have a blank at its end.
    fireEvent.changeText(screen.getByLabelText('Kode Promo'), 'HEMAT50 ');
    // `due` gets the code without its blank, so the form has to trim before it asks for the costs.
    await waitFor(() => expect(look('HEMAT50')).not.toBe('-'));
    // Shortening the code drops the discount again, and the rest, 'HEM', must not be sent: the
    // request below has an empty `promoCode`.
    fireEvent.changeText(screen.getByLabelText('Kode Promo'), 'HEM');
    await waitFor(() => expect(look()).not.toBe('-'));

    // Kept before the button is pressed, as the request is compared with what stood on the sliders
    // at that moment.
    const last = shown();
    press('Ajukan Pinjaman');
    // The question has to name the same payout and billing day as the form behind it.
    expect(textsFrom('Ajukan pinjaman ini?')).toEqual(expect.arrayContaining([look(), valueAt('Tanggal Penagihan')]));
    press('Ya');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined));
    expect(await requests(E.BORROWER_APPLY_LOAN_UPL2)).toMatchObject([
      { amount: String(last.amount), loanAmount: last.amount, tenor: last.tenor, promoCode: '' },
    ]);
    expect(onBoardingBorrowerStore.createLoanResult).toContain('sudah kami terima');
  });

  // The last column is the number of loans the server holds at the end. Only with 'lost' is it 1:
  // there the loan was filed and just the answer went missing, which the app can't tell from the
  // other cases.
  test.each([
    ['the answer lost', 'lost', undefined, 1],
    ['the connection cut', 'drop', undefined, 0],
    ['half of the request sent', 'cut', undefined, 0],
    ['a server error', 'status', 500, 0],
    ['a web page as answer', 'body', undefined, 0],
    ['an answer without content', 'noCallback', undefined, 0],
  ])('with %s nobody knows the outcome: the form says so and files nothing more', async (_, kind, value, filed) => {
    await open();
    more('Nilai Pinjaman');
    await waitFor(() => expect(look()).not.toBe('-'));
    await complete();
    await fault(E.BORROWER_APPLY_LOAN_UPL2, kind, value);
    // The second round begins after the message was closed by a press outside it. It must lead to
    // the same message again, and the count of loans below must not grow.
    for (const attempt of ['first', 'second']) {
      press('Ajukan Pinjaman');
      press('Ya');
      await screen.findByText('Kami belum tahu hasilnya');
      if (attempt === 'first') fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
    }
    press('Lihat beranda');
    await waitFor(() => expect(reset).toHaveBeenCalledWith('DASHBOARD_BORROWER', undefined));
    expect(await backend.control('effects')).toHaveLength(filed);
    expect(opened).not.toHaveBeenCalled();
  });

  test('two taps are one loan, however late the answer', async () => {
    await open();
    more('Nilai Pinjaman');
    await waitFor(() => expect(look()).not.toBe('-'));
    await complete();
    await fault(E.BORROWER_APPLY_LOAN_UPL2, 'delay', 700);
    press('Ajukan Pinjaman');
    // The button is kept in a variable so that the second tap hits the same element, even if the
    // first one has already closed the question.
    const yes = screen.getByRole('button', { name: 'Ya' });
    fireEvent.press(yes);
    fireEvent.press(yes);
    expect(modalStore.loadingScreen).toBe(true);
    // Goes the whole way again while the first answer is still out, which takes 700 ms.
    press('Ajukan Pinjaman');
    press('Ya');
    await waitFor(() => expect(opened).toHaveBeenCalledTimes(1), { timeout: 3000 });
    expect(modalStore.loadingScreen).toBe(false);
    // `toMatchObject` also compares the length of the array, so a second loan would fail. The
    // amount is one step above 500,000, and 3 is the shortest tenor.
    expect(await backend.control('effects')).toMatchObject([{ kind: 'loanFiled', amount: 1_000_000, tenor: 3 }]);
  });

  test('another amount begins with the shortest tenor, unless one was chosen since', async () => {
    await open();
    more('Nilai Pinjaman');
    await waitFor(() => expect(look()).not.toBe('-'));
    more('Tenor');
    expect(shown().tenor).toBe(4);
    more('Nilai Pinjaman');
    // The tenor of 4 was chosen for the former amount, so the new amount's range sets it back to
    // 3.
    await waitFor(() => expect(shown().tenor).toBe(3));

    // Now the range comes 300 ms late and the tenor is moved from 3 to 4 in the meantime. This
    // choice is newer than the amount, so the arriving range must leave it at 4.
    await fault(E.BORROWER_TENOR_SLIDER, 'delay', 300);
    more('Nilai Pinjaman');
    more('Tenor');
    await watch(600);
    expect(shown()).toEqual({ amount: 2_000_000, tenor: 4 });
    expect(look()).not.toBe('-');
  });

  test('tenors that are refused for another amount keep the words of the server', async () => {
    await open();
    await fault(E.BORROWER_TENOR_SLIDER, 'answer', refusal);
    more('Nilai Pinjaman');
    await screen.findByText('Ditolak');
    press('Muat ulang');
    await waitFor(() => expect(look()).not.toBe('-'));
  });

  test('without figures the button asks for them again', async () => {
    await open();
    // Two requests are dropped, because after a single failure the form may ask again by itself
    // and get its figures.
    await fault(E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL, 'drop', undefined, 2);
    more('Nilai Pinjaman');
    await screen.findByText('Biaya belum bisa dihitung', {}, { timeout: 6000 });
    press('Muat ulang');
    await waitFor(() => expect(look()).not.toBe('-'));
  });
});

const noRange = { responseStatus: 'SUCCESS', data: {} };
/**
 * All the numbers are there, but without a unit the tenor range counts as missing, just like the
 * empty `data` above.
 */
const noUnit = { responseStatus: 'SUCCESS', data: { MinTenor: 3, MaxTenor: 12, MultipleTenor: 1, Unit: null } };

// Each row gives the expected words, the endpoint, its answer and the form. A refusal keeps the
// server's words, whereas a missing range gets the fixed words of the form.
test.each([
  ['Ditolak', E.BORROWER_TENOR_SLIDER, refusal, CreateLoanUPLREAL],
  ['Tenor Kosong', E.BORROWER_TENOR_SLIDER, noRange, CreateLoanUPLREAL],
  ['Tenor Kosong', E.BORROWER_TENOR_SLIDER, noUnit, CreateLoanUPLREAL],
  ['Amount Null', E.BORROWER_AMOUNT_SLIDER, noRange, CreateLoanUPLREAL],
  ['Ditolak', E.BORROWER_TENOR_SLIDER_NO_LOGIN, refusal, CreateLoanUPLNoLogin],
  ['Tenor Kosong', E.BORROWER_TENOR_SLIDER_NO_LOGIN, noUnit, CreateLoanUPLNoLogin],
])('"%s" from %s is no fault of the line', async (words, path, value, Form) => {
  await signIn(11);
  await fault(path, 'answer', value);
  render(<Form />);
  await screen.findByRole('button', { name: 'Muat ulang' });
  screen.getByText(words);
  // The same words stand on the page and in the dialog, and the next check makes sure that the
  // connection isn't blamed.
  expect(modalStore.confirmationText).toBe(words);
  expect(screen.queryByText(/sambungan internet/)).toBeNull();
});

describe('simulation', () => {
  // Doesn't wait for costs after moving the sliders, so the tests also cover a guest who is
  // quicker than the answers.
  async function tryOut() {
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    press('Tambah: Nilai Pinjaman');
    press('Tambah: Tenor');
    fireEvent.press(screen.getByRole('checkbox'));
  }

  test.each([
    ['costs that don’t come', 'drop', undefined, 'Biaya belum bisa dihitung'],
    ['an unknown promo code', 'answer', refusal, 'Ditolak'],
  ])('%s stop nobody on the way into the registration', async (_, kind, value, told) => {
    await signIn(11);
    await fault(E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN, kind, value, 2);
    render(<CreateLoanUPLNoLogin />);
    await tryOut();
    await screen.findByText(told, {}, { timeout: 6000 });
    // Unlike the real form, the simulation goes on without a quote, as nothing is filed here.
    press('Ajukan Pinjaman');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('BORROWER_UPL_CONFIRMATION', undefined));
  });

  test('what a guest has tried out is there again once he has signed in', async () => {
    render(<CreateLoanUPLNoLogin />);
    await tryOut();
    press('Ajukan Pinjaman');
    await screen.findByRole('button', { name: 'Login' });
    expect(opened).not.toHaveBeenCalled();
    // The first form is taken away, so the choices found after the sign-in can't come from its
    // component state. The checkbox isn't kept and has to be ticked again below.
    screen.unmount();

    await signIn(11);
    render(<CreateLoanUPLNoLogin />);
    await screen.findByRole('button', { name: /^Pinjaman Untuk, Biaya Pendidikan/ });
    fireEvent.press(screen.getByRole('checkbox'));
    press('Ajukan Pinjaman');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('BORROWER_UPL_CONFIRMATION', undefined));
  });
});
