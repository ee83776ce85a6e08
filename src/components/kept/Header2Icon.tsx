import { PagePop } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { GlyphButton, type MaterialIcon } from '../buttons/GlyphButton';
import { HeaderPlain } from '../headers/HeaderPlain';
import type { HeaderTitle } from '../parts/HeaderBar';
import { Colors } from '../theme/colors';

interface Props extends Omit<HeaderTitle, 'headerStyle'> {
  /** Closes the mode that this header belongs to. */
  action?: () => void;
  showBack?: boolean;
  /** An icon in place of the usual cross. */
  showBackIcon?: boolean;
  iconBack?: MaterialIcon;
  iconBackColor?: string;
  showIcon2?: boolean;
  icon2Name?: MaterialIcon;
  icon2Color?: string;
  icon2Action?: () => void;
  icon2Label?: string;
  showIcon?: boolean;
  iconName?: MaterialIcon;
  iconColor?: string;
  iconAction?: () => void;
  iconLabel?: string;
}

/** The header of an edit mode: a cross at the left, up to two icons at the right. */
export function Header2Icon({
  action = PagePop,
  showBack = true,
  showBackIcon = false,
  iconBack,
  iconBackColor = Colors.WHITE,
  showIcon2 = true,
  icon2Name,
  icon2Color = Colors.WHITE,
  icon2Action,
  icon2Label,
  showIcon = false,
  iconName,
  iconColor = Colors.WHITE,
  iconAction,
  iconLabel,
  ...header
}: Props) {
  const close = { label: t('kit_close'), action };
  return (
    <HeaderPlain
      {...header}
      action={action}
      left={showBack && <GlyphButton {...close} name={showBackIcon ? iconBack : 'close'} color={iconBackColor} />}
      right={
        <>
          {showIcon2 && <GlyphButton name={icon2Name} color={icon2Color} action={icon2Action} label={icon2Label} />}
          {showIcon && <GlyphButton name={iconName} color={iconColor} action={iconAction} label={iconLabel} />}
        </>
      }
    />
  );
}
