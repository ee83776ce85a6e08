import { StyleSheet, View } from 'react-native';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { Sizes } from '../theme/sizes';
import { FooterButton } from './FooterButton';

/** "Still no answer?" at the foot of the repayment guides. */
export const FooterHelp = () => (
  <View style={styles.bar}>
    <View style={styles.question}>
      <Text textLabel={t('FOOTER_HELP')} textSize={Sizes.fnt_4} textFontWeight="bold" />
    </View>
    <FooterButton
      picture={Images.IcoHelpDeskRounded}
      text={t('FOOTER_HELPDESK')}
      action={() => RouterDirector(RouteConstants.HELP_SUPPORT)}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 90, backgroundColor: Colors.GREY_V2 },
  question: { flex: 2, paddingLeft: 20 },
});
