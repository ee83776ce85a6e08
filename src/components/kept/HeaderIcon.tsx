import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { GlyphButton, type MaterialIcon } from '../buttons/GlyphButton';
import { BackButton } from '../headers/HeaderButtons';
import { HeaderBar, type HeaderTitle } from '../parts/HeaderBar';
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
export function HeaderIcon({
  action = PagePop,
  showBack = true,
  showBackBlack = false,
  showIcon = true,
  iconName,
  iconColor = Colors.WHITE,
  iconAction,
  iconLabel,
  ...title
}: Props) {
  useBackAction(action);
  return (
    <HeaderBar
      {...title}
      left={showBack && <BackButton color={showBackBlack ? Colors.BLACK : Colors.WHITE} action={action} />}
      right={showIcon && <GlyphButton name={iconName} color={iconColor} action={iconAction} label={iconLabel} />}
    />
  );
}
