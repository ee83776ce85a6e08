/*
 * Draws a question with a button beside it that opens the help page, inside the frame that
 * `FootFrame` gives. It takes no props.
 */
import { StyleSheet, View } from 'react-native';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { FilledButton } from '../buttons/FilledButton';
import { FootFrame } from '../Foot';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

/** "Still no answer?" at the foot of the repayment guides. */
export const FooterHelp = () => (
  <FootFrame>
    <View style={styles.row}>
      <Text
        textLabel={t('FOOTER_HELP')}
        kind="body"
        textFontWeight="500"
        textColor={Colors.MAIN_PRIMARY}
        textStyle={styles.question}
      />
      <FilledButton invertColor textLabel={t('FOOTER_HELPDESK')} action={() => RouterDirector('HELP_SUPPORT')} />
    </View>
  </FootFrame>
);

/**
 * The question takes all the width that the button leaves, so a long translation wraps instead of
 * pushing the button off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { flex: 1 },
});
