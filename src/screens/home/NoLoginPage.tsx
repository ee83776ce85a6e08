import { StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../../components/ButtonV2';
import { HomeButton } from '../../components/headers/HeaderButtons';
import { HeaderKelvoraLogo } from '../../components/headers/HeaderKelvoraLogo';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { routerSignUp } from '../../features/signUp/routerSignUp';
import { t } from '../../i18n/t';
import { TransactionIdentities } from '../../network/transactionIdentities';

/** Where a guest's taps on profile and messages end: an account is needed, and this is how to get one. */
export function NoLoginPage() {
  const { runMenu, updateQuestion } = useMenuGate();
  useBackAction(() => RouterDirector(RouteConstants.DASHBOARD_BORROWER_NO_LOGIN));
  return (
    <PageContainer>
      <View style={styles.header}>
        <HeaderKelvoraLogo />
        <HomeButton color={Colors.BLACK} />
      </View>
      <View style={styles.content}>
        <Image imageSource={Images.BgNoLogin} imageStyle={styles.picture} />
        <Text textLabel={t('LABEL_NO_LOGIN')} textSize={Sizes.fnt_4} textFontAlign="center" />
      </View>
      <View style={styles.buttons}>
        <ButtonV2
          textLabel={t('signIn_Title')}
          buttonRounded={12}
          action={() => RouterDirector(RouteConstants.LOGIN)}
        />
        <ButtonV2
          textLabel={t('register')}
          invertColor
          buttonRounded={12}
          action={() => void runMenu(TransactionIdentities.SIGN_UP_BORROWER, routerSignUp)}
        />
      </View>
      {updateQuestion}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  header: { height: '10%', flexDirection: 'row', alignItems: 'center', paddingLeft: 20 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 20 },
  picture: { width: '90%', flexShrink: 1, flexBasis: 320, borderRadius: 20 },
  buttons: { gap: 12, padding: 20 },
});
