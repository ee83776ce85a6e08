import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import type { MaterialIcon } from '../../components/headers/GlyphButton';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';

interface Props {
  icon: MaterialIcon;
  /** In base64; stands in place of the icon. */
  picture?: string;
  title: string;
  description?: string;
  action: () => void;
}

/** One way to reach the service. */
export const HelpRow = ({ icon, picture, title, description, action }: Props) => (
  <Button action={action} highlight buttonStyle={styles.row}>
    <View style={styles.sign}>
      {picture ? (
        <Image imageSource={{ uri: `data:image/jpeg;base64,${picture}` }} imageStyle={styles.picture} />
      ) : (
        <Icon iconType="material" iconName={icon} iconSize={26} iconColor={Colors.BUTTON_V2_BLUE} />
      )}
    </View>
    <View style={styles.text}>
      <Text textLabel={title} textSize={Sizes.fnt_4} textColor={Colors.MAIN_PRIMARY} />
      {description ? <Text textLabel={description} textSize={Sizes.fnt_3} /> : null}
    </View>
    <Icon iconType="material" iconName="chevron-right" iconSize={24} iconColor={Colors.SOFT_GREY} />
  </Button>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.SHADE_GREY,
  },
  sign: { width: 32, alignItems: 'center' },
  picture: { width: 32, height: 32 },
  text: { flex: 1, gap: 2 },
});
