/*
 * Sets the shared modal up as a banner card with a cross on its corner. Size and back key are
 * given after the caller's props and so win over them, while the caller's modalStyle comes after
 * the card's own style and can change it.
 */
import { StyleSheet, View } from 'react-native';
import { Modal, type ModalProps } from '../parts/Modal';
import { Images } from '../theme/images';
import { CardCloseButton } from './CardCloseButton';

/**
 * The back key runs this too, just as the cross does.
 */
interface Props extends ModalProps {
  /** The cross. */
  actionDecline?: () => void;
}

/** The card in which banners are shown. Its shape is that of the banners. */
export const BannerPopUp = ({ actionDecline, modalStyle, children, ...modal }: Props) => (
  <Modal
    {...modal}
    modalBack={actionDecline}
    modalYields
    width={503 / 1.7}
    height={828 / 1.7}
    modalStyle={[styles.card, modalStyle]}
  >
    <View style={styles.content}>{children}</View>
    <CardCloseButton picture={Images.IcoClosePopUp} size={35} action={actionDecline} />
  </Modal>
);

/**
 * The card measures about 296 by 487; these caps shrink it where there is less room.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '88%', maxWidth: '88%', borderRadius: 20, paddingTop: 20, paddingBottom: 10 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
