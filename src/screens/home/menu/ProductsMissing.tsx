/*
 * Fills the gap in the product menu while no list is there, with a spinner, a failure text with a
 * button, or an offline text. It never learns how the load ended: the clock alone ends the
 * spinner, and success shows by the parent taking this card away.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../../components/ActivityIndicator';
import { FilledButton } from '../../../components/buttons/FilledButton';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { netInfoStore } from '../../../core/stores/netInfoStore';
import { t } from '../../../i18n/t';

/** As long as a first try and its repetition usually take. */
const PATIENCE = 8000;

/** Stands in the product menu until the home's load has come; after a while it offers another one. */
export const ProductsMissing = observer(function ProductsMissing({ reload }: { reload: () => unknown }) {
  const [isWaiting, setIsWaiting] = useState(true);
  // Starts a new countdown whenever waiting begins, and clears it on unmount. Opened at 0 s, the
  // card offers the button at 8 s; a press at 10 s brings the spinner back until 18 s.
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsWaiting(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  // Offline shows its text at once, but the countdown runs on: back online after 10 s, the button
  // appears without another spinner.
  const isLoading = netInfoStore.isOnline && isWaiting;
  // The result of reload is ignored, so even a quick failure keeps the spinner for the full time.
  const loadAgain = () => {
    setIsWaiting(true);
    reload();
  };
  return (
    <View style={styles.card}>
      {isLoading ? (
        <ActivityIndicator indicatorSize={40} />
      ) : (
        <>
          <Text
            textLabel={t(netInfoStore.isOnline ? 'products_failed' : 'products_offline')}
            kind="small"
            textFontAlign="center"
          />
          {netInfoStore.isOnline && <FilledButton textLabel={t('kit_load_again')} action={loadAgain} />}
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    minHeight: 140,
    padding: 24,
    gap: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.WHITE,
  },
});
