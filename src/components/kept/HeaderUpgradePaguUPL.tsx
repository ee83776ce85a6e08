import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { GlyphButton } from '../buttons/GlyphButton';
import { BackButton } from '../headers/HeaderButtons';
import { HeaderPlain, type HeaderPlainProps } from '../headers/HeaderPlain';
import { Colors } from '../theme/colors';

const openHome = () => RouterDirector(isSignedIn() ? 'DASHBOARD_BORROWER' : 'DASHBOARD_BORROWER_NO_LOGIN');

interface Props extends HeaderPlainProps {
  /** What the sign at the right does. */
  action2?: () => void;
}

/** The header of the cash loan: its arrow leads home, its sign stands for a higher limit. */
export const HeaderUpgradePaguUPL = ({ action2, ...header }: Props) => (
  <HeaderPlain
    left={<BackButton color={Colors.WHITE} label={t('kit_home')} action={openHome} />}
    right={<GlyphButton name="add" color={Colors.WHITE} label={t('loan_more_limit')} action={action2} />}
    {...header}
  />
);
