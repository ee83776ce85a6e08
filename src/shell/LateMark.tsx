import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../components/ActivityIndicator';
import { useBackAction } from '../core/navigation/useBackAction';
import { leavePage } from './leavePage';

/** Most screens are here before it would show, and the first one has better things to draw. */
const DELAY = 150;

/** The loading mark for what rarely takes long: quick answers don't let it flash. */
export function LateIndicator() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <ActivityIndicator indicatorSize={32} />;
}

/** Stands in for a screen whose code is still on its way; the back key leaves it like any other. */
export function LateMark() {
  useBackAction(leavePage);
  return (
    <View style={styles.page}>
      <LateIndicator />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
