/*
 * Lays a white, rounded sheet on a grey ground and puts the content on the sheet.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/colors';

interface Props {
  outerStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White paper on a grey ground. */
export function Card({ outerStyle, innerStyle, children }: Props) {
  return (
    <View style={[styles.ground, outerStyle]}>
      <View style={[styles.paper, innerStyle]}>{children}</View>
    </View>
  );
}

/**
 * The paper's margin of 5 is what lets the ground show as a rim. Both fill the space they get, and
 * the caller's styles come later in the list, so they can override either.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.BACKGROUND_CARD_GREY },
  paper: { flex: 1, margin: 5, borderRadius: 5, backgroundColor: Colors.WHITE },
});
