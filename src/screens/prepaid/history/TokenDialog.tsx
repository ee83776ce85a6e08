/*
 * Shows the token of one history purchase, or says that it comes later. The purchase's sn decides
 * both the text and the button: a filled one stands in groups and can be copied, without one the
 * button runs askAgain. The dialog keeps no purchase of its own, so a token that arrives late
 * shows once the parent passes in the renewed entry.
 */
import { StyleSheet } from 'react-native';
import { Dialog } from '../../../components/Dialog';
import { inFours } from '../../../components/inFours';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { unbroken } from '../../../components/unbroken';
import { t } from '../../../i18n/t';
import type { PrepaidHistoryEntry } from './entries';
import { useTokenCopy } from './useTokenCopy';

interface Props {
  /** The dialog shows while there is one. */
  purchase?: PrepaidHistoryEntry;
  askAgain: () => void;
  close: () => void;
}

export function TokenDialog({ purchase, askAgain, close }: Props) {
  // The hook below runs on each render, also while no purchase is there, so it needs a string even
  // then.
  const token = purchase?.sn ?? '';
  const copy = useTokenCopy(token);
  return (
    <Dialog
      visible={purchase !== undefined}
      close={close}
      showCross
      title={t('prepaid_token')}
      text={`${t('LABEL_GLOBAL_PLN_ID')} ${unbroken(purchase?.msisdn ?? '')}`}
      button={token ? copy : { label: t('kit_load_again'), action: askAgain }}
    >
      <Text
        textLabel={token ? inFours(token) : t('prepaid_token_later')}
        kind={token ? 'figure' : 'body'}
        textFontAlign="center"
        textColor={Colors.MAIN_PRIMARY}
        textStyle={styles.token}
      />
    </Dialog>
  );
}

// Three of a token's five groups in the first line, so that none stands alone.
const styles = StyleSheet.create({ token: { alignSelf: 'center', maxWidth: 300 } });
