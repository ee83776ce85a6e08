import { memo, type ReactNode, use } from 'react';
import { Text as PlatformText, type Role, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { TitlePlace } from './parts/useTitle';
import { Colors } from './theme/colors';
import { roboto } from './theme/fonts';
import { legible } from './theme/legible';
import { type TextKind, typeSizes } from './theme/type';
import { withWholeFigures } from './unbroken';

export interface TextProps {
  /** A text, or nested text elements. */
  textLabel?: ReactNode;
  /** What the text is on its page, which decides its look. */
  kind?: TextKind;
  /** Bold and navy, as figures and titles are anyway. */
  strong?: boolean;
  /** Drawn a shade darker where it couldn't be read on white. On a dark ground set the colour in `textStyle`. */
  textColor?: string;
  /** For a size that the caller's own caller chooses; `kind` has the app's sizes. */
  textSize?: number;
  textFont?: string;
  textFontWeight?: TextStyle['fontWeight'];
  textFontAlign?: TextStyle['textAlign'];
  textLines?: number;
  textStyle?: StyleProp<TextStyle>;
  /** "heading" for titles, which look like it by themselves; "alert" for what went wrong. */
  role?: Role;
  /** Who hears the screen begins here, as at a heading. */
  begins?: boolean;
}

const looks = new Map<string, TextStyle>();

/** Each look is made once: the texts of a long list share theirs. */
function lookOf(
  color: string,
  fontSize: number,
  font: string,
  weight: TextStyle['fontWeight'],
  align: TextStyle['textAlign'],
) {
  const key = [color, fontSize, font, weight, align].join();
  const known = looks.get(key);
  if (known) return known;
  const { look } = StyleSheet.create({
    look: {
      margin: 0,
      padding: 0,
      backgroundColor: 'transparent',
      color: legible(color),
      fontSize,
      lineHeight: Math.round(fontSize * 1.35),
      textAlign: align,
      ...(font === 'Roboto' ? { fontFamily: roboto(weight) } : { fontFamily: font, fontWeight: weight }),
    },
  });
  looks.set(key, look);
  return look;
}

/** Drawn anew only when it changes: a screen has dozens, and few follow what is being typed or dragged. */
export const Text = memo(function Text({
  textLabel,
  role,
  kind = role === 'heading' ? 'title' : 'note',
  strong = role === 'heading' || typeSizes[kind] >= typeSizes.title,
  textColor = strong ? Colors.MAIN_PRIMARY : Colors.TEXT,
  textSize = typeSizes[kind],
  textFont = 'Roboto',
  textFontWeight = strong ? 'bold' : 'normal',
  textFontAlign = 'left',
  textLines,
  textStyle,
  begins = role === 'heading',
}: TextProps) {
  const look = lookOf(textColor, textSize, textFont, textFontWeight, textFontAlign);
  return (
    <PlatformText
      ref={begins ? use(TitlePlace) : undefined}
      allowFontScaling={false}
      numberOfLines={textLines}
      role={role}
      style={[look, textStyle]}
    >
      {typeof textLabel === 'string' ? withWholeFigures(textLabel) : textLabel}
    </PlatformText>
  );
});
