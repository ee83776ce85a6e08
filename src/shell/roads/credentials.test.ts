/*
 * Changes the PIN, the password and the e-mail address, each opened from its row in the profile
 * and followed until the page says that it was changed.
 */
import { press, sees, type } from './hand';
import { search } from './search';

/**
 * Gives back a function instead of pressing at once, so nothing is touched while the roads are
 * still being declared.
 */
const openFromProfile = (row: string) => async () => {
  await press('Profil');
  await press(row);
};

search('another PIN', {
  account: '03',
  open: openFromProfile('Ubah Pin'),
  async walk() {
    await type('PIN Lama', '123456');
    await type('PIN Baru', '246810');
    await type('Konfirmasi PIN Baru', '246810');
    await press('SELANJUTNYA');
    await sees(/PIN Anda berhasil diubah/);
  },
});

search('another password', {
  account: '03',
  open: openFromProfile('Ubah Kata Sandi'),
  async walk() {
    await type('Masukan Kata Sandi Lama', 'Kelvora123');
    await type('Masukan Kata Sandi Baru', 'Sawah2026');
    await press('SELANJUTNYA');
    await sees(/Kata sandi Anda berhasil diubah/);
  },
});

search('another e-mail address', {
  account: '03',
  open: openFromProfile('Ubah Email'),
  async walk() {
    await type('Email aktif anda', 'citra@baru.id');
    await type('Konfirmasi Email', 'citra@baru.id');
    await press('SELANJUTNYA');
    // The PIN is asked for after the form, and no button follows it: typing the sixth digit is the
    // last thing done.
    await type('PIN', '123456');
    await sees(/Email Anda berhasil diubah/);
  },
});
