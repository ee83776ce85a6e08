import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { ValueRow } from '../../components/ValueRow';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import type { CostLine } from './costs';

interface Props {
  /** Nothing for a loan whose costs the server doesn't tell beforehand. */
  figures?: readonly CostLine[];
  note?: string;
  /** That applying costs nothing, in the product's own words. */
  promise?: TextKey;
}

/** The costs of the choice on screen, and that applying costs nothing. */
export const CostCard = ({ figures, note, promise = 'LABEL_CREATE_LOAN_WARNING' }: Props) => (
  <>
    {figures && (
      <View style={styles.card}>
        {figures.map(([label, value]) => (
          <ValueRow key={label} label={label} value={value} />
        ))}
      </View>
    )}
    {note ? <Text textLabel={note} kind="small" /> : null}
    <Text
      // It wraps where the phone ends.
      textLabel={t(promise).replace('\n', ' ')}
      kind="small"
      strong
      textFontAlign="center"
    />
  </>
);

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
  },
});
