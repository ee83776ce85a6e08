import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../i18n/t';
import { ButtonV2 } from '../ButtonV2';
import { Modal, type ModalProps } from '../Modal';

export interface ConfirmationModalProps extends ModalProps {
  /** Laid over the card. Its height is the least: the card grows with its content, then the content scrolls. */
  modalStyle?: StyleProp<ViewStyle>;
  actionAccept?: () => void;
  actionDecline?: () => void;
  /** false: the accept button ignores a second press for a second. */
  modalSpamAble?: boolean;
  disabled?: boolean;
  acceptText?: string;
  declineText?: string;
}

/** A card with content and up to two buttons. */
export function ConfirmationModal({
  modalStyle,
  actionAccept,
  actionDecline,
  modalSpamAble = true,
  disabled = false,
  acceptText = t('VERIFICATION_VALID_PIN_ACCEPT'),
  declineText = t('VERIFICATION_VALID_PIN_DECLINE'),
  children,
  ...modal
}: ConfirmationModalProps) {
  const { height: minHeight = '50%', ...style } = StyleSheet.flatten(modalStyle) ?? {};
  // "Yes" answers a question; a lone button only confirms.
  const isNotice = !actionDecline && acceptText === t('VERIFICATION_VALID_PIN_ACCEPT');
  return (
    <Modal {...modal} width="80%" height="auto" modalStyle={[styles.card, { minHeight }, style]}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {(actionAccept || actionDecline) && (
        <View style={styles.buttons}>
          {actionAccept && (
            <ButtonV2
              textLabel={isNotice ? t('VERIFICATION_VALID_PIN_ACCEPT_OK') : acceptText}
              action={actionAccept}
              buttonSpamAble={modalSpamAble}
              disabled={disabled}
              buttonRounded={10}
              buttonStyle={styles.button}
            />
          )}
          {actionDecline && (
            <ButtonV2
              invertColor
              textLabel={declineText}
              action={actionDecline}
              buttonRounded={10}
              buttonStyle={styles.button}
            />
          )}
        </View>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { maxHeight: '90%', overflow: 'hidden' },
  scroll: { flexGrow: 1 },
  content: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 12, padding: 16, paddingTop: 8 },
  button: { minHeight: 50, minWidth: '38%', flexShrink: 1 },
});
