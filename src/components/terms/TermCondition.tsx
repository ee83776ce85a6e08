/*
 * Draws two centred lines of text inside one link, so that a tap on either runs the same action,
 * which opens the terms unless another is given.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { typeSizes } from '../theme/type';
import { agree, openTerms, type TermsProps, usualTerms } from './TermsText';

/** Two short texts, one over the other, that open the terms. */
export function TermCondition({
  agreeLabel = agree(),
  termLabel = usualTerms(),
  agreementColors = Colors.BUTTON_V2_BLUE,
  textSize = typeSizes.small,
  action = openTerms,
}: TermsProps) {
  return (
    <Button action={action} role="link" buttonStyle={styles.lines}>
      <Text textLabel={agreeLabel} textSize={textSize} textFontAlign="center" />
      <Text
        textLabel={termLabel}
        textSize={textSize}
        textFontWeight="500"
        textColor={agreementColors}
        textFontAlign="center"
      />
    </Button>
  );
}

/**
 * The link is only as wide as its longer line, and maxWidth keeps long labels within the parent,
 * where they wrap.
 */
const styles = StyleSheet.create({
  lines: { flexDirection: 'column', alignSelf: 'center', maxWidth: '100%', justifyContent: 'center' },
});
