/*
 * Draws an arrow to the left and a house out of plain views, in the caller's colour. The parts lie
 * at fixed places in a square of 24 by 24, so changing one means moving those it meets. Slanted
 * lines are two neighbouring borders of a square turned by 45 degrees.
 */
import { StyleSheet, View } from 'react-native';

// Drawn without a font or a picture: in a browser those come over the line, and whoever has none must find back too.

export const ArrowSign = ({ color }: { color: string }) => (
  <View style={styles.sign}>
    <View style={[styles.shaft, { backgroundColor: color }]} />
    <View style={[styles.tip, { borderColor: color }]} />
  </View>
);

export const HouseSign = ({ color }: { color: string }) => (
  <View style={styles.sign}>
    <View style={[styles.roof, { borderColor: color }]} />
    <View style={[styles.walls, { borderColor: color }]} />
    <View style={[styles.door, { borderColor: color }]} />
  </View>
);

/**
 * The shaft's `top` of 11 counts on this: 11 + 2 / 2 puts its middle at 12, level with the arrow's
 * point.
 */
const LINE = 2;
/**
 * A corner's two borders decide where a turned square points: left and bottom to the left, left
 * and top upwards. The door is centred at 9.5 + 5 / 2 = 12 and ends at 14 + 7 = 21, as the walls
 * do.
 */
const styles = StyleSheet.create({
  sign: { width: 24, height: 24 },
  shaft: { position: 'absolute', left: 5, top: 11, width: 16, height: LINE },
  tip: {
    position: 'absolute',
    left: 6,
    top: 6.5,
    width: 11,
    height: 11,
    borderLeftWidth: LINE,
    borderBottomWidth: LINE,
    transform: [{ rotate: '45deg' }],
  },
  roof: {
    position: 'absolute',
    left: 5,
    top: 4.5,
    width: 14,
    height: 14,
    borderLeftWidth: LINE,
    borderTopWidth: LINE,
    transform: [{ rotate: '45deg' }],
  },
  walls: {
    position: 'absolute',
    left: 5,
    top: 10,
    width: 14,
    height: 11,
    borderLeftWidth: LINE,
    borderRightWidth: LINE,
    borderBottomWidth: LINE,
  },
  door: {
    position: 'absolute',
    left: 9.5,
    top: 14,
    width: 5,
    height: 7,
    borderLeftWidth: LINE * 0.75,
    borderRightWidth: LINE * 0.75,
    borderTopWidth: LINE * 0.75,
  },
});
