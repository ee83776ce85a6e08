/*
 * Draws the logo at the left and, once `tkb` is there, the rate at the right as a button. Rate and
 * explanation are separate fields of `informationStoreBorrower` and may arrive at different times.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { tell } from '../../core/dialogs';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { Button } from '../buttons/Button';
import { Image } from '../Image';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';

/** The product's name, and the share of loans repaid in time; a tap explains it once the explanation has loaded. */
export const HeaderTKB = observer(function HeaderTKB() {
  // Both are read while drawing, so the observer redraws when either changes and the button's
  // action gets the new `tkbInfo`. Until then a tap finds null and opens nothing.
  const { tkb, tkbInfo } = informationStoreBorrower;
  return (
    <View style={styles.bar}>
      <Image imageSource={Images.KelvoraLogoWhite} imageStyle={styles.logo} label="Kelvora" />
      {tkb !== null && (
        <Button action={() => tkbInfo && tell(tkbInfo)}>
          <Text textLabel={String(tkb)} kind="small" strong textColor={Colors.WHITE} />
        </Button>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    height: 60,
    paddingHorizontal: 16,
  },
  logo: { width: 130, height: 40, flexShrink: 1 },
});
