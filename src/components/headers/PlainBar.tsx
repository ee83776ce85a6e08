import type { ImageSourcePropType } from 'react-native';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { t } from '../../i18n/t';
import { HeaderBar, type HeaderTitle } from './HeaderBar';
import { HomeButton, PictureButton } from './HeaderButtons';

export interface PlainBarProps extends HeaderTitle {
  /** Runs on the back button and on the hardware back key. */
  action?: () => void;
  /** false hides the button only; the hardware back key still runs the action. */
  showBackButton?: boolean;
  showHomeButton?: boolean;
}

interface Props extends PlainBarProps {
  back: { picture: ImageSourcePropType; size: number; label?: string };
  home: ImageSourcePropType;
}

/** A title between the ways back and home. */
export function PlainBar({
  back,
  home,
  action = PagePop,
  showBackButton = true,
  showHomeButton = true,
  ...title
}: Props) {
  useBackAction(action);
  return (
    <HeaderBar
      {...title}
      left={showBackButton && <PictureButton label={t('kit_back')} {...back} action={action} />}
      right={showHomeButton && <HomeButton picture={home} size={25} />}
    />
  );
}
