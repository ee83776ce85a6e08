import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { useLate } from '../../components/parts/useLate';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { millisToDateAndTime } from '../../core/dateHelpers';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { t } from '../../i18n/t';

interface Props {
  knownAt: number;
  /** Nothing while it is being asked for. */
  retry?: () => void;
}

/** He waits so long before he reads how old that is which he sees. */
const PATIENCE = 3000;

/** For the note below, while the server is being asked. */
export const OnceLate = ({ children }: { children: ReactNode }) => useLate(PATIENCE) && children;

/** Says how old that is which stands above it, when it couldn't be brought up to date. */
export const LastKnownNote = observer(function LastKnownNote({ knownAt, retry }: Props) {
  return (
    <View style={styles.row}>
      <Text textLabel={t('home_known_at', { time: millisToDateAndTime(knownAt) })} kind="note" />
      {retry && netInfoStore.isOnline && (
        <Button action={retry} buttonStyle={styles.retry}>
          <Text textLabel={t('kit_load_again')} kind="note" strong textColor={Colors.BUTTON_V2_BLUE} />
        </Button>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44, marginVertical: -12 },
  retry: { justifyContent: 'center', paddingHorizontal: 12 },
});
