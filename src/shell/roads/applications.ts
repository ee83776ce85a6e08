/*
 * Describes each application as data: the account, the way to the form, what is filled in, the
 * buttons that send it, the endpoint and the words that confirm it. `application` adds `walk`,
 * which fills, sends and looks for those words, and `send`, which presses the buttons alone, so
 * that a form can be sent without being filled again. Neither opens the form: `open` has to come
 * first, and each step works on the page that the one before has left.
 */
import type { EndpointName } from '../../network/endpoints';
import { agree, choose, chooseDate, go, openProduct, photograph, pick, press, sees, type } from './hand';
import { giveReasons } from './reasons';
import type { Road } from './search';

/* The roads on which something is filed: searched for late answers like all others, and tried twice in `twice.test.ts`. */

interface Steps extends Pick<Road, 'account' | 'open'> {
  /**
   * Left out where the buttons can be pressed on the form as it opens.
   */
  fill?: () => Promise<unknown>;
  /** The buttons of the filled form, the last of which sends. */
  buttons: string[];
  submit: EndpointName<'submit'>;
  /** The word that it is done. */
  done: RegExp;
}

/**
 * Its result keeps all the steps beside the two functions, so a test can spread it into a road and
 * add options of its own.
 */
function application(steps: Steps) {
  async function send() {
    // One after the other, since a later button such as `Ya` may appear only through the press
    // before it. `press` settles after each, and throws `Stuck` if a button can't be found.
    for (const button of steps.buttons) await press(button);
  }
  async function walk() {
    await steps.fill?.();
    await send();
    await sees(steps.done);
  }
  return { ...steps, send, walk };
}
export type Application = ReturnType<typeof application>;

export const traderLoan = application({
  account: '03',
  open: () => openProduct(/^Pedagang Pulsa/),
  async fill() {
    await choose(/^TENOR/, '30 Hari');
    await choose(/^JUMLAH PINJAMAN/, 'Rp. 1.000.000');
    await giveReasons('Menambah Modal Konter');
  },
  buttons: ['Ajukan Pinjaman', 'Ya'],
  submit: 'BORROWER_APPLY_LOAN2',
  done: /sudah kami terima/,
});

/**
 * A function, because more than one card leads to this same form; the pattern alone decides which
 * is pressed.
 */
export const farmer = (card: RegExp) =>
  application({
    account: '03',
    open: () => openProduct(card),
    async fill() {
      await choose(/^Tenor/, '3 Bulan');
      await choose(/^Jumlah Pinjaman/, 'Rp. 5.000.000');
    },
    buttons: ['Ajukan Pinjaman'],
    submit: 'APPLY_LOAN_AGRICULTURE',
    done: /virtual account/,
  });

export const paylaterLoan = application({
  account: '03',
  open: () => openProduct(/^Kelvora Paylater/),
  async fill() {
    await photograph('FOTO INVOICE');
    await type('Nilai Pinjaman', '2000000');
    await giveReasons('Biaya Pendidikan');
  },
  buttons: ['Ajukan Pinjaman'],
  submit: 'CREATE_LOAN_PAYLATER',
  done: /sudah kami terima/,
});

export const cashLoan = application({
  account: '03',
  async open() {
    // Whoever was there before is offered the next step.
    await press(/^(Lihat biaya|Pilih pinjaman)$/);
    await press('Lanjut');
  },
  async fill() {
    // The amount is raised by one press on its button, not typed as in `paylaterLoan`.
    await press('Tambah: Nilai Pinjaman');
    await giveReasons('Biaya Pendidikan');
    // Ticks the box only if it isn't ticked yet, so filling the form again doesn't take the
    // consent back.
    await agree();
  },
  buttons: ['Ajukan Pinjaman', 'Ya'],
  submit: 'BORROWER_APPLY_LOAN_UPL2',
  done: /sudah kami terima/,
});

export const registration = application({
  account: '13',
  // Goes straight to the screen by its route, without the cards of the home.
  open: () => go('UPL_DATA_CONTACTS'),
  buttons: ['SIMPAN'],
  submit: 'UPL_SUBMIT',
  done: /Data Anda sudah kami terima/,
});

export const upgrade = application({
  account: '07',
  open: () => go('UPGRADE_PAGU_UPL_HOME'),
  buttons: ['Ajukan'],
  submit: 'PROCESS_UPGRADE_PAGU_UPL',
  done: /kenaikan limit Anda sudah kami terima/,
});

export const firstLimit = application({
  account: '13',
  open: () => openProduct(/^Pedagang Pulsa/),
  // This `SIMPAN` belongs to the filling, as the limit is chosen after it. The one in `buttons` is
  // pressed later, and sends.
  async fill() {
    await press('SIMPAN');
    await choose(/^Pagu Pinjaman/, 'Rp 1.500.000');
  },
  buttons: ['SIMPAN'],
  submit: 'LOAN_SUBMIT3',
  done: /Limit pinjaman Anda disetujui/,
});

export const farmerLimit = application({
  account: '13',
  open: () => openProduct(/Modal tanam/),
  buttons: ['SIMPAN'],
  submit: 'SUBMIT_LOAN_CEILING_AGRICULTURE',
  done: /Pengajuan Pinjaman/,
});

export const increase = application({
  account: '03',
  async open() {
    await openProduct(/^Pedagang Pulsa/);
    await press('Tambah limit');
  },
  // Two presses of `SELANJUTNYA` part the form into three steps. The third is in `buttons`,
  // because it is the one that sends; pressed here, it would file the form before `send` is
  // called.
  async fill() {
    // One paper at a time: `photograph` presses the paper's own button, then `Ambil foto`, then
    // `Upload`, and the last two have the same names for every paper.
    for (const paper of ['Foto KTP', 'Foto Kartu Keluarga', 'Foto Tempat Usaha']) await photograph(paper);
    await press('SELANJUTNYA');
    await type('Nomor Rekening', '1234567890');
    await type('Alamat Lengkap (Sesuai KTP)', 'Jalan Melati 8');
    await type('RT', '003');
    await type('RW', '007');
    // From the province down to the village, each area lying within the one chosen before.
    await choose(/^Provinsi/, 'DKI Jakarta');
    await choose(/^Kota/, 'Jakarta Selatan');
    await choose(/^Kecamatan/, 'Tebet');
    await choose(/^Kelurahan/, 'Tebet Barat');
    await press('SELANJUTNYA');
    await type('Tempat Lahir', 'Jakarta');
    await pick('Wanita');
    await choose(/^Plafon/, 'Rp 3.000.000');
    await type('No Handphone Lain', '+62 812-0000-0099');
    await type('Nama Usaha', 'Konter Citra');
    await choose(/^Lama Usaha/, 'Lebih dari 2 Tahun');
    // `chooseDate` queues the date before it presses the field, so it is ready when the picker
    // opens.
    await chooseDate(/^Tanggal Lahir/, '1990-03-05');
  },
  buttons: ['SELANJUTNYA'],
  submit: 'BORROWER_UPGRADE_PLAFON_PROCESS2',
  done: /kenaikan limit Anda sudah kami terima/,
});

export const bankAccount = application({
  account: '03',
  async open() {
    await openProduct(/^Bank Pravenko/);
    await press('SELANJUTNYA');
  },
  fill: () => type('Email aktif anda', 'citra.baru@contoh.id'),
  buttons: ['DAFTAR BANK PRAVENKO', 'Ya'],
  submit: 'BANK_REGISTRATION_NEW',
  done: /akan segera diproses/,
});
