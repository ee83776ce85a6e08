/*
 * Shows the picture held in modalStore in a box of the picture's own proportions. The size of a
 * picture with an address is looked up after it opens, so the box begins as a square and changes
 * shape when the answer comes. A tap outside and the button run imageClose, while the back key
 * runs closePopUps.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { toggleImage } from '../../core/overlays/toggleImage';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { pictureSize } from '../../platform/camera/picture';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { Image } from '../Image';
import { Modal } from '../parts/Modal';
import { closePopUps } from './closePopUps';

/**
 * Lowers the flag alone; the picture stays in the store.
 */
const hide = () => {
  modalStore.imagePopUp = false;
};

/** Width by height of a picture; a square until that is known. */
function useShape(source: ImageSourcePropType | ''): number {
  // Bundled pictures, lists of sources and the empty string have no address, so they keep the
  // square.
  const address = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  // The address is kept beside the shape to tell which picture the shape belongs to.
  const [known, setKnown] = useState<{ address: string; shape: number }>();
  useEffect(() => {
    if (!address) return;
    // A failed lookup is swallowed and the box stays square. A photo of 3000 by 4000 gives 0.75.
    pictureSize(address).then(
      ({ width, height }) => setKnown({ address, shape: width / height }),
      () => {},
    );
  }, [address]);
  // A shape found for another address does not count, so a new picture never opens in the
  // proportions of the one before.
  return known && known.address === address ? known.shape : 1;
}

const PopUp = observer(function ImagePopUp({ imageClose = hide }: { imageClose?: () => void }) {
  // Phones take tall photos, which a square would show smaller than the page does.
  const shape = useShape(modalStore.imagePopUp ? modalStore.imageURI : '');
  return (
    <Modal
      modalVisible={modalStore.imagePopUp}
      modalClose={imageClose}
      modalBack={closePopUps}
      width="90%"
      height="auto"
      modalStyle={[styles.box, { aspectRatio: shape }]}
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
  box: { maxHeight: '85%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '94%', height: '94%' },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'white',
  },
});
