import { StyleSheet, View } from 'react-native';
import { TextButton } from '../../../components/buttons/TextButton';
import { Dialog } from '../../../components/Dialog';
import { Keypad } from '../../../features/credentials/Keypad';
import { PinDots } from '../../../features/credentials/PinDots';
import { PinOwner } from '../../../features/credentials/PinOwner';
import type { usePinEntry } from '../../../features/credentials/usePinEntry';
import { t } from '../../../i18n/t';

interface Props {
  visible: boolean;
  close: () => void;
  entry: ReturnType<typeof usePinEntry>;
  forgotten: () => void;
}

/** Rises over the page that it confirms. */
export const PinPad = ({ visible, close, entry, forgotten }: Props) => (
  // The back key does nothing: on many phones it is a swipe at the edge, beside the keys.
  <Dialog visible={visible} close={close} back={() => {}} title={t('PIN_ENTER_SIX_DIGIT')} showCross>
    <View style={styles.row}>
      <PinOwner />
      <TextButton text={t('FORGOTPIN')} action={forgotten} />
    </View>
    <PinDots filled={entry.pin.length} onWhite />
    <Keypad onDigit={entry.insertPIN} onDelete={entry.deleteDigit} onWhite />
  </Dialog>
);

const styles = StyleSheet.create({
  // In one line, as on a small phone the keys need the rest.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
