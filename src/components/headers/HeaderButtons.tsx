import { isSignedIn } from '../../core/isSignedIn';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { GlyphButton } from './GlyphButton';

interface Props {
  color: string;
  action?: () => void;
  /** What the button does, where that isn't "back". */
  label?: string;
}

export const BackButton = ({ label = t('kit_back'), ...props }: Props) => (
  <GlyphButton {...props} name="arrow-back" label={label} />
);

const goHome = () =>
  RouterDirector(isSignedIn() ? RouteConstants.DASHBOARD_BORROWER : RouteConstants.DASHBOARD_BORROWER_NO_LOGIN);

export const HomeButton = ({ color }: Pick<Props, 'color'>) => (
  <GlyphButton name="home" color={color} label={t('kit_home')} action={goHome} />
);
