import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../components/Icon';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { legible } from '../../../components/theme/legible';
import { Sizes } from '../../../components/theme/sizes';

interface Props {
  /** The coloured band at the top. */
  title?: string;
  color?: string;
  icon?: Extract<IconName, { iconType: 'material' }>['iconName'];
  children: ReactNode;
}

/** White paper over the home's dark ground. */
export const HomeCard = ({ title, color = Colors.RED, icon, children }: Props) => (
  <View style={styles.card}>
    {title !== undefined && (
      <View style={[styles.band, { backgroundColor: legible(color) }]}>
        <Icon iconType="material" iconName={icon} iconSize={24} iconColor={Colors.WHITE} />
        <Text role="heading" textLabel={title} textSize={Sizes.fnt_2} textFontWeight="bold" textStyle={styles.title} />
      </View>
    )}
    <View style={styles.body}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    backgroundColor: Colors.WHITE,
  },
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  title: { flex: 1, color: Colors.WHITE },
  body: { padding: 16 },
});
