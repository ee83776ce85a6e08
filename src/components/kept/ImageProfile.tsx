/*
 * Lays out a round picture beside a welcome line and the name, which may take two lines.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import { Image } from '../Image';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

interface Props {
  /**
   * May be left out; the picture's grey ground then still marks its place.
   */
  fileImage?: ImageSourcePropType;
  name: string;
}

/** Greets a person by picture and name. */
export const ImageProfile = ({ fileImage, name }: Props) => (
  <View style={styles.row}>
    <Image imageSource={fileImage} imageStyle={styles.picture} imageResizeMode="cover" />
    <View style={styles.texts}>
      <Text textLabel={t('LABEL_GLOBAL_WELCOME')} kind="body" />
      <Text textLabel={name} kind="title" strong={false} textLines={2} />
    </View>
  </View>
);

/**
 * A radius of 40 is half of the 80 by 80 picture and makes it a circle. The row can grow beyond
 * its least height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 120,
    paddingHorizontal: 20,
    backgroundColor: Colors.WHITE,
  },
  picture: { width: 80, height: 80, borderRadius: 40, backgroundColor: Colors.SHADE_GREY },
  texts: { flex: 1 },
});
