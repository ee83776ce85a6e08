import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { isDark } from '../theme/legible';
import type { HeaderPlainProps } from './HeaderPlain';
import { PlainBar } from './PlainBar';

/** The white header of sign-in, account, help and repayment. Text and pictures follow the bar's colour. */
export function HeaderPlainV2({
  backgroundColor = Colors.WHITE,
  headerIconThemes = isDark(backgroundColor) ? 'white' : 'black',
  textColor = headerIconThemes === 'white' ? Colors.WHITE : Colors.BLACK,
  ...bar
}: HeaderPlainProps) {
  const isWhite = headerIconThemes === 'white';
  return (
    <PlainBar
      {...bar}
      backgroundColor={backgroundColor}
      textColor={textColor}
      back={isWhite ? { picture: Images.IcoBackArrow, size: 50 } : { picture: Images.IcoBack, size: 25 }}
      home={isWhite ? Images.IcoHomeWhite : Images.IcoHomeV2}
    />
  );
}
