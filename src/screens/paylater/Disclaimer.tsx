import { StyleSheet } from 'react-native';
import { Foot } from '../../components/Foot';
import { FormHeading } from '../../components/form';
import { Image } from '../../components/Image';
import { Page } from '../../components/Page';
import { Points } from '../../components/Points';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { t } from '../../i18n/t';

const TITLE = 'Kelvora Program';

/** What the programme is, how it is used and who may apply. */
export function Disclaimer() {
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  const goOn = () => (isSignedIn() ? RouterDirector('PAYLATER_REGISTRATION_NAVIGATOR') : askToSignIn());
  return (
    <Page title={TITLE} look="navy" foot={<Foot button={{ label: t('next_button'), action: goOn }} />}>
      <Image imageSource={Images.headBackground} imageResizeMode="cover" imageStyle={styles.picture} />
      <FormHeading text={{ text: TITLE }} />
      <Text textLabel={t('body_1')} textSize={Sizes.fnt_4} />
      <FormHeading text="paylater_how" />
      <Points text={t('body_2')} />
      <FormHeading text="paylater_who" />
      <Points text={t('body_3')} />
      {signInPrompt}
    </Page>
  );
}

// From edge to edge, below the header.
const styles = StyleSheet.create({ picture: { height: 200, marginTop: -16, marginHorizontal: -16 } });
