import { createPersonalStore } from '../createStore';

/** The sign-up in progress. The password goes once the form has been sent or left. */
export const borrowerStore = createPersonalStore(() => ({
  name: '',
  /** Becomes the account's user name. */
  noHp: '',
  email: '',
  password: '',
  /** Phone number of whoever recommended the app, or "". */
  noHpReference: '',
  /** Id of the selfie on the server; a new one takes its place. */
  imageIdUpload: null as string | number | null,
  /** An account may have that selfie by now: the answer to its sign-up got lost. */
  isSelfieGiven: false,

  /** Texts about the phone number; the server may send others. */
  referenceConfig: {
    hover: 'Nomor Handphone',
    contact: 'Nomor handphone ini akan menjadi username Kelvora Anda.',
    referenceBy: 'Anda direferensikan?',
    title: 'Masukkan nomor handphone yang mereferensikan Anda menggunakan Kelvora (jika ada).',
    done: 'Selesai',
    detail: [
      'Masukkan nomor handphone teman Anda yang mereferensikan Anda menggunakan Kelvora.',
      'Pengisian referensi nomor handphone ini tidak wajib diisi / opsional.',
    ],
  },
  /** The rule for passwords, and an example that meets it. */
  passwordConfig: {
    password: 'Kata sandi minimal 8 karakter dan harus mengandung angka, huruf besar dan huruf kecil.',
    passwordExample: 'Contoh: Sawah2026',
  },
}));
