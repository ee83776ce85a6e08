/*
 * Draws a whole row as one button: an optional sign, a title with an optional smaller text below,
 * and a chevron. A press anywhere on it runs `action`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from './buttons/Button';
import { Chevron } from './Chevron';
import { Text } from './Text';
import { Colors } from './theme/colors';

interface Props {
  /** An icon or a picture. */
  sign?: ReactNode;
  title: string;
  /**
   * An empty string counts as none, and no empty line or gap is left under the title.
   */
  text?: string;
  action: () => void;
}

/** One of several ways on. The list brings the page's edges. */
export const ListRow = ({ sign, title, text, action }: Props) => (
  <Button action={action} buttonStyle={styles.row}>
    {sign && <View style={styles.sign}>{sign}</View>}
    <View style={styles.words}>
      <Text textLabel={title} kind="body" textFontWeight="500" textColor={Colors.MAIN_PRIMARY} />
      {text ? <Text textLabel={text} kind="small" /> : null}
    </View>
    <Chevron />
  </Button>
);

/**
 * The row has a least height, not a fixed one, so a title that wraps makes it grow. `words` takes
 * the free width.
 */
const styles = StyleSheet.create({
  row: { minHeight: 60, gap: 12, paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.SHADE_GREY },
  sign: { minWidth: 32, alignItems: 'center' },
  words: { flex: 1, gap: 2 },
});
