import { agree, go, press, sees } from './hand';
import { giveReasons } from './reasons';
import { search } from './search';

search('a cash loan', {
  account: '03',
  once: true,
  changesHome: true,
  async open() {
    // Whoever was there before is offered the next step.
    await press(/^(Lihat biaya|Pilih pinjaman)$/);
    await press('Lanjut');
  },
  async walk() {
    await press('Tambah: Nilai Pinjaman');
    await giveReasons('Biaya Pendidikan');
    await agree();
    await press('Ajukan Pinjaman');
    await press('Ya');
    await sees(/sudah kami terima/);
  },
});

search('the registration for a cash loan', {
  account: '13',
  open: () => go('UPL_DATA_CONTACTS'),
  async walk() {
    await press('SIMPAN');
    await sees(/Data Anda sudah kami terima/);
  },
});

search('a higher limit of the cash loan', {
  account: '07',
  open: () => go('UPGRADE_PAGU_UPL_HOME'),
  async walk() {
    await press('Ajukan');
    await sees(/kenaikan limit Anda sudah kami terima/);
  },
});
