/*
 * Checks on three forms that a secret refused by the server is cleared and not sent again, while a
 * request that got no answer leaves the fields alone. Each form goes through the same course: a
 * dropped request, a refused one, then three taps with the emptied field. The number of requests
 * on the form's path tells whether a tap reached the server.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { modalStore } from '../../core/stores/modalStore';
import { signedOut } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { fault, press, requests, type } from '../../testApp';
import { ChangePassword } from './ChangePassword';
import { ChangePin } from './ChangePin';
import { Login } from './Login';

type Fields = [label: string, text: string][];

/** The server judges so many fields, from the first on. */
const forms: [
  title: string,
  judged: number,
  form: ComponentType,
  fields: Fields,
  button: string,
  path: string,
  empty: string,
][] = [
  [
    'Ubah Pin',
    1,
    ChangePin,
    [
      ['PIN Lama', '999999'],
      ['PIN Baru', '246810'],
      ['Konfirmasi PIN Baru', '246810'],
    ],
    'SELANJUTNYA',
    Endpoints.CHANGE_PIN_ENCRYPT3,
    'PIN harus 6 angka',
  ],
  [
    'Ubah Kata Sandi',
    2,
    ChangePassword,
    [
      ['Masukan Kata Sandi Lama', 'salah'],
      ['Masukan Kata Sandi Baru', 'Sawah2026'],
    ],
    'SELANJUTNYA',
    Endpoints.CHANGE_PASSWORDS_ENCRYPT3,
    'Kata sandi tidak boleh kosong',
  ],
  [
    'Masuk',
    1,
    Login,
    [
      ['Kata Sandi', 'salah'],
      ['Nomor Handphone', '0812 0000 0003'],
    ],
    'MASUK',
    Endpoints.BORROWER_LOGIN_ENCRYPT,
    'Kata sandi tidak boleh kosong',
  ],
];

/**
 * Reads the value the field is given, which is what the borrower sees in it.
 */
const shownAt = (label: string) => screen.getByLabelText(label).props.value;

test.each(forms)(
  '"%s" forgets what the server has refused, %i of its fields, which no further tap sends; without an answer all stays',
  async (_title, judged, Page, fields, button, path, empty) => {
    await signInToTestBackend('081200000003');
    // The login form is for somebody signed out, so the session just made is ended again for that
    // row.
    if (Page === Login) signedOut();
    const sent = async () => (await requests(path)).length;
    // Counts are taken relative to this one, as the sign-in above may have used the same path.
    const before = await sent();
    render(<Page />);
    for (const field of fields) type(...field);
    const tap = async () => {
      // He has read what came of the last one.
      while (shownDialogs().length) await pressDialogButton('OK');
      // Emptied before each tap, so that a message found afterwards must come from that tap.
      modalStore.confirmationText = '';
      await press(button);
    };

    await fault(path, 'drop');
    await tap();
    // The dropped request still counts as sent, which proves that the tap did get past the local
    // checks.
    await waitFor(async () => expect(await sent()).toBe(before + 1));
    await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
    expect(fields.map(([label]) => shownAt(label))).toEqual(fields.map(([, text]) => text));

    await tap();
    // For "Ubah Pin", with 1 field judged, this gives an empty old PIN and '246810' twice; for
    // "Ubah Kata Sandi", with 2, both fields are empty.
    const left = fields.map(([, text], place) => (place < judged ? '' : text));
    await waitFor(() => expect(fields.map(([label]) => shownAt(label))).toEqual(left));
    for (let taps = 0; taps < 3; taps++) {
      await tap();
      expect(modalStore.confirmationText).toBe(empty);
    }
    expect(fields.map(([label]) => shownAt(label))).toEqual(left);
    // One dropped and one refused request make two; the three later taps added none.
    expect(await sent()).toBe(before + 2);
  },
);
