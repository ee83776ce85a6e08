import createIconSet from '@expo/vector-icons/createIconSet';
import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from './theme/colors';
import { fontAwesome, foundation, material } from './theme/glyphs';
import { legible } from './theme/legible';

const sets = {
  fontawesome: createIconSet(
    fontAwesome,
    'FontAwesome',
    require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf'),
  ),
  material: createIconSet(
    material,
    'material',
    require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf'),
  ),
  foundation: createIconSet(
    foundation,
    'foundation',
    require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Foundation.ttf'),
  ),
};

/** A glyph's name together with its font. */
export type IconName =
  | { iconType?: 'fontawesome'; iconName?: keyof typeof fontAwesome | '' }
  | { iconType: 'material'; iconName?: keyof typeof material | '' }
  | { iconType: 'foundation'; iconName?: keyof typeof foundation | '' };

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
  const Glyph = sets[iconType] as typeof sets.material;
  const name = iconName as keyof typeof material;
  return (
    <Glyph
      name={name}
      size={iconSize}
      color={legible(iconColor)}
      style={iconStyle}
      aria-hidden
      importantForAccessibility="no"
    />
  );
}
