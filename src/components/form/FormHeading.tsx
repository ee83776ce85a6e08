import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Image } from '../Image';
import { Text } from '../Text';
import { type Wording, word } from './wording';

interface Props {
  text: Wording;
  /** Above the text, both then in the middle. */
  picture?: ImageSourcePropType;
}

/** What the fields below it are about. */
export const FormHeading = ({ text, picture }: Props) => (
  <View style={picture ? styles.middle : styles.title}>
    {picture && <Image imageSource={picture} imageStyle={styles.picture} />}
    <Text textLabel={word(text)} role="heading" />
  </View>
);

const styles = StyleSheet.create({
  // Nearer to what follows than to what was before.
  title: { marginTop: 8, marginBottom: -4 },
  middle: { alignItems: 'center', gap: 12 },
  picture: { width: 120, height: 120 },
});
