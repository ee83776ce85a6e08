import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../components/ActivityIndicator';

/** Most screens are here before it would show. */
const DELAY = 150;

/** Stands in for a screen whose code is still on its way. */
export function LateMark() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isLate && <ActivityIndicator indicatorSize={32} />}</View>;
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
