/*
 * Lays out a photo, a dividing line and two right-aligned texts side by side. It knows nothing of
 * stores or navigation: the caller supplies the words and wraps the card in a button if it should
 * react to taps.
 */
import { StyleSheet, View } from 'react-native';
import { ProfilePhoto } from '../../../components/ProfilePhoto';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';

/**
 * The photo may be null or left out and is passed on as it is.
 */
type Props = { photo?: string | null; first: string; second: string };

/** Who the drawer is for. */
export const DrawerCard = ({ photo, first, second }: Props) => (
  <View style={styles.card}>
    <ProfilePhoto address={photo} size={80} />
    <View style={styles.divider} />
    <View style={styles.texts}>
      <Text textLabel={first} kind="small" textFontAlign="right" />
      <Text textLabel={second} kind="body" strong textFontAlign="right" textLines={3} />
    </View>
  </View>
);

/**
 * The divider stretches to the row's height although the other parts are centred. The texts take
 * the remaining width, so a long name wraps, up to three lines.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 16,
  },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: Colors.SHADE_GREY },
  texts: { flex: 1, gap: 2 },
});
