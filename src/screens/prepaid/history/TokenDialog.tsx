import { Dialog } from '../../../components/Dialog';
import { inFours } from '../../../components/inFours';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Sizes } from '../../../components/theme/sizes';
import { unbroken } from '../../../components/unbroken';
import { t } from '../../../i18n/t';
import type { PrepaidHistoryEntry } from './purchases';
import { useTokenCopy } from './useTokenCopy';

interface Props {
  /** The dialog shows while there is one. */
  purchase?: PrepaidHistoryEntry;
  close: () => void;
}

/** Twenty digits: three groups, and two below them. */
const inTwoLines = (token: string) => inFours(token).replace(/^(.{14}) /, '$1\n');

export function TokenDialog({ purchase, close }: Props) {
  const token = purchase?.sn ?? '';
  const copy = useTokenCopy(token);
  return (
    <Dialog
      visible={purchase !== undefined}
      close={close}
      showCross
      title={t('prepaid_token')}
      text={`${t('LABEL_GLOBAL_PLN_ID')} ${unbroken(purchase?.msisdn ?? '')}`}
      button={token ? copy : undefined}
    >
      <Text
        textLabel={token ? inTwoLines(token) : t('prepaid_token_later')}
        textSize={token ? Sizes.fnt_12 : Sizes.fnt_4}
        textFontWeight={token ? 'bold' : 'normal'}
        textFontAlign="center"
        textColor={Colors.MAIN_PRIMARY}
      />
    </Dialog>
  );
}
