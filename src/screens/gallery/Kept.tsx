/*
 * Shows the components of the kept folder in one long page that ends with the charts. Most samples
 * are fixed and do nothing when tapped; the text inputs and the two confirmation dialogs work,
 * through state held in this component. Several names, such as HeaderIcon, Header2Icon,
 * HeaderPlainV2 and HeaderMyAccount, also exist in the headers folder, so the import path decides
 * which one is shown. Text comes from the components folder itself, while TextHideAble comes from
 * the kept file of the same name.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FilledButton } from '../../components/buttons/FilledButton';
import { BoxContainer } from '../../components/kept/BoxContainer';
import { ConfirmationModal, ConfirmationModalBank } from '../../components/kept/ConfirmationModal';
import { Datepicker, DatepickerFromTo, DatepickerNew } from '../../components/kept/Datepicker';
import { Header } from '../../components/kept/Header';
import { Header2Icon } from '../../components/kept/Header2Icon';
import { HeaderDashboard } from '../../components/kept/HeaderDashboard';
import { HeaderDashboardBorrower } from '../../components/kept/HeaderDashboardBorrower';
import { HeaderIcon } from '../../components/kept/HeaderIcon';
import { HeaderKelvoraLogo } from '../../components/kept/HeaderKelvoraLogo';
import { HeaderMenuDashboard } from '../../components/kept/HeaderMenuDashboard';
import { HeaderMyAccount } from '../../components/kept/HeaderMyAccount';
import { HeaderPlainCamera } from '../../components/kept/HeaderPlainCamera';
import { HeaderPlainV2 } from '../../components/kept/HeaderPlainV2';
import { HeaderText } from '../../components/kept/HeaderText';
import { HeaderUpgradePaguUPL } from '../../components/kept/HeaderUpgradePaguUPL';
import { ImageProfile } from '../../components/kept/ImageProfile';
import { InputTextNew, InputTextOTP } from '../../components/kept/InputText';
import { InputTextCurrency } from '../../components/kept/InputTextCurrency';
import { Radio } from '../../components/kept/Radio';
import { TermConditionBank } from '../../components/kept/TermConditionBank';
import { TextHideAble } from '../../components/kept/Text';
import { TextIcon } from '../../components/kept/TextIcon';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Charts } from './Charts';
import { Sample } from './Sample';

/**
 * Keeps the page in place when a header's button or a radio is tapped.
 */
const stay = () => {};

/** What other teams know by name and no screen shows. */
export function Kept() {
  // Shared by the three inputs in the last sample before the charts, so what is typed into one
  // appears in the others as well. It is text, as the inputs hand it to setAmount directly. Each
  // placeholder therefore shows only while the shared text is empty.
  const [amount, setAmount] = useState('');
  // Says which dialog is open, if any. One value instead of two flags means that both can't be
  // visible at once: setting bank makes the test for own false.
  const [question, setQuestion] = useState<'own' | 'bank'>();
  // Serves as the accept, decline and close action alike, since an answer has no effect here
  // beyond hiding the dialog. Each action needs it, because a dialog is visible for as long as
  // question holds its name.
  const close = () => setQuestion(undefined);
  // The two dialogs stand outside the samples, as siblings of the buttons' sample, and are
  // rendered all the time with modalVisible deciding whether they show. BoxContainer appears three
  // times to cover its states: with content and no boxLoading, with boxLoading false, and with the
  // text failed, so that prop is more than a yes or no. The date components are given labels but
  // no action, which relies on their actions being optional. The first Radio is toggled and the
  // second leaves toggleStatus out, and neither changes when tapped.
  return (
    <>
      <Sample name="HeaderPlainV2, HeaderMyAccount, HeaderUpgradePaguUPL">
        <HeaderPlainV2 textLabel="Masuk" action={stay} showHomeButton={false} />
        <HeaderMyAccount textLabel="Akun Saya" action={stay} />
        <HeaderUpgradePaguUPL textLabel="Pengajuan Pinjaman" action={stay} action2={stay} />
      </Sample>
      <Sample name="HeaderIcon, Header2Icon, HeaderText, Header">
        <HeaderIcon textLabel="Pesan" iconName="delete" iconLabel="Hapus pesan" action={stay} />
        <Header2Icon textLabel="2 dipilih" icon2Name="delete" icon2Label="Hapus" action={stay} />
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
      <Sample name="HeaderDashboard, HeaderDashboardBorrower, HeaderMenuDashboard">
        <HeaderDashboard chatCount={3} isScrolled />
        <HeaderDashboardBorrower />
        <HeaderMenuDashboard />
      </Sample>
      <Sample name="TextHideAble, TextIcon, ImageProfile">
        <TextHideAble textLabel="Rp 125.000.000" textHide kind="title" />
        <TextIcon icon={{ iconName: 'phone' }} textLabel="Nomor Telepon" textValue="081234567890" />
        <ImageProfile fileImage={Images.IcoUserRounded} name="Siti Aminah" />
      </Sample>
      <Sample name="BoxContainer">
        <BoxContainer boxTitle="Pinjaman aktif" boxMarginHorizontal={0}>
          <Text textLabel="Modal usaha, 6 bulan" kind="small" />
        </BoxContainer>
        <BoxContainer boxLoading={false} boxMarginHorizontal={0} />
        <BoxContainer boxLoading="failed" boxMarginHorizontal={0} />
      </Sample>
      <Sample name="Radio">
        <Radio textLabel="Pria" toggleStatus action={stay} />
        <Radio textLabel="Wanita" action={stay} />
      </Sample>
      <Sample name="ConfirmationModal, ConfirmationModalBank">
        <FilledButton textLabel="ConfirmationModal" action={() => setQuestion('own')} />
        <FilledButton textLabel="ConfirmationModalBank" action={() => setQuestion('bank')} />
      </Sample>
      <ConfirmationModal modalVisible={question === 'own'} modalClose={close} actionAccept={close}>
        <Text textLabel="Pinjaman Anda sudah lunas." kind="body" />
      </ConfirmationModal>
      <ConfirmationModalBank
        modalVisible={question === 'bank'}
        modalClose={close}
        actionAccept={close}
        actionDecline={close}
      >
        <Text textLabel="Buka rekening di bank ini?" kind="title" />
      </ConfirmationModalBank>
      <Sample name="Datepicker, DatepickerNew, DatepickerFromTo">
        <Datepicker label="Tanggal" />
        <DatepickerNew label="Tanggal" />
        <DatepickerFromTo fromLabel="Dari" toLabel="Sampai" />
      </Sample>
      <Sample name="InputTextNew, InputTextOTP, InputTextCurrency, TermConditionBank">
        <InputTextNew inputValue={amount} action={setAmount} inputPlaceholder="InputTextNew" />
        <InputTextOTP inputValue={amount} action={setAmount} inputPlaceholder="123456" inputLength={6} />
        <InputTextCurrency
          inputValue={amount}
          action={setAmount}
          inputPlaceholder="25"
          label="Jumlah dalam juta rupiah"
        />
        <TermConditionBank termLabel="Syarat dan Ketentuan Bank" />
      </Sample>
      <Charts />
    </>
  );
}
