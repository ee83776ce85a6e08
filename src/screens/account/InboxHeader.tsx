/*
 * Draws the inbox's title bar with a thin line under it, and below that a single option which the
 * arrow at the right folds out and in. Whether the option shows is kept here; what choosing it
 * does is left to the caller through `edit`. The title bar's own action leads to the borrower's
 * dashboard.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { GlyphButton } from '../../components/buttons/GlyphButton';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';

export const goHome = () => RouterDirector('DASHBOARD_BORROWER');

/** The inbox's header, with the way to its edit mode in a drop-down. */
export function InboxHeader({ edit }: { edit: () => void }) {
  // Starts folded. Only the arrow changes it: choosing the option calls `edit` and leaves this
  // state as it is.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <HeaderPlain
        look="white"
        textLabel={t('chat')}
        action={goHome}
        right={
          <GlyphButton
            name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
            color={Colors.BLACK}
            label={t('chat_options')}
            action={() => setIsOpen(!isOpen)}
          />
        }
      />
      <View style={styles.line} />
      {isOpen && (
        <Button action={edit} highlight buttonStyle={styles.option}>
          <Text textLabel={t('EDIT_CHAT')} kind="body" strong textColor={Colors.BLACK} />
        </Button>
      )}
    </>
  );
}

/**
 * `minHeight` rather than `height`, so that the option can grow with a larger system font.
 */
const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Colors.SHADE_GREY },
  option: { minHeight: 52, paddingHorizontal: 16, borderBottomWidth: 1, borderColor: Colors.SHADE_GREY },
});
