import { Icon } from './Icon';
import { Colors } from './theme/colors';

/** Says that a tap leads on. Its glyph has room around it, and so reaches over its place to the row's edge. */
export const Chevron = () => (
  <Icon
    iconType="material"
    iconName="chevron-right"
    iconSize={24}
    iconColor={Colors.SOFT_GREY}
    iconStyle={{ marginRight: -6 }}
  />
);
