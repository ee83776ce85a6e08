/*
 * Draws the home's white bar: the logo at the left, buttons for messages and the drawer at the
 * right. It keeps no state, so the count and the shadow follow the props of the moment. Screens
 * see the exported props; title, icon and message action are there for a wrapper such as
 * HeaderDashboardBorrower and fall back to the plain chat when left out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OpenDrawer, RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { Badge } from '../Badge';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { Image } from '../Image';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';

export interface HeaderDashboardProps {
  /**
   * Goes to the badge as it is, and as 0 when left out.
   */
  chatCount?: number;
  /** The content below has moved under the header: a shadow parts them. */
  isScrolled?: boolean;
}

/**
 * Kept apart from the exported props, so that a wrapper typed with those does not offer these
 * three to its own callers.
 */
interface Props extends HeaderDashboardProps {
  /**
   * Stands above the logo in the same column.
   */
  title?: ReactNode;
  messageIcon?: ReactNode;
  /**
   * Replaces the whole press, so a wrapper must navigate by itself.
   */
  openMessages?: () => void;
}

/**
 * Made once outside the component, so the default action is the same function at each render.
 */
const openChat = () => RouterDirector('CHAT');

/** The product's logo, with the ways to messages and account. */
export const HeaderDashboard = ({
  chatCount = 0,
  isScrolled = false,
  title,
  messageIcon = <Icon iconName="wechat" iconSize={24} iconColor={Colors.DARK_BLUE} />,
  openMessages = openChat,
}: Props) => (
  <View style={[styles.bar, isScrolled && styles.raised]}>
    <View>
      {title}
      <Image imageSource={Images.KelvoraLogoDarkBlue} imageStyle={styles.logo} label="Kelvora" />
    </View>
    <View style={styles.buttons}>
      <Button action={openMessages} buttonStyle={styles.button}>
        {messageIcon}
        <Text textLabel={t('LABEL_GLOBAL_MESSAGE')} />
        <Badge badgeLabel={chatCount} badgeColor={Colors.RED} badgePosition="TOP-RIGHT" />
      </Button>
      <Button action={OpenDrawer} buttonStyle={styles.button}>
        <Icon iconName="user-circle" iconSize={24} iconColor={Colors.DARK_BLUE} />
        <Text textLabel={t('LABEL_GLOBAL_PROFILE')} />
      </Button>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 53,
    paddingHorizontal: 16,
    backgroundColor: Colors.WHITE,
  },
  raised: { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' },
  logo: { width: 110, height: 32 },
  buttons: { flexDirection: 'row' },
  button: { flexDirection: 'column', minWidth: 56, justifyContent: 'center' },
});
