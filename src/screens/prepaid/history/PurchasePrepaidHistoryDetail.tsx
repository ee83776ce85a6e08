/*
 * Shows all about one purchase, starting from the entry the list passed along. What is offered for
 * a token depends on `sn`: if it is filled there is a button to copy it, if it is empty a text
 * says it comes later, with a button to ask again. That button needs `askAgain`, and its result
 * replaces the entry on the whole page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FilledButton } from '../../../components/buttons/FilledButton';
import { Icon } from '../../../components/Icon';
import { inFours } from '../../../components/inFours';
import { Page } from '../../../components/Page';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { unbroken } from '../../../components/unbroken';
import { ValueRow } from '../../../components/ValueRow';
import { millisToFullTime } from '../../../core/dateHelpers';
import { rupiah } from '../../../core/formatters';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import { hasToken } from './entries';
import { useTokenCopy } from './useTokenCopy';

/** What the number is, by what was bought for it. */
const numberLabels: Record<string, TextKey> = {
  PLN: 'LABEL_GLOBAL_PLN_ID',
  PULSA: 'LABEL_GLOBAL_PHONE_NUMBER',
  VIRTUAL_PAY: 'LABEL_GLOBAL_PHONE_NUMBER',
  UANG_ELEKTRONIK: 'card_number',
};

/** One purchase; its price shows only when asked for. */
export function PurchasePrepaidHistoryDetail({ data: opened, askAgain }: ScreenParams['PurchasePrepaidHistoryDetail']) {
  // A copy of its own, because the navigation parameter stays as it was at the opening. After
  // asking again, the status and the token here come from the new entry, and the next question
  // starts from that one too.
  const [data, setData] = useState(opened);
  // The amount is shown without its sign: -5000 appears as 5000. A null price is passed to
  // `rupiah` as null instead of being turned into 0 by `Math.abs`.
  const [showsAmount, setShowsAmount] = useState(false);
  // Called even for purchases without a token, since hooks have to run in the same order in every
  // render. It gets the current `sn`, so a token that arrives later is the one to be copied.
  const { label, icon, action } = useTokenCopy(data.sn);
  // In the date row the pattern picks out the first digits, word and digits, such as "17 August
  // 2024", and only these are kept on one line; the time may still wrap below. A product type
  // missing from `numberLabels` gets the general label for its number.
  return (
    <Page title={t('LABEL_GLOBAL_PURCHASE_DETAIL')} look="navy">
      <View>
        <Text role="heading" textLabel={t('LABEL_GLOBAL_CAPS_PURCHASE_DETAIL')} />
        <Text textLabel={t('INFO_GLOBAL_SUMMARY_OF_PURCHASE')} kind="small" />
      </View>
      <View style={styles.rows}>
        <ValueRow label={t('LABEL_GLOBAL_PROVIDER')} value={data.provider} />
        <ValueRow
          label={t('LABEL_GLOBAL_TRANSACTION_DATE')}
          value={millisToFullTime(data.transactionDate).replace(/\d+ \S+ \d+/, unbroken)}
        />
        <ValueRow label={t('LABEL_GLOBAL_TRANSACTION_CODE')} value={data.transactionCode} />
        <ValueRow label={t(numberLabels[data.productType] ?? 'LABEL_GLOBAL_NUMBER')} value={data.msisdn} />
        <ValueRow label={t('LABEL_GLOBAL_STATUS')} value={data.status} />
        <ValueRow label={t('LABEL_GLOBAL_PRODUCT_NAME')} value={data.productName} />
        {hasToken(data) && (
          <ValueRow label={t('LABEL_GLOBAL_SERIAL_NUMBER')} value={inFours(data.sn) || t('prepaid_token_later')} />
        )}
        {hasToken(data) && data.sn !== '' && (
          <FilledButton
            textLabel={label}
            action={action}
            leading={<Icon {...icon} iconSize={22} iconColor={Colors.WHITE} />}
          />
        )}
        {hasToken(data) && data.sn === '' && askAgain && (
          <FilledButton textLabel={t('kit_load_again')} action={() => void askAgain(data).then(setData)} invertColor />
        )}
      </View>
      <View style={styles.amount}>
        <Text textLabel={t('LABEL_GLOBAL_AMOUNT')} kind="body" />
        <Button action={() => setShowsAmount(!showsAmount)} buttonSpamAble buttonStyle={styles.shown}>
          <Text
            textLabel={
              showsAmount ? unbroken(rupiah(data.productPrice && Math.abs(data.productPrice))) : t('LABEL_GLOBAL_SHOW')
            }
            kind="figure"
            textColor={showsAmount ? Colors.MAIN_PRIMARY : Colors.BUTTON_V2_BLUE}
          />
        </Button>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12, paddingVertical: 16, borderTopWidth: 1, borderBottomWidth: 1, borderColor: Colors.SHADE_GREY },
  amount: { alignItems: 'center', gap: 4 },
  shown: { justifyContent: 'center', paddingHorizontal: 16 },
});
