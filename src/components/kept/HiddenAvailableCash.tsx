/*
 * Offers a link that opens and closes a badge with the full balance, and renders nothing while the
 * balance is short enough. It is an observer, so a change of the observable balances it reads
 * draws it anew.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DigitSeperator } from '../../core/formatters';
import { dashboardStore } from '../../core/stores/dashboardStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Sizes } from '../theme/sizes';

/** Whether a balance is too long for its place. */
const isLong = (balance: string) => balance !== '' && String(Math.round(Number(balance))).length > Sizes.number_length;

interface Props {
  /** Where the badge lies. */
  style?: StyleProp<ViewStyle>;
}

/** A link beside a balance that is too long for its place; it shows the whole balance in a badge. */
export const HiddenAvailableCash = observer(function HiddenAvailableCash({ style = styles.usualPlace }: Props) {
  // Stands before the early return because hooks must run in the same order at each render. The
  // state outlives a spell in which nothing is drawn.
  const [showNumber, setShowNumber] = useState(false);
  // The length counts the digits after rounding, so decimals do not matter: by the test beside it,
  // 999999999999 with 12 digits gives no link and 1000000000000 with 13 does.
  if (!isLong(dashboardStore.lenderBalance)) return null;
  // The amount shown is saldoVA, a different field from the one whose length was measured.
  const balance = DigitSeperator(onBoardingBorrowerStore.saldoVA, t('languageType'));
  return (
    <>
      <Button action={() => setShowNumber(!showNumber)} expanded={showNumber}>
        <Text textLabel={t('LABEL_GLOBAL_DETAIL')} textStyle={styles.link} />
      </Button>
      {showNumber && (
        <View style={[styles.badge, style]}>
          <Text textLabel={`Rp. ${balance}`} strong textStyle={styles.balance} />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  usualPlace: { top: 30, left: 100 },
  link: { fontStyle: 'italic', textDecorationLine: 'underline' },
  badge: {
    position: 'absolute',
    justifyContent: 'center',
    height: 24,
    borderRadius: 12,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(85, 85, 85, 0.8)',
  },
  balance: { color: Colors.WHITE },
});
