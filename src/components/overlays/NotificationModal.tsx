/*
 * Sets the shared modal up as a card that scrolls its content and carries a cross. Width and
 * height win over the caller's props, while modalStyle can still change the card.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Modal, type ModalProps } from '../Modal';
import { Images } from '../theme/images';
import { CardCloseButton } from './CardCloseButton';

interface Props extends ModalProps {
  /** The cross. */
  actionDecline?: () => void;
}

/** A notice with a cross to close it. */
export const NotificationModal = ({ actionDecline, modalStyle, children, ...modal }: Props) => (
  <Modal {...modal} width="70%" height="auto" modalStyle={[styles.card, modalStyle]}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    <CardCloseButton picture={Images.IcoCloseNotifRed} size={30} action={actionDecline} />
  </Modal>
);

/**
 * Growing to the full card centres a short notice; a longer one scrolls once the card reaches 80%.
 */
const styles = StyleSheet.create({
  card: { minHeight: '30%', maxHeight: '80%' },
  content: { flexGrow: 1, justifyContent: 'center', padding: 20 },
});
