/*
 * Shows the icon alert from what modalStore holds: the flag opens it, and the picture, texts and
 * button are read while drawing, so a change in the store redraws it. The root needs to draw it
 * once; other code opens it through toggleShow.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';
import { Image } from '../Image';
import { Text } from '../Text';
import { closePopUps } from './closePopUps';

/**
 * Lowers the flag alone; picture and texts stay in the store.
 */
const hide = () => {
  modalStore.alertV2PopUp = false;
};

/**
 * Hiding comes first, so that an action which opens this same alert again is not undone by it.
 */
function accept() {
  hide();
  modalStore.button1Action();
}

const Alert = observer(function AlertWithIconV2({ imageClose = hide }: { imageClose?: () => void }) {
  const { alertV2Image: picture, alertV2Title: title, alertV2Description: description, button1Text } = modalStore;
  const side = modalStore.bigIcon ? 200 : 88;
  // Without a text for the button it says close and runs imageClose. With one it runs accept,
  // which hides the alert through the store and does not call imageClose.
  return (
    <Dialog
      visible={modalStore.alertV2PopUp}
      hidesKeyboard
      close={imageClose}
      back={closePopUps}
      label={title || description}
      button={button1Text ? { label: button1Text, action: accept } : { label: t('kit_close'), action: imageClose }}
    >
      {picture && <Image imageSource={picture} imageStyle={[styles.picture, { width: side }]} />}
      {title !== '' && <Text role="heading" textLabel={title} textFontAlign="center" />}
      {description !== '' && <Text textLabel={description} kind="body" textFontAlign="center" />}
    </Dialog>
  );
});

/** A picture with a title, a text and a button. The root draws it. */
export const AlertWithIconV2 = Object.assign(Alert, { toggleShow: toggleIconAlert });

const styles = StyleSheet.create({ picture: { aspectRatio: 1, maxWidth: '100%', alignSelf: 'center' } });
