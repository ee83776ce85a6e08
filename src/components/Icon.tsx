import { useEffect, useReducer } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { fonts } from '../platform/drawing/fonts';
import { Colors } from './theme/colors';
import { fontAwesome, foundation, material } from './theme/glyphs';
import { legible } from './theme/legible';

const sets = {
  fontawesome: {
    name: 'FontAwesome',
    file: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf'),
    glyphs: fontAwesome,
  },
  material: {
    name: 'material',
    file: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf'),
    glyphs: material,
  },
  foundation: {
    name: 'foundation',
    file: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Foundation.ttf'),
    glyphs: foundation,
  },
};

type GlyphSet = (typeof sets)[keyof typeof sets];

/** Whether a font is here; asks for it if not, and draws again once it has come. */
function useFont({ name, file }: GlyphSet): boolean {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const isHere = fonts.isHere(name);
  useEffect(() => {
    if (!isHere) fonts.load(name, file).then(drawAgain, () => {});
  }, [isHere, name, file]);
  return isHere;
}

/** A glyph's name together with its font. */
export type IconName =
  | { iconType?: 'fontawesome'; iconName?: keyof typeof fontAwesome | '' }
  | { iconType: 'material'; iconName?: keyof typeof material | '' }
  | { iconType: 'foundation'; iconName?: keyof typeof foundation | '' };

type IconProps = IconName & { iconSize?: number; iconColor?: string; iconStyle?: StyleProp<TextStyle> };

/** Never read aloud: what an icon means stands in the text or label of its button. */
export function Icon({
  iconType = 'fontawesome',
  iconName,
  iconSize = 14,
  iconColor = Colors.TEXT,
  iconStyle,
}: IconProps) {
  if (!iconName) return null;
  const look = { fontSize: iconSize, color: legible(iconColor) };
  return <Glyph set={sets[iconType]} name={iconName} style={[look, iconStyle]} />;
}

function Glyph({ set, name, style }: { set: GlyphSet; name: string; style: StyleProp<TextStyle> }) {
  const isHere = useFont(set);
  // IconName has matched the name with its set.
  const code = (set.glyphs as Record<string, number>)[name];
  return (
    <Text
      aria-hidden
      importantForAccessibility="no"
      allowFontScaling={false}
      selectable={false}
      style={[style, { fontFamily: set.name, fontWeight: 'normal', fontStyle: 'normal' }]}
    >
      {isHere && code ? String.fromCodePoint(code) : ''}
    </Text>
  );
}
