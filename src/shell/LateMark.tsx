import { StyleSheet, View } from 'react-native';
import { LateIndicator } from '../components/LateIndicator';
import { useBackAction } from '../core/navigation/useBackAction';
import { leavePage } from './leavePage';

/** Stands in for a screen whose code is still on its way; the back key leaves it like any other. */
export function LateMark() {
  useBackAction(leavePage);
  return (
    <View style={styles.page}>
      <LateIndicator indicatorSize={32} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
