import { Colors } from '../theme/colors';
import { isDark } from '../theme/legible';
import { type HeaderPlainProps, signColors } from './HeaderPlain';
import { PlainBar } from './PlainBar';

/** The white header of sign-in, account, help and repayment. Title and signs follow the bar's colour. */
export const HeaderPlainV2 = ({
  backgroundColor = Colors.WHITE,
  headerIconThemes = isDark(backgroundColor) ? 'white' : 'black',
  textColor = signColors[headerIconThemes],
  ...bar
}: HeaderPlainProps) => (
  <PlainBar {...bar} backgroundColor={backgroundColor} textColor={textColor} iconColor={signColors[headerIconThemes]} />
);
