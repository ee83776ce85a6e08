import { GlyphButton, type MaterialIcon } from '../buttons/GlyphButton';
import { HeaderPlain } from '../headers/HeaderPlain';
import type { HeaderTitle } from '../parts/HeaderBar';
import { Colors } from '../theme/colors';

interface Props extends Omit<HeaderTitle, 'headerStyle'> {
  action?: () => void;
  showBack?: boolean;
  showBackBlack?: boolean;
  showIcon?: boolean;
  iconName?: MaterialIcon;
  iconColor?: string;
  iconAction?: () => void;
  /** What the icon's button does, for screen readers. */
  iconLabel?: string;
}

/** A title with one icon of the screen's choice at the right. */
export const HeaderIcon = ({
  showBack,
  showBackBlack = false,
  showIcon = true,
  iconName,
  iconColor = Colors.WHITE,
  iconAction,
  iconLabel,
  textColor = Colors.WHITE,
  ...header
}: Props) => (
  <HeaderPlain
    {...header}
    textColor={textColor}
    headerIconThemes={showBackBlack ? 'black' : 'white'}
    showBackButton={showBack}
    right={showIcon && <GlyphButton name={iconName} color={iconColor} action={iconAction} label={iconLabel} />}
  />
);
