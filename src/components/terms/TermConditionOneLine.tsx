import { StyleSheet } from 'react-native';
import { Button } from '../buttons/Button';
import { Sizes } from '../theme/sizes';
import { openTerms, type TermsLineProps, TermsText } from './TermsText';

/** One running text that opens the terms. */
export const TermConditionOneLine = ({ action = openTerms, ...text }: TermsLineProps) => (
  <Button action={action} role="link" buttonStyle={styles.line}>
    <TermsText textSize={Sizes.fnt_3} {...text} />
  </Button>
);

const styles = StyleSheet.create({ line: { alignSelf: 'center' } });
