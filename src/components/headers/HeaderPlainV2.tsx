import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { isDark } from '../theme/legible';
import { HeaderBar } from './HeaderBar';
import { BackButton, HomeButton } from './HeaderButtons';
import type { HeaderPlainProps } from './HeaderPlain';

/** The white header of sign-in, account, help and repayment. Text and pictures follow the bar's colour. */
export function HeaderPlainV2({
  backgroundColor = Colors.WHITE,
  headerIconThemes = isDark(backgroundColor) ? 'white' : 'black',
  textColor = headerIconThemes === 'white' ? Colors.WHITE : Colors.BLACK,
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
      backgroundColor={backgroundColor}
      textColor={textColor}
      left={
        showBackButton && (
          <BackButton
            picture={isWhite ? Images.IcoBackArrow : Images.IcoBack}
            size={isWhite ? 50 : 25}
            action={action}
          />
        )
      }
      right={showHomeButton && <HomeButton picture={isWhite ? Images.IcoHomeWhite : Images.IcoHomeV2} size={25} />}
    />
  );
}
