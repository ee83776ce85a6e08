import { StyleSheet, View } from 'react-native';
import { Image } from '../Image';
import { Images } from '../theme/images';

/** The product's name and sign, above the ways to sign in. */
export const HeaderKelvoraLogo = () => (
  <View style={styles.column}>
    <Image imageSource={Images.KelvoraLogoSide} imageStyle={styles.logo} label="Kelvora" />
  </View>
);

const styles = StyleSheet.create({ column: { flex: 1 }, logo: { flex: 1, width: 150, maxHeight: 150 } });
