/*
 * Draws a title bar with a way back at the left and one tappable icon at the right. The same
 * `action` goes to the drawn button and to `useBackAction`, so both ways back end alike. Props not
 * taken out by name pass on to `HeaderBar`.
 */
import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { GlyphButton, type MaterialIcon } from './GlyphButton';
import { HeaderBar, type HeaderTitle } from './HeaderBar';
import { BackButton } from './HeaderButtons';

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
  // Runs whatever `showBack` says, so hiding the button leaves the action registered.
  useBackAction(action);
  // Picture and size change together: 25 goes with `IcoBack`, 50 with `IcoBackArrow`.
  const back = showBackBlack ? { picture: Images.IcoBack, size: 25 } : { picture: Images.IcoBackArrow, size: 50 };
  return (
    <HeaderBar
      {...title}
      left={showBack && <BackButton {...back} action={action} />}
      right={
        showIcon && <GlyphButton name={iconName} color={iconColor} size={30} action={iconAction} label={iconLabel} />
      }
    />
  );
}
