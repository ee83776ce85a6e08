import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';

const HEIGHT = 96;
/** Of a card. */
const SHAPE = 1.58;
/** The part of the card's width with texts fills the strip. */
const TEXTS = 0.76;

/** The line of a card that lies `place` down its height, enlarged. */
export function CardStrip({ address, place }: { address: string; place: number }) {
  const [width, setWidth] = useState(0);
  const card = { width: width / TEXTS, height: width / TEXTS / SHAPE };
  const top = Math.min(0, Math.max(HEIGHT - card.height, HEIGHT / 2 - place * card.height));
  return (
    <View style={styles.strip} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Image source={{ uri: address }} style={[styles.card, card, { top }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: HEIGHT,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: Colors.MAIN_PRIMARY,
    borderRadius: Sizes.bdr_rds_1,
  },
  card: { position: 'absolute', left: 0 },
});
