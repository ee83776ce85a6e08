import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSecondChance } from '../core/navigation/useSecondChance';
import { netInfoStore } from '../core/stores/netInfoStore';
import { t } from '../i18n/t';
import { FilledButton } from './buttons/FilledButton';
import { MissingMark } from './MissingMark';
import { Text } from './Text';

interface Props {
  action: () => unknown;
  /** The server's words, when it has answered: then nothing is wrong with the line. */
  refusal?: string;
}

/** Stands where something that the server has should be, and says why it isn't there. */
export const LoadAgain = observer(function LoadAgain({ action, refusal }: Props) {
  const { isOnline } = netInfoStore;
  useSecondChance(action);
  const reason = isOnline ? (refusal ?? t('kit_not_loaded')) : t('kit_shown_online');
  return (
    <View style={styles.notice}>
      <MissingMark size={40} isRefused={isOnline && !!refusal} />
      <Text textLabel={reason} kind="body" textFontAlign="center" />
      {isOnline && (
        <FilledButton textLabel={t('kit_load_again')} invertColor action={action} buttonStyle={styles.button} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 12, padding: 16 },
  button: { paddingHorizontal: 24 },
});
