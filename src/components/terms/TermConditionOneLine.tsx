/*
 * Makes the whole line of terms a single link button, so a tap on either part opens them. A
 * textSize from the caller replaces the small one, as the props are spread after it.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../buttons/Button';
import { typeSizes } from '../theme/type';
import { openTerms, type TermsLineProps, TermsText } from './TermsText';

/** One running text that opens the terms. */
export const TermConditionOneLine = ({ action = openTerms, ...text }: TermsLineProps) => (
  <Button action={action} role="link" buttonStyle={styles.line}>
    <TermsText textSize={typeSizes.small} {...text} />
  </Button>
);

const styles = StyleSheet.create({ line: { alignSelf: 'center' } });
