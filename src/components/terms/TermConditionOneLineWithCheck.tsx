import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { FieldError } from '../parts/FieldFrame';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
import { Sizes } from '../theme/sizes';
import { TermConditionOneLine } from './TermConditionOneLine';
import { agree, type TermsLineProps, usualTerms } from './TermsText';

interface Props extends TermsLineProps {
  /** Whether the terms are accepted; the screen keeps it. */
  toggleStatus?: boolean;
  /** The tick was pressed. */
  actionTNC?: () => void;
  /** The person went on without the tick. */
  showTncError?: boolean;
}

/** Terms that must be ticked. The tick accepts, the text opens them. */
export function TermConditionOneLineWithCheck({
  toggleStatus = false,
  actionTNC,
  showTncError = false,
  ...text
}: Props) {
  const { agreeLabel = agree(), termLabel = usualTerms() } = text;
  return (
    <View>
      <View style={styles.row}>
        <Button
          role="checkbox"
          checked={toggleStatus}
          label={agreeLabel + termLabel}
          action={actionTNC}
          buttonSpamAble
          buttonStyle={styles.tick}
        >
          <Icon
            iconName={toggleStatus ? 'check-circle' : 'circle-o'}
            iconColor={showTncError ? Colors.DARK_RED : legible(Colors.BUTTON_V2_BLUE)}
            iconSize={Sizes.fnt_7}
          />
        </Button>
        <View style={styles.text}>
          <TermConditionOneLine textAlign="left" {...text} />
        </View>
      </View>
      <FieldError error={showTncError ? t('TNC_ERROR') + termLabel : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Its circle stands in line with the page's edge.
  tick: { marginRight: -8 },
  text: { flex: 1, alignItems: 'flex-start' },
});
