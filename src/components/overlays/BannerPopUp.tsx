import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Modal } from '../Modal';
import { Images } from '../theme/images';
import { CardCloseButton } from './CardCloseButton';

interface Props {
  modalVisible?: boolean;
  /** A tap outside the card; without it only the cross and the content close the pop-up. */
  modalClose?: () => void;
  modalOnClose?: () => void;
  /** The cross. */
  actionDecline?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
  overlayColor?: string;
  label?: string;
  children?: ReactNode;
}

/** The card in which banners are shown. Its shape is that of the banners. */
export const BannerPopUp = ({ actionDecline, modalStyle, children, ...modal }: Props) => (
  <Modal
    {...modal}
    modalBack={actionDecline}
    width={503 / 1.7}
    height={828 / 1.7}
    modalStyle={[styles.card, modalStyle]}
  >
    <View style={styles.content}>{children}</View>
    <CardCloseButton picture={Images.IcoClosePopUp} size={35} action={actionDecline} />
  </Modal>
);

const styles = StyleSheet.create({
  card: { maxHeight: '88%', maxWidth: '88%', borderRadius: 20, paddingTop: 20 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
