/*
 * Builds the plain notice screens from one shared layout: an icon, some centred lines and a button
 * to close. Each exported screen fixes the icon, colour and wording, and turns its parameters into
 * the close function. The error notice leads to a destination, by default the borrower's home,
 * while the construction notice runs an action, by default a pop.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../../components/ButtonV2';
import { Icon, type IconName } from '../../components/Icon';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';

type NoticeProps = { icon: IconName; color: string; lines: string[]; close: () => void };

/**
 * Each line serves as its own key, so the lines of one notice must differ from each other.
 */
function Notice({ icon, color, lines, close }: NoticeProps) {
  // An icon is a type together with a name, and the two travel as one object that is spread into
  // Icon.
  return (
    <PageContainer>
      <View style={styles.content}>
        <Icon {...icon} iconSize={100} iconColor={color} />
        {lines.map(line => (
          <Text key={line} textLabel={line} textSize={Sizes.fnt_3} textFontAlign="center" />
        ))}
      </View>
      <ButtonV2 textLabel="CLOSE" buttonRounded={Sizes.bdr_rds_11} buttonStyle={styles.button} action={close} />
    </PageContainer>
  );
}

const trouble = ['Looks like something went wrong', 'Please contact us for further assistance'];

export const NotificationError = ({ goTo = RouteConstants.DASHBOARD_BORROWER }: ScreenParams['NotificationError']) => (
  <Notice
    icon={{ iconType: 'fontawesome', iconName: 'warning' }}
    color={Colors.RED}
    lines={trouble}
    close={() => RouterDirector(goTo)}
  />
);

/**
 * The same component under a second name: a change to the error notice, its red warning sign
 * included, shows here too.
 */
export const NotificationInfo = NotificationError;

/**
 * A given action replaces the pop, so it has to leave the page itself if the page is to close.
 */
export const NotificationUnderConstruction = ({ action = PagePop }: ScreenParams['NotificationUnderConstruction']) => (
  <Notice
    icon={{ iconType: 'material', iconName: 'info-outline' }}
    color={Colors.BLUE}
    lines={['This page currently still in development!', 'Please wait until further notice']}
    close={action}
  />
);

/**
 * The content takes all the height that the button leaves, which keeps the button at the bottom
 * however few lines there are.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  button: { margin: 20 },
});
