/*
 * Puts a picture of the caller's choice into a button pinned to the corner of the view around it;
 * what a press does is left to the caller.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { t } from '../../i18n/t';
import { Button } from '../buttons/Button';
import { Image } from '../Image';

interface Props {
  picture: ImageSourcePropType;
  size: number;
  action?: () => void;
}

/** The cross on the upper right corner of a card. */
export const CardCloseButton = ({ picture, size, action }: Props) => (
  <Button label={t('kit_close')} action={action} buttonStyle={styles.corner}>
    <Image imageSource={picture} imageStyle={{ width: size, height: size }} />
  </Button>
);

/**
 * Negative offsets push the button 14 beyond the top and right edges of the card.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', top: -14, right: -14, justifyContent: 'center' } });
