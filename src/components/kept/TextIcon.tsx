/*
 * Shows a name with its value below it, underlined, and an optional icon at the left.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../Icon';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Sizes } from '../theme/sizes';
import { typeSizes } from '../theme/type';

interface Props {
  /**
   * An object whose fields are spread into Icon, not a bare string.
   */
  icon?: IconName;
  /**
   * Set after that spread, so it wins over a size in the icon itself.
   */
  iconSize?: number;
  textLabel?: string;
  textValue?: string;
  /**
   * Sizes the value as well as the name.
   */
  textLabelSize?: number;
  borderColor?: string;
  /**
   * Styles the outer row, not the texts.
   */
  textStyle?: StyleProp<ViewStyle>;
}

/** A value below its name, beside an icon. */
export const TextIcon = ({
  icon,
  iconSize = Sizes.fnt_5,
  textLabel = '',
  textValue = '',
  textLabelSize = typeSizes.title,
  borderColor = Colors.DARK_BLACK,
  textStyle,
}: Props) => (
  <View style={[styles.row, textStyle]}>
    <View style={styles.icon}>{icon && <Icon {...icon} iconSize={iconSize} />}</View>
    <View style={[styles.texts, { borderColor }]}>
      <Text textLabel={textLabel} textSize={textLabelSize} />
      <Text textLabel={textValue} textSize={textLabelSize} />
    </View>
  </View>
);

/**
 * The icon's column keeps its 20 points without an icon, so rows stacked together stay aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 20, alignItems: 'center' },
  texts: { flex: 1, borderBottomWidth: 1, paddingBottom: 4 },
});
