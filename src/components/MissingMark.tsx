import { Icon } from './Icon';
import { Colors } from './theme/colors';

interface Props {
  size: number;
  /** The server has answered: then nothing is wrong with the line. */
  isRefused?: boolean;
}

/** Stands above the words about something that didn't come. */
export const MissingMark = ({ size, isRefused }: Props) => (
  <Icon
    iconType="material"
    iconName={isRefused ? 'info-outline' : 'cloud-off'}
    iconSize={size}
    iconColor={Colors.SOFT_GREY}
  />
);
