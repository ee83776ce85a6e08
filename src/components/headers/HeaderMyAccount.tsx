import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { t } from '../../i18n/t';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { HeaderBar, type HeaderTitle } from './HeaderBar';
import { HomeButton, PictureButton } from './HeaderButtons';

interface Props extends Omit<HeaderTitle, 'backgroundColor'> {
  /** Runs on the arrow and on the hardware back key. */
  action?: () => void;
  showBackButton?: boolean;
  showHomeButton?: boolean;
}

/** The header of the account drawers. */
export function HeaderMyAccount({
  textColor = Colors.BLACK,
  action = PagePop,
  showBackButton = true,
  showHomeButton = true,
  ...title
}: Props) {
  useBackAction(action);
  return (
    <HeaderBar
      {...title}
      textColor={textColor}
      backgroundColor={Colors.WHITE}
      left={
        showBackButton && (
          <PictureButton picture={Images.IcoRightArrow} size={25} label={t('kit_close')} action={action} />
        )
      }
      right={showHomeButton && <HomeButton picture={Images.IcoHomeV2} size={25} />}
    />
  );
}
