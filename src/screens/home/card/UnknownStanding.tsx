/*
 * Fills the card's place with a spinner while the loans are being asked for, or with a mark and a
 * reason when they can't be had. It observes the connection itself, while LoanCard tells it of
 * failure and supplies the retry.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../../components/ActivityIndicator';
import { FilledButton } from '../../../components/buttons/FilledButton';
import { MissingMark } from '../../../components/MissingMark';
import { Text } from '../../../components/Text';
import { netInfoStore } from '../../../core/stores/netInfoStore';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';

interface Props {
  /**
   * LoanCard passes false while a new request runs, so a retry brings the spinner back.
   */
  failed: boolean;
  retry: () => void;
}

/** The card's place while nothing is known of the borrower's loans. */
export const UnknownStanding = observer(function UnknownStanding({ failed, retry }: Props) {
  const { isOnline } = netInfoStore;
  // Being offline outweighs a failure: with both, the offline text shows and there is no button to
  // load again.
  const waits = isOnline && !failed;
  return (
    <HomeCard>
      <View style={styles.content}>
        {waits ? <ActivityIndicator indicatorSize={40} /> : <MissingMark size={40} />}
        <Text
          textLabel={t(waits ? 'home_loading' : isOnline ? 'home_failed' : 'home_offline')}
          kind="body"
          textFontAlign="center"
        />
        {isOnline && failed && <FilledButton textLabel={t('kit_load_again')} action={retry} />}
      </View>
    </HomeCard>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 16, minHeight: 200 },
});
