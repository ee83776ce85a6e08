/*
 * Shows texts, buttons and small display components with fixed Indonesian sample data, mostly one
 * variant per line. The buttons get no action, so they are here for their looks: normal, inverted,
 * disabled and with a long label. The one piece of state is `on`, which links two samples that
 * stand apart. Everything else is constant and looks the same at each render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { Badge } from '../../components/Badge';
import { ButtonV2, ButtonV3 } from '../../components/ButtonV2';
import { Icon } from '../../components/Icon';
import { BoxContainer } from '../../components/kept/BoxContainer';
import { Row } from '../../components/kept/Container';
import { ImageProfile } from '../../components/kept/ImageProfile';
import { TextHideAble } from '../../components/kept/Text';
import { TextIcon } from '../../components/kept/TextIcon';
import { ProgressBar } from '../../components/ProgressBar';
import { Switch } from '../../components/Switch';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sample } from './Sample';

/**
 * Longer than the other button labels, to show how a `ButtonV2` copes when its text may not fit on
 * one line.
 */
const LONG = 'Saya sudah membaca dan menyetujui seluruh syarat peminjaman';

export function TextsAndButtons() {
  // Drives both the switch and the `textHide` of the amount in the sample below it. It starts as
  // true, so the amount begins with `textHide` set, and turning the switch off clears it. Whoever
  // gives the switch a state of its own must give the amount one too, or it can no longer be
  // toggled from here.
  const [on, setOn] = useState(true);
  return (
    <>
      <Sample name="Text">
        <Text textLabel="Judul halaman" kind="title" />
        <Text textLabel="Rp 125.000.000" kind="large" textColor={Colors.BUTTON_V2_BLUE} />
        <Text textLabel="Cicilan berikutnya jatuh tempo pada 28 Januari 2027." kind="small" />
        <Text textLabel="Sudah lunas" kind="small" textColor={Colors.GREEN} />
        <Text textLabel="Terlambat 3 hari" kind="small" textColor={Colors.RED} />
      </Sample>
      <Sample name="ButtonV2">
        <ButtonV2 textLabel="Selanjutnya" buttonRounded={10} />
        <ButtonV2 invertColor textLabel="Batal" buttonRounded={10} />
        <ButtonV2 disabled textLabel="Belum lengkap" buttonRounded={10} />
        <ButtonV2 textLabel={LONG} buttonRounded={10} />
      </Sample>
      <Sample name="ButtonV3">
        <ButtonV3 textLabel="Lanjut" />
        <ButtonV3 invertColor textLabel="Hubungi CS" />
        <ButtonV3 disabled textLabel="Lanjut" />
      </Sample>
      <Sample name="Badge, Icon, Switch">
        <Row rowStyle={{ alignItems: 'center', gap: 16 }}>
          <Badge badgeLabel={3} badgeColor={Colors.RED} />
          <Badge badgeLabel={128} />
          <Icon iconType="material" iconName="delete" iconSize={28} />
          <Switch label="Notifikasi" toggleValue={on} action={setOn} />
        </Row>
      </Sample>
      <Sample name="TextHideAble, TextIcon, ImageProfile, ProgressBar">
        <TextHideAble textLabel="Rp 125.000.000" textHide={on} kind="title" strong={false} />
        <TextIcon icon={{ iconName: 'phone' }} textLabel="Nomor Telepon" textValue="081234567890" />
        <ImageProfile fileImage={Images.IcoUserRounded} name="Siti Aminah" />
        <ProgressBar label="Mengunggah foto" progressPercentage={30} progressHeight={8} progressBorderRadius={4} />
      </Sample>
      <Sample name="BoxContainer">
        <BoxContainer boxTitle="Pinjaman aktif" boxMarginHorizontal={0}>
          <Text textLabel="Modal usaha, 6 bulan" kind="small" />
        </BoxContainer>
        <BoxContainer boxLoading={false} boxMarginHorizontal={0} />
        <BoxContainer boxLoading="failed" boxMarginHorizontal={0} />
      </Sample>
      <Sample name="ActivityIndicator">
        <View>
          <ActivityIndicator />
        </View>
      </Sample>
    </>
  );
}
