import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import { ButtonRow, type ButtonRowProps } from '../buttons/ButtonRow';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

export interface EmptyProps extends ButtonRowProps {
  /** What the server says about it. */
  note?: string;
  /** What it means, or what to try. */
  hint?: string;
}

/** Stands in an empty list, with the ways on. */
export const NothingThere = ({ note, hint, ...ways }: EmptyProps) => (
  <View style={styles.place}>
    <Icon iconType="material" iconName="announcement" iconSize={60} iconColor={Colors.BORDER_GREY} />
    <Text textLabel={t('no_data_message')} kind="title" />
    {[note, hint].filter(Boolean).map(text => (
      <Text key={text} textLabel={text} kind="body" textFontAlign="center" />
    ))}
    <View style={styles.ways}>
      <ButtonRow {...ways} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 32 },
  ways: { alignSelf: 'stretch' },
});
