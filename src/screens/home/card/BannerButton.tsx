import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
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

/** A whole picture as a button, as wide as its place. */
export const BannerButton = ({ picture, aspectRatio, label, action }: Props) => (
  <Button label={label} action={action}>
    <View style={[styles.frame, { aspectRatio }]}>
      <Image imageSource={picture} imageStyle={styles.picture} />
    </View>
  </Button>
);

const styles = StyleSheet.create({ frame: { flex: 1 }, picture: { width: '100%', height: '100%' } });
