import { StyleSheet } from 'react-native';
import { Button } from '../../../components/Button';
import { Dialog } from '../../../components/Dialog';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Sizes } from '../../../components/theme/sizes';
import { Keypad } from '../../../features/credentials/Keypad';
import { PinDots } from '../../../features/credentials/PinDots';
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
  <Dialog visible={visible} close={close} title={t('PIN_ENTER_SIX_DIGIT')} showCross>
    <PinDots filled={entry.pin.length} onWhite />
    <Button action={forgotten} buttonStyle={styles.link}>
      <Text textLabel={t('FORGOTPIN')} textSize={Sizes.fnt_4} textFontWeight="bold" textColor={Colors.BUTTON_V2_BLUE} />
    </Button>
    <Keypad onDigit={entry.insertPIN} onDelete={entry.deleteDigit} onWhite />
  </Dialog>
);

const styles = StyleSheet.create({ link: { alignSelf: 'center', justifyContent: 'center', paddingHorizontal: 16 } });
