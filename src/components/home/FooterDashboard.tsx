/*
 * Draws a bar of three buttons that lead to the profile, the messages and help. The first two go
 * through `own`, which checks at the moment of the tap whether someone is signed in; help opens
 * for guests too. The message button also carries the unread count from
 * `informationStoreBorrower`, as a badge and in its label.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { t } from '../../i18n/t';
import { Badge } from '../Badge';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { FooterButton } from './FooterButton';

/** For a guest both lead to the page that offers an account. */
const own = (route: PlainDestination) => () => RouterDirector(isSignedIn() ? route : 'NO_LOGIN_PAGE');

/** Profile, messages and help, at the foot of the homes. */
export const FooterDashboard = observer(function FooterDashboard() {
  // A guest gets 0 even if the store still holds a count. With 4 in the store, a signed-in user's
  // button is labelled with the title and 4, while a guest's has no label of its own and goes by
  // its text.
  const unread = isSignedIn() ? informationStoreBorrower.totalUnreadMessage : 0;
  return (
    <View style={styles.bar}>
      <FooterButton picture={Images.IcoUserRounded} text={t('FOOTER_PROFILE')} action={own('PROFILE')} />
      <FooterButton
        picture={Images.IcoChatRounded}
        text={t('FOOTER_CHAT')}
        label={unread > 0 ? t('kit_unread', { title: t('FOOTER_CHAT'), count: unread }) : undefined}
        action={own('CHAT')}
      >
        <Badge badgeLabel={unread} badgeColor={Colors.RED} badgePosition="TOP-RIGHT" badgeStyle={styles.badge} />
      </FooterButton>
      <FooterButton
        picture={Images.IcoHelpDeskRounded}
        text={t('FOOTER_HELPDESK')}
        action={() => RouterDirector('HELP_SUPPORT')}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 90,
    backgroundColor: Colors.GREY_FOOTER,
    borderTopWidth: 1,
    borderTopColor: Colors.SHADE_GREY,
  },
  badge: { right: -10 },
});
