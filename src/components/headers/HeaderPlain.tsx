import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { Images } from '../theme/images';
import { HeaderBar, type HeaderTitle } from './HeaderBar';
import { BackButton, HomeButton } from './HeaderButtons';

export interface HeaderPlainProps extends HeaderTitle {
  /** Colour of the back and home pictures. */
  headerIconThemes?: 'white' | 'black';
  /** Runs on the back button and on the hardware back key. */
  action?: () => void;
  /** false hides the button only; the hardware back key still runs the action. */
  showBackButton?: boolean;
  showHomeButton?: boolean;
}

/** The coloured header of most screens. */
export function HeaderPlain({
  headerIconThemes = 'white',
  action = PagePop,
  showBackButton = true,
  showHomeButton = true,
  ...title
}: HeaderPlainProps) {
  useBackAction(action);
  const isWhite = headerIconThemes === 'white';
  return (
    <HeaderBar
      {...title}
      left={
        showBackButton && (
          <BackButton picture={isWhite ? Images.IcoBackArrow : Images.IcoBackArrowBlack} size={50} action={action} />
        )
      }
      right={showHomeButton && <HomeButton picture={isWhite ? Images.IcoHomeWhite : Images.IcoHome} size={25} />}
    />
  );
}
