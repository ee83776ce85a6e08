import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Button } from '../../../components/Button';
import { Image } from '../../../components/Image';

interface Props {
  picture: ImageSourcePropType;
  /** Width to height. */
  aspectRatio: number;
  /** The words of the picture. */
  label: string;
  action: () => void;
}

/** A whole picture as a button. */
export const BannerButton = ({ picture, aspectRatio, label, action }: Props) => (
  <Button label={label} action={action}>
    <Image imageSource={picture} imageStyle={[styles.picture, { aspectRatio }]} />
  </Button>
);

const styles = StyleSheet.create({ picture: { flex: 1, height: undefined } });
