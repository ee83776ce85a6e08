import { isSignedIn } from '../../core/isSignedIn';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { useBackAction } from '../../core/navigation/useBackAction';
import { loginStore } from '../../core/stores/loginStore';
import { t } from '../../i18n/t';
import { Colors } from '../theme/colors';
import { GlyphButton } from './GlyphButton';
import { HeaderBar, type HeaderTitle } from './HeaderBar';
import { BackButton } from './HeaderButtons';

export interface LoanHeaderProps extends HeaderTitle {
  /** Of the hardware back key alone: the arrow leads home. */
  action?: () => void;
  /** What the sign at the side does. */
  action2?: () => void;
  /** false puts the sign in the arrow's place. */
  showBackButton?: boolean;
  showHomeButton?: boolean;
}

export const arrowHome = (guestHome: PlainDestination) => (
  <BackButton
    color={Colors.WHITE}
    label={t('kit_home')}
    action={() => RouterDirector(isSignedIn() ? 'DASHBOARD_BORROWER' : guestHome)}
  />
);

/** The header of the trader's loan forms; its sign tells about the product. */
export function HeaderUpgradePagu({
  action = PagePop,
  action2 = PagePop,
  showBackButton = true,
  showHomeButton = true,
  backgroundColor = Colors.HEADER_LOAN,
  ...title
}: LoanHeaderProps) {
  useBackAction(showBackButton ? action : null);
  const about = <GlyphButton name="info-outline" color={Colors.WHITE} label={t('loan_about')} action={action2} />;
  // A lender only looks.
  const right = loginStore.userType === 'L' ? <BackButton color={Colors.WHITE} action={PagePop} /> : about;
  return (
    <HeaderBar
      {...title}
      backgroundColor={backgroundColor}
      left={showBackButton ? arrowHome('DASHBOARD_NAVIGATOR_NO_LOGIN') : about}
      right={showHomeButton && right}
    />
  );
}
