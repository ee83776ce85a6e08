import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { Icon } from './Icon';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

interface Props {
  /** An icon or a picture. */
  sign?: ReactNode;
  title: string;
  text?: string;
  action: () => void;
}

/** One of several ways on, from edge to edge. */
export const ListRow = ({ sign, title, text, action }: Props) => (
  <Button action={action} highlight buttonStyle={styles.row}>
    {sign && <View style={styles.sign}>{sign}</View>}
    <View style={styles.words}>
      <Text textLabel={title} textSize={Sizes.fnt_4} textColor={Colors.MAIN_PRIMARY} />
      {text ? <Text textLabel={text} textSize={Sizes.fnt_3} /> : null}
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
  sign: { minWidth: 32, alignItems: 'center' },
  words: { flex: 1, gap: 2 },
});
