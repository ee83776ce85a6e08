/*
 * Shows the headers of the kit one below another, each with a title of the kind a screen would
 * give it. It holds no state, and every action is the same empty function, so the back and icon
 * buttons can be tapped without leaving the page. The imports draw on two folders, headers and
 * kept, so the path decides which component a name stands for.
 */
import { View } from 'react-native';
import { Header2Icon } from '../../components/headers/Header2Icon';
import { HeaderIcon } from '../../components/headers/HeaderIcon';
import { HeaderMyAccount } from '../../components/headers/HeaderMyAccount';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { HeaderPlainV2 } from '../../components/headers/HeaderPlainV2';
import { HeaderUpgradePagu } from '../../components/headers/HeaderUpgradePagu';
import { Header } from '../../components/kept/Header';
import { HeaderKelvoraLogo } from '../../components/kept/HeaderKelvoraLogo';
import { HeaderPlainCamera } from '../../components/kept/HeaderPlainCamera';
import { HeaderText } from '../../components/kept/HeaderText';
import { HeaderUpgradePaguUPL } from '../../components/kept/HeaderUpgradePaguUPL';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { Sample } from './Sample';

/**
 * Takes the place of navigation: a header's action would otherwise move the user off the page
 * under view.
 */
const stay = () => {};

/**
 * The HeaderPlain samples go from the defaults to a long title without the home button, and then
 * to dark text on white, where the icon theme is set to black along with the text so both stand
 * out. HeaderPlainCamera gets a dark box of fixed height as its background, and HeaderKelvoraLogo
 * a box of 150, so each has a bounded area to fill.
 */
export const Headers = () => (
  <>
    <Sample name="HeaderPlain">
      <HeaderPlain textLabel="Lengkapi Data Anda" action={stay} />
      <HeaderPlain textLabel="Pengajuan Pinjaman Modal Usaha Pedagang Pulsa" action={stay} showHomeButton={false} />
      <HeaderPlain
        textLabel="Riwayat"
        textColor={Colors.BLACK}
        backgroundColor={Colors.WHITE}
        headerIconThemes="black"
        action={stay}
      />
    </Sample>
    <Sample name="HeaderPlainV2">
      <HeaderPlainV2 textLabel="Pusat Bantuan" textSize={Sizes.fnt_5} action={stay} />
      <HeaderPlainV2 textLabel="Masuk" textSize={Sizes.fnt_5} action={stay} showHomeButton={false} />
    </Sample>
    <Sample name="HeaderUpgradePagu, HeaderUpgradePaguUPL">
      <HeaderUpgradePagu textLabel="Pengajuan Pinjaman" action={stay} action2={stay} />
      <HeaderUpgradePaguUPL textLabel="Pengajuan Pinjaman" action={stay} action2={stay} />
    </Sample>
    <Sample name="HeaderMyAccount">
      <HeaderMyAccount textLabel="Akun Saya" action={stay} />
    </Sample>
    <Sample name="HeaderIcon, Header2Icon">
      <HeaderIcon textLabel="Pesan" iconName="delete" iconLabel="Hapus pesan" action={stay} />
      <Header2Icon textLabel="2 dipilih" icon2Name="delete" icon2Label="Hapus" action={stay} />
    </Sample>
    <Sample name="HeaderText, Header">
      <HeaderText textLabel="Riwayat" subTextLabel="Simpan" action={stay} />
      <Header textLabel="Kelvora" />
    </Sample>
    <Sample name="HeaderPlainCamera">
      <View style={{ height: 160, backgroundColor: Colors.DARK_BLACK }}>
        <HeaderPlainCamera headerText="Ambil foto KTP" action={stay} />
      </View>
    </Sample>
    <Sample name="HeaderKelvoraLogo">
      <View style={{ height: 150 }}>
        <HeaderKelvoraLogo />
      </View>
    </Sample>
  </>
);
