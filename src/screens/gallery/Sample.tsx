/*
 * Puts a small grey heading above its children and keeps an equal gap between them, so that the
 * gallery's groups look alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';

/** A group of samples under its name. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text role="heading" textLabel={name} kind="note" textColor={Colors.SOFT_GREY} />
    {children}
  </View>
);

const styles = StyleSheet.create({ group: { gap: 12 } });
