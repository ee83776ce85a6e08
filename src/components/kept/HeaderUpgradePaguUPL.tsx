import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { GlyphButton } from '../buttons/GlyphButton';
import { BackButton } from '../headers/HeaderButtons';
import { HeaderPlain, type HeaderPlainProps } from '../headers/HeaderPlain';
import { Colors } from '../theme/colors';

const openHome = () => RouterDirector(isSignedIn() ? 'DASHBOARD_BORROWER' : 'DASHBOARD_BORROWER_NO_LOGIN');

interface Props extends HeaderPlainProps {
  /** What the plus does. */
  action2?: () => void;
}

/** The header of the cash loan: its arrow leads home, or gives way to a second plus, which stands for a higher limit. */
export function HeaderUpgradePaguUPL({ action2, showBackButton = true, showHomeButton = true, ...header }: Props) {
  const plus = <GlyphButton name="add" color={Colors.WHITE} label={t('loan_more_limit')} action={action2} />;
  const arrow = <BackButton color={Colors.WHITE} label={t('kit_home')} action={openHome} />;
  return <HeaderPlain left={showBackButton ? arrow : plus} right={showHomeButton && plus} {...header} />;
}
