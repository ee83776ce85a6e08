import { StyleSheet } from 'react-native';
import { t } from '../../i18n/t';
import { InputText } from '../parts/InputText';
import { Text } from '../Text';
import { typeSizes } from '../theme/type';
import { Row } from './Container';

interface Props {
  /** Millions of rupiah. */
  inputValue?: string;
  action?: (text: string) => void;
  inputLength?: number;
  inputPlaceholder?: string;
  /** What the amount is, for screen readers. */
  label: string;
}

/** An amount in whole millions; their zeros are drawn, not typed. */
export const InputTextCurrency = ({ inputLength = 5, ...input }: Props) => (
  <Row rowStyle={styles.row}>
    <Text textLabel="Rp. " kind="title" />
    <InputText
      {...input}
      inputType="numeric"
      inputLength={inputLength}
      inputTextSize={typeSizes.title}
      inputStyle={[styles.amount, { width: Math.max(44, 11 * (input.inputValue ?? '').length) }]}
    />
    <Text textLabel={t('LABEL_GLOBAL_MINIMUM_CURRENCY')} kind="title" />
  </Row>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  amount: { textAlign: 'right' },
});
