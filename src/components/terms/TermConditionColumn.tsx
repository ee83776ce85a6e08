import { StyleSheet, type TextStyle, View } from 'react-native';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
import { typeSizes } from '../theme/type';
import { agree, openTerms, type TermsLineProps, usualTerms } from './TermsText';

interface Props extends Omit<TermsLineProps, 'textAlign'> {
  /** Of the line under the link; 0 draws none. */
  borderWidth?: number;
  textAgreeStyle?: TextStyle;
  termsAlign?: TextStyle['textAlign'];
}

/** What is agreed to, over a link that opens it. */
export function TermConditionColumn({
  agreeLabel = agree(),
  termLabel = usualTerms(),
  action = openTerms,
  textColors = Colors.TEXT,
  agreementColors = Colors.BUTTON_V2_BLUE,
  textSize = typeSizes.small,
  borderWidth = 1,
  textAgreeStyle,
  termsAlign = 'center',
}: Props) {
  return (
    <View style={styles.column}>
      <Text textLabel={agreeLabel} textSize={textSize} textColor={textColors} textStyle={textAgreeStyle} />
      <Button action={action} role="link" buttonStyle={styles.link}>
        <View style={[styles.text, { borderBottomWidth: borderWidth, borderBottomColor: legible(agreementColors) }]}>
          <Text
            textLabel={termLabel}
            textSize={textSize}
            textFontWeight="500"
            textColor={agreementColors}
            textFontAlign={termsAlign}
          />
        </View>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  // Close under what it belongs to; the rest of what a finger needs lies below.
  link: { alignItems: 'flex-start', maxWidth: '100%' },
  text: { flexShrink: 1 },
});
