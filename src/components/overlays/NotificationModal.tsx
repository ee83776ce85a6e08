import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Modal } from '../Modal';
import { Images } from '../theme/images';
import { CardCloseButton } from './CardCloseButton';

interface Props {
  modalVisible?: boolean;
  /** A tap outside the card. */
  modalClose?: () => void;
  modalOnClose?: () => void;
  /** The cross. */
  actionDecline?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
  overlayColor?: string;
  modalBackgroundColor?: string;
  label?: string;
  children?: ReactNode;
}

/** A notice with a cross to close it. */
export const NotificationModal = ({ actionDecline, modalStyle, children, ...modal }: Props) => (
  <Modal {...modal} width="70%" height="auto" modalStyle={[styles.card, modalStyle]}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    <CardCloseButton picture={Images.IcoCloseNotifRed} size={30} action={actionDecline} />
  </Modal>
);

const styles = StyleSheet.create({
  card: { minHeight: '30%', maxHeight: '80%' },
  content: { flexGrow: 1, justifyContent: 'center', padding: 20 },
});
