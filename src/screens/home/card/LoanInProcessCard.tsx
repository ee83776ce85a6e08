import { StyleSheet } from 'react-native';
import { ButtonV2 } from '../../../components/ButtonV2';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Sizes } from '../../../components/theme/sizes';
import { RouteConstants } from '../../../core/navigation/RouteConstants';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { LoanInProcess } from '../../../features/standing/standingStore';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';

/** An application that waits for its decision, in the server's words. */
export const LoanInProcessCard = ({ title, lines, note }: LoanInProcess) => (
  <HomeCard title={title} color={Colors.BUTTON_V2_BLUE} icon="hourglass-empty">
    {lines.map((line, place) => (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place.
        key={place}
        textLabel={line}
        textSize={place === 0 ? Sizes.fnt_4 : Sizes.fnt_10}
        textFontWeight="bold"
        textColor={Colors.MAIN_PRIMARY}
      />
    ))}
    <Text textLabel={note} textSize={Sizes.fnt_3} textStyle={styles.note} />
    <ButtonV2
      textLabel={t('FOOTER_HELPDESK')}
      buttonRounded={10}
      invertColor
      buttonStyle={styles.help}
      action={() => RouterDirector(RouteConstants.HELP_SUPPORT)}
    />
  </HomeCard>
);

const styles = StyleSheet.create({ note: { marginTop: 8 }, help: { minHeight: 48, marginTop: 16 } });
