import { StyleSheet, View } from 'react-native';
import { Image } from './Image';
import { Page, type PageProps } from './Page';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Images } from './theme/images';

/** A page that tells of a programme, on a white panel that rises over its picture. */
export const ProgrammePage = ({ children, ...page }: PageProps) => (
  <Page look="navy" {...page}>
    <View style={styles.band}>
      <Image imageSource={Images.headBackground} imageResizeMode="cover" imageStyle={styles.picture} />
    </View>
    <View style={styles.panel}>
      <Text textLabel={page.title} kind="large" role="heading" />
      {children}
    </View>
  </Page>
);

const styles = StyleSheet.create({
  // From edge to edge, below the header.
  band: { marginTop: -16, marginHorizontal: -16 },
  picture: { width: '100%', height: 'auto', aspectRatio: 360 / 200 },
  panel: {
    gap: 16,
    marginTop: -24,
    marginHorizontal: -16,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.WHITE,
  },
});
