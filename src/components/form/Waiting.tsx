import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSecondChance } from '../../core/navigation/useSecondChance';
import { t } from '../../i18n/t';
import { ActivityIndicator } from '../ActivityIndicator';
import { MissingMark } from '../MissingMark';
import { SlowNote } from '../parts/SlowNote';
import { useLate } from '../parts/useLate';
import { Text } from '../Text';
import { type Wording, word } from './wording';

/** Fills a page while what it shows is on its way. */
export const Waiting = ({ text = 'kit_loading_data' }: { text?: Wording }) => (
  <View style={styles.page} aria-live="polite">
    {useLate() && (
      <>
        <ActivityIndicator indicatorSize={40} />
        <Text textLabel={word(text)} kind="body" strong textFontAlign="center" />
        <View style={styles.note}>
          <SlowNote />
        </View>
      </>
    )}
  </View>
);

interface Failure {
  text?: Wording;
  /** The server's words, when it has answered: then nothing is wrong with the line. */
  refusal?: string;
  /** What the page's button does. */
  action: () => unknown;
}

/** Fills a page whose content didn't come; the way on is the page's button. */
export const LoadFailed = observer(function LoadFailed({ text = 'kit_load_failed', refusal, action }: Failure) {
  useSecondChance(action);
  return (
    <View style={styles.page} aria-live="polite">
      <MissingMark size={56} isRefused={!!refusal} />
      <Text textLabel={word(text)} kind="title" textFontAlign="center" />
      <Text textLabel={refusal ?? t('kit_load_failed_hint')} kind="body" textFontAlign="center" />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  // Its line is kept free, so that nothing jumps when it comes.
  note: { minHeight: 19 },
});
