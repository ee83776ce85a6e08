import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { modalStore } from '../../core/stores/modalStore';
import { ButtonV3 } from '../ButtonV2';
import { Image } from '../Image';
import { Modal } from '../Modal';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Sizes } from '../theme/sizes';
import { closePopUps } from './closePopUps';

const hide = () => {
  modalStore.alertV2PopUp = false;
};

function accept() {
  hide();
  modalStore.button1Action();
}

const Alert = observer(function AlertWithIconV2({ imageClose = hide }: { imageClose?: () => void }) {
  const { alertV2Image: picture, alertV2Title: title, alertV2Description: description, button1Text } = modalStore;
  const side = modalStore.bigIcon ? 250 : 100;
  return (
    <Modal
      modalVisible={modalStore.alertV2PopUp}
      modalClose={imageClose}
      modalBack={closePopUps}
      width="80%"
      height="auto"
      modalStyle={styles.card}
      overlayColor="rgba(0, 0, 0, 0.5)"
      label={title || description}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {picture && <Image imageSource={picture} imageStyle={[styles.picture, { width: side }]} />}
        {title !== '' && (
          <Text
            role="heading"
            textLabel={title}
            textSize={Sizes.fnt_4}
            textFontWeight="bold"
            textFontAlign="center"
            textColor={Colors.DARK_BLACK}
          />
        )}
        {description !== '' && <Text textLabel={description} textSize={Sizes.fnt_4} textFontAlign="center" />}
      </ScrollView>
      {button1Text !== '' && <ButtonV3 textLabel={button1Text} action={accept} buttonStyle={styles.button} />}
    </Modal>
  );
});

/** A picture with a title, a text and perhaps a button. The root draws it. */
export const AlertWithIconV2 = Object.assign(Alert, { toggleShow: toggleIconAlert });

const styles = StyleSheet.create({
  card: { maxHeight: '90%', padding: 20, gap: 20 },
  content: { gap: 10, alignItems: 'center' },
  picture: { aspectRatio: 1, maxWidth: '100%', marginBottom: 10 },
  button: { minHeight: 48 },
});
