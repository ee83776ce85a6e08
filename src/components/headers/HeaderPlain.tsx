import { Colors } from '../theme/colors';
import { PlainBar, type PlainBarProps } from './PlainBar';

export interface HeaderPlainProps extends PlainBarProps {
  /** Colour of the signs for back and home. */
  headerIconThemes?: 'white' | 'black';
}

export const signColors = { white: Colors.WHITE, black: Colors.BLACK };

/** The coloured header of most screens. */
export const HeaderPlain = ({ headerIconThemes = 'white', ...bar }: HeaderPlainProps) => (
  <PlainBar {...bar} iconColor={signColors[headerIconThemes]} />
);
