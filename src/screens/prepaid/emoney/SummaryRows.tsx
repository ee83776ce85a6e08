/*
 * Draws four labelled rows about the e-money top-up held in `emoneyStore`: card type, card number,
 * product and price. The word before the bank comes from the caller, all other values from the
 * store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { inFours } from '../../../components/inFours';
import { Colors } from '../../../components/theme/colors';
import { unbroken } from '../../../components/unbroken';
import { ValueRow } from '../../../components/ValueRow';
import { rupiah } from '../../../core/formatters';
import { t } from '../../../i18n/t';
import { emoneyStore } from './emoneyStore';

/** The top-up, before and after it was paid. */
export const SummaryRows = observer(function SummaryRows({ typeWord }: { typeWord: string }) {
  // Has to be read inside the observer's render, so that the rows follow the store. `nominal` is
  // null until a product is chosen and then shows as '-'; a null price goes to `rupiah` as it is.
  const { typeBank, cardNumber, nominal, productPrice } = emoneyStore;
  return (
    <View style={styles.rows}>
      <ValueRow label={t('LABEL_TYPE_OF_CARD')} value={`${typeWord} ${typeBank}`} />
      <ValueRow label={t('card_number')} value={inFours(cardNumber)} />
      <ValueRow label={t('filter_label_product')} value={nominal ?? '-'} />
      <ValueRow label={t('LABEL_PRICE')} value={unbroken(rupiah(productPrice))} />
    </View>
  );
});

const styles = StyleSheet.create({
  rows: {
    alignSelf: 'stretch',
    gap: 12,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.SHADE_GREY,
  },
});
