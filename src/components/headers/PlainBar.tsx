import { memo } from 'react';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { HeaderBar, type HeaderTitle } from './HeaderBar';
import { BackButton, HomeButton } from './HeaderButtons';

export interface PlainBarProps extends HeaderTitle {
  /** Runs on the back button and on the hardware back key. */
  action?: () => void;
  /** false hides the button only; the hardware back key still runs the action. */
  showBackButton?: boolean;
  showHomeButton?: boolean;
}

interface Props extends PlainBarProps {
  iconColor: string;
  /** What the back button does, where that isn't "back". */
  backLabel?: string;
}

/** A title between the ways back and home. */
export const PlainBar = memo(function PlainBar({
  iconColor,
  backLabel,
  action = PagePop,
  showBackButton = true,
  showHomeButton = true,
  ...title
}: Props) {
  useBackAction(action);
  return (
    <HeaderBar
      {...title}
      left={showBackButton && <BackButton color={iconColor} label={backLabel} action={action} />}
      right={showHomeButton && <HomeButton color={iconColor} />}
    />
  );
});
