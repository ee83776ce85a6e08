/*
 * Draws the common frame of the home's cards: an optional coloured band with icon and title, a
 * padded body, and an optional part below a line. The callers choose the colour and fill the
 * parts; the card works out a readable colour for the words on the band.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../components/Icon';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { isDark, legible } from '../../../components/theme/legible';
import { Sizes } from '../../../components/theme/sizes';

interface Props {
  /** The coloured band at the top. */
  title?: string;
  /**
   * Undefined falls back to the default as well, which is how a bill that isn't late gets the
   * neutral band.
   */
  color?: string;
  /**
   * Material names only, as the band draws its icon from that set. Colour and icon have no effect
   * without a title.
   */
  icon?: Extract<IconName, { iconType: 'material' }>['iconName'];
  children: ReactNode;
  /** Below a line, from edge to edge. */
  more?: ReactNode;
}

/** White paper over the home's dark ground. */
export function HomeCard({ title, color = Colors.ICON_BACKGROUND, icon, children, more }: Props) {
  // White on a dark colour, MAIN_PRIMARY on a light one, for icon and title alike.
  const words = isDark(color) ? Colors.WHITE : Colors.MAIN_PRIMARY;
  return (
    <View style={styles.card}>
      {title !== undefined && (
        <View style={[styles.band, { backgroundColor: legible(color) }]}>
          <Icon iconType="material" iconName={icon} iconSize={24} iconColor={words} />
          <Text
            role="heading"
            textLabel={title}
            kind="small"
            textFontWeight="500"
            textStyle={[styles.title, { color: words }]}
          />
        </View>
      )}
      <View style={styles.body}>{children}</View>
      {more && <View style={styles.more}>{more}</View>}
    </View>
  );
}

/**
 * Only the body is padded, so band and lower part reach the edges; the hidden overflow cuts them
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: Sizes.bdr_rds_4,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    backgroundColor: Colors.WHITE,
  },
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 10 },
  title: { flex: 1 },
  body: { padding: 16, gap: 16 },
  more: { borderTopWidth: 1, borderTopColor: Colors.SHADE_GREY },
});
