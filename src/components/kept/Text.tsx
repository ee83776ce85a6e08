import type { ReactNode } from 'react';
import { Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import { Text, type TextProps } from '../Text';

/** Nothing but the caller's style; for parts of a line. Follows the phone's font size. */
export function TextDefaultCustom({ style, children }: { style?: StyleProp<TextStyle>; children?: ReactNode }) {
  return <PlatformText style={style}>{children}</PlatformText>;
}

interface HideAbleProps extends Omit<TextProps, 'textLabel'> {
  textLabel?: string | null;
  textHide?: boolean;
  /** Stands in for the hidden text. */
  textHideLabel?: string;
}

/** A text that can be covered, such as a balance. */
export const TextHideAble = ({ textLabel, textHide = false, textHideLabel = '***', ...look }: HideAbleProps) => (
  <Text {...look} textLabel={textHide ? textHideLabel : textLabel} />
);
