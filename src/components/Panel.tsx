import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { unbroken } from './unbroken';

interface PanelProps {
  /** The first thing in a page that scrolls; otherwise it stays above it. */
  scrolls?: boolean;
  children: ReactNode;
}

/** The full-width navy ground for what a page is about: its money, or the steps that are left. */
export const Panel = ({ scrolls, children }: PanelProps) => (
  <View style={[styles.panel, scrolls && styles.wide]}>{children}</View>
);

/** A thin line between what matters most and the rest. */
export const PanelLine = () => <View style={styles.line} />;

/** Figures side by side; they wrap where they don't fit. */
export const PanelRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

interface FigureProps {
  label: string;
  /** An amount, a date, a number; "-" while it isn't known. */
  value: string;
  /** Stands under the value. */
  note?: string;
  /** The one figure that the page is about. */
  large?: boolean;
  /** On white: in a card or on the page. */
  onWhite?: boolean;
}

/** A label over its figure. */
export const Figure = memo(function Figure({ label, value, note, large = false, onWhite = false }: FigureProps) {
  const words = onWhite ? undefined : styles.white;
  return (
    <View style={styles.figure}>
      <Text textLabel={label} kind="small" textStyle={words} />
      <Text textLabel={unbroken(value)} kind={large ? 'figure' : 'title'} textStyle={words} />
      {note ? <Text textLabel={note} kind="small" textStyle={words} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { padding: 16, gap: 12, backgroundColor: Colors.MAIN_PRIMARY },
  // Over the page's edges.
  wide: { marginHorizontal: -16, marginTop: -16 },
  line: { height: 1, backgroundColor: Colors.GARIS_BATAS },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, rowGap: 8 },
  white: { color: Colors.WHITE },
  figure: { flexGrow: 1, flexShrink: 1, gap: 2 },
});
