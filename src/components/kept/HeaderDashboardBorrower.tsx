/*
 * Adapts HeaderDashboard for the borrower's home with a loan title, a chat picture and a press
 * that depends on the sign-in. These are set after the caller's props are spread, so they win.
 */
import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import { Image } from '../Image';
import { Text } from '../Text';
import { Images } from '../theme/images';
import { HeaderDashboard, type HeaderDashboardProps } from './HeaderDashboard';

/**
 * The sign-in is asked at the press, not at render, so a header drawn before a sign-in still acts
 * rightly after it.
 */
function openMessages(): void {
  // A guest stays on the screen; just the store's flag changes.
  if (isSignedIn()) RouterDirector('CHAT');
  else onBoardingBorrowerStore.noLogin = true;
}

/** The same for the borrower's home, which asks guests to sign in first. */
export const HeaderDashboardBorrower = (props: HeaderDashboardProps) => (
  <HeaderDashboard
    {...props}
    title={<Text textLabel={t('LABEL_ICON_GLOBAL_LOAN')} strong />}
    messageIcon={<Image imageSource={Images.chatIcon} imageStyle={{ width: 24, height: 24 }} />}
    openMessages={openMessages}
  />
);
