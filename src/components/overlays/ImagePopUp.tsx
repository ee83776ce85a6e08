import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { toggleImage } from '../../core/overlays/toggleImage';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { Image } from '../Image';
import { Modal } from '../Modal';
import { closePopUps } from './closePopUps';

const hide = () => {
  modalStore.imagePopUp = false;
};

const PopUp = observer(function ImagePopUp({ imageClose = hide }: { imageClose?: () => void }) {
  return (
    <Modal
      modalVisible={modalStore.imagePopUp}
      modalClose={imageClose}
      modalBack={closePopUps}
      width="90%"
      height="auto"
      modalStyle={styles.box}
      overlayColor="rgba(0, 0, 0, 0.5)"
      label={t('kit_picture')}
    >
      <Image imageSource={modalStore.imageURI || undefined} imageStyle={styles.picture} label={t('kit_picture')} />
      <Button label={t('kit_close')} action={imageClose} buttonStyle={styles.close}>
        <Icon iconType="material" iconName="close" iconSize={24} />
      </Button>
    </Modal>
  );
});

/** One picture, shown large. The root draws it. */
export const ImagePopUp = Object.assign(PopUp, { toggleImage });

const styles = StyleSheet.create({
  box: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '94%', height: '94%' },
  close: { position: 'absolute', top: 0, right: 0, justifyContent: 'center' },
});
