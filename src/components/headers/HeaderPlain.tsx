import { Images } from '../theme/images';
import { PlainBar, type PlainBarProps } from './PlainBar';

export interface HeaderPlainProps extends PlainBarProps {
  /** Colour of the back and home pictures. */
  headerIconThemes?: 'white' | 'black';
}

/** The coloured header of most screens. */
export function HeaderPlain({ headerIconThemes = 'white', ...bar }: HeaderPlainProps) {
  const isWhite = headerIconThemes === 'white';
  return (
    <PlainBar
      {...bar}
      back={{ picture: isWhite ? Images.IcoBackArrow : Images.IcoBackArrowBlack, size: 50 }}
      home={isWhite ? Images.IcoHomeWhite : Images.IcoHome}
    />
  );
}
