/*
 * Draws a bordered card for remarks: InfoFrame is the bare frame for any content, and InfoCard
 * fills it with one bulleted line per note.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';

/** Good to know, below a list. */
export const InfoFrame = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/**
 * The words of a note are its key, so two equal notes in one list would clash.
 */
export const InfoCard = ({ notes }: { notes: string[] }) => (
  <InfoFrame>
    {notes.map(note => (
      <View key={note} style={styles.note}>
        <Bullet />
        <Text textLabel={note} kind="small" textStyle={styles.words} />
      </View>
    ))}
  </InfoFrame>
);

export const Bullet = () => <View style={styles.bullet} />;

/**
 * A radius of 6 on a side of 12 makes the bullet round.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: Colors.SHADE_GREY, borderRadius: Sizes.bdr_rds_4 },
  note: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
  bullet: { width: 12, height: 12, marginTop: 4, borderRadius: 6, backgroundColor: legible(Colors.BUTTON_V2_BLUE) },
});
