import FontAwesome from '@expo/vector-icons/FontAwesome';
import Foundation from '@expo/vector-icons/Foundation';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from './theme/colors';

const sets = { fontawesome: FontAwesome, material: MaterialIcons, foundation: Foundation };

/** A glyph's name together with its font. */
export type IconName =
  | { iconType?: 'fontawesome'; iconName?: keyof typeof FontAwesome.glyphMap | '' }
  | { iconType: 'material'; iconName?: keyof typeof MaterialIcons.glyphMap | '' }
  | { iconType: 'foundation'; iconName?: keyof typeof Foundation.glyphMap | '' };

export type IconProps = IconName & { iconSize?: number; iconColor?: string; iconStyle?: StyleProp<TextStyle> };

/** Never read aloud: what an icon means stands in the text or label of its button. */
export function Icon({
  iconType = 'fontawesome',
  iconName,
  iconSize = 14,
  iconColor = Colors.TEXT,
  iconStyle,
}: IconProps) {
  if (!iconName) return null;
  // The union above has matched the name with its set.
  const Glyph = sets[iconType] as typeof MaterialIcons;
  const name = iconName as keyof typeof MaterialIcons.glyphMap;
  return (
    <Glyph name={name} size={iconSize} color={iconColor} style={iconStyle} aria-hidden importantForAccessibility="no" />
  );
}
