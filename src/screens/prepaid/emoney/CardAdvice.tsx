/*
 * Lists fixed advice in translated lines, numbered from 1 by their place in the list.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Sizes } from '../../../components/theme/sizes';
import { unbroken } from '../../../components/unbroken';
import { t } from '../../../i18n/t';

/**
 * The order here is the order on the page: the fourth text stands third and is numbered 3. In each
 * text the first amount such as "Rp 2 juta" passes through `unbroken`; one written with
 * separators, as "Rp 2.000 juta", doesn't match.
 */
const advice = ['LABEL_FAQ_1_UE', 'LABEL_FAQ_2_UE', 'LABEL_FAQ_4_UE', 'LABEL_FAQ_3_UE'] as const;

/** What to know before topping up a card. */
export const CardAdvice = () => (
  <View style={styles.box}>
    <Text textLabel={t('LABEL_FAQ_INFORMATION')} kind="small" strong />
    {advice.map((key, index) => (
      <View key={key} style={styles.line}>
        <Text textLabel={`${index + 1}.`} kind="small" />
        <Text textLabel={t(key).replace(/Rp \d+ juta/, unbroken)} kind="small" textStyle={styles.text} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 6, padding: 12, borderRadius: Sizes.bdr_rds_1, backgroundColor: Colors.WHITE_GREY },
  line: { flexDirection: 'row', gap: 6 },
  text: { flex: 1 },
});
