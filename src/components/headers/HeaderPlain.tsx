import { memo, type ReactNode } from 'react';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { HeaderBar, type HeaderTitle } from '../parts/HeaderBar';
import { Colors } from '../theme/colors';
import { BackButton, HomeButton } from './HeaderButtons';

export interface HeaderPlainProps extends HeaderTitle {
  look?: 'navy' | 'white';
  /** Colour of the signs for back and home. */
  headerIconThemes?: 'white' | 'black';
  /** Runs on the back button and on the hardware back key. */
  action?: () => void;
  /** What the back button does, where that isn't "back". */
  backLabel?: string;
  /** false hides the button only; the hardware back key still runs the action. */
  showBackButton?: boolean;
  showHomeButton?: boolean;
  /** In place of the back button: a `GlyphButton` with another sign. */
  left?: ReactNode;
  /** In place of the way home. */
  right?: ReactNode;
}

const signColors = { white: Colors.WHITE, black: Colors.BLACK };

/** The header of a page: its title between the ways back and home. `Page` and `FormScreen` bring it along. */
export const HeaderPlain = memo(function HeaderPlain({
  look = 'navy',
  backgroundColor = look === 'white' ? Colors.WHITE : Colors.MAIN_PRIMARY,
  headerIconThemes = look === 'white' ? 'black' : 'white',
  textColor = signColors[headerIconThemes],
  action = PagePop,
  backLabel,
  showBackButton = true,
  showHomeButton = true,
  left,
  right,
  ...title
}: HeaderPlainProps) {
  const color = signColors[headerIconThemes];
  return (
    <>
      <BackAction action={action} />
      <HeaderBar
        {...title}
        backgroundColor={backgroundColor}
        textColor={textColor}
        left={left ?? (showBackButton && <BackButton color={color} label={backLabel} action={action} />)}
        right={right ?? (showHomeButton && <HomeButton color={color} />)}
      />
    </>
  );
});

/** Apart from the header, which needn't be drawn anew when a prepared screen opens. */
function BackAction({ action }: { action: () => void }) {
  useBackAction(action);
  return null;
}
