/*
 * Gives each overlay a button, so that it can be opened by hand. The entries of `ofRoot` call a
 * function or change a store, and this component draws nothing for them. The names in `ofScreen`
 * go into the `open` state instead, and the matching overlay is rendered below with `close` as its
 * way out. Since `open` holds one name or undefined, no two of the screen's own overlays are
 * visible together.
 */
import { useState } from 'react';
import { FilledButton } from '../../components/buttons/FilledButton';
import { Dialog } from '../../components/Dialog';
import { InputTextPasswordPopup } from '../../components/InputTextPasswordPopup';
import { BannerPopUp } from '../../components/overlays/BannerPopUp';
import { ValidationNoLogin } from '../../components/overlays/ValidationNoLogin';
import { Figure } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { ask, tell, tellNatively } from '../../core/dialogs';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { toggleImage } from '../../core/overlays/toggleImage';
import { whileLoading } from '../../core/overlays/whileLoading';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Sample } from './Sample';

const nothing = () => {};
/**
 * Fourteen repeats make about 1,100 characters, enough to show what the alert does with a text
 * much longer than usual.
 */
const LONG = 'Mohon maaf, pengajuan Anda belum dapat kami proses karena data belum lengkap. '.repeat(14);

/**
 * The promise resolves by itself after 3 seconds, so the loading state ends without a tap.
 */
const load = () => void whileLoading(new Promise(done => setTimeout(done, 3000)));

/** Opened by any code, drawn by the root. */
const ofRoot: Record<string, () => void> = {
  Alert: () => tell('Nama tidak boleh kosong'),
  'Long alert': () => tell(LONG),
  Question: () => ask('Apakah Anda yakin ingin ganti akun?', nothing, nothing),
  Loading: load,
  'PIN question': () => {
    // Sets the shared flag only; nothing in this component sets it back.
    modalStore.pinVerificationModal = true;
  },
  Picture: () => toggleImage(true, Images.IdCard),
  'Icon alert': () =>
    toggleIconAlert(true, Images.IcoCheck, 'Berhasil', 'Limit pinjaman Anda sudah naik.', 'Mengerti', nothing),
  'Native dialog': () => void tellNatively('Informasi', 'Koneksi terputus.'),
  Offline: () => {
    // Flips the flag rather than setting it, so a second tap undoes the first. The store is
    // shared, and leaving the gallery does not restore it.
    netInfoStore.isOnline = !netInfoStore.isOnline;
  },
};

/**
 * `as const` keeps the names as literal types, so `open` accepts no others and a misspelt
 * comparison fails to compile.
 */
const ofScreen = ['Guest', 'Banner', 'Loan', 'Password'] as const;

export function Overlays() {
  const [open, setOpen] = useState<(typeof ofScreen)[number]>();
  // Stays filled after the popup closes, because `close` touches only `open`. One to five
  // characters show the error; none, or six and more, show no error.
  const [password, setPassword] = useState('');
  const close = () => setOpen(undefined);
  return (
    <>
      <Sample name="RootOverlays">
        {Object.entries(ofRoot).map(([name, show]) => (
          <FilledButton key={name} textLabel={name} action={show} />
        ))}
      </Sample>
      <Sample name="Dialog">
        {ofScreen.map(name => (
          <FilledButton key={name} textLabel={name} action={() => setOpen(name)} />
        ))}
      </Sample>
      <ValidationNoLogin
        verificationVisible={open === 'Guest'}
        verificationClose={close}
        actionYes={close}
        actionNo={close}
      />
      <BannerPopUp modalVisible={open === 'Banner'} actionDecline={close}>
        <Text textLabel="Promosi" kind="title" strong={false} />
      </BannerPopUp>
      <Dialog
        visible={open === 'Loan'}
        close={close}
        title="Ajukan pinjaman ini?"
        button={{ label: 'Ya', action: close }}
        second={{ label: 'Tidak', action: close }}
      >
        <Figure onWhite label="Nilai Pencairan" value="Rp. 1.850.000" />
      </Dialog>
      <InputTextPasswordPopup
        popUpVisible={open === 'Password'}
        inputLabel="Masukkan kata sandi Anda"
        inputValue={password}
        actionInput={setPassword}
        inputError={password.length > 0 && password.length < 6 ? 'Kata sandi salah' : null}
        buttonAction={close}
        popUpClose={close}
      />
    </>
  );
}
