import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { Image } from '../Image';
import { chooseDay, type DayChoice } from '../parts/chooseDay';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { legible } from '../theme/legible';

interface DatepickerProps extends DayChoice {
  editable?: boolean;
  iconSize?: number;
  iconColor?: string;
  label?: string;
}

/** A calendar icon that asks for a day. */
export function Datepicker({
  editable = true,
  iconSize = 24,
  iconColor = Colors.DARK_BLACK,
  label,
  ...choice
}: DatepickerProps) {
  return (
    <Button
      action={() => void chooseDay(choice)}
      disabled={!editable}
      label={label ?? t('LABEL_GLOBAL_SELECT')}
      buttonStyle={{ justifyContent: 'center' }}
    >
      <Icon iconName="calendar" iconSize={iconSize} iconColor={iconColor} />
    </Button>
  );
}

/** The same, with a picture. */
export const DatepickerNew = ({ label, ...choice }: Omit<DatepickerProps, 'editable' | 'iconSize' | 'iconColor'>) => (
  <Button action={() => void chooseDay(choice)} label={label ?? t('LABEL_GLOBAL_SELECT')}>
    <Image imageSource={Images.IconDatePicker} imageStyle={{ width: 40, height: 40 }} />
  </Button>
);

interface FromToProps {
  /** The chosen dates as text, or what to choose. */
  fromLabel?: string;
  toLabel?: string;
  actionFrom?: (time: number) => void;
  actionTo?: (time: number) => void;
}

/** Both ends of a period, in one bar. */
export function DatepickerFromTo({ fromLabel = '', toLabel = '', actionFrom, actionTo }: FromToProps) {
  return (
    <View style={styles.bar}>
      <Button action={() => void chooseDay({ action: actionFrom })} buttonStyle={[styles.half, styles.from]}>
        <Text textLabel={fromLabel} textColor={Colors.WHITE} kind="body" textStyle={styles.label} />
        <Icon iconName="calendar" iconSize={17} iconColor={Colors.WHITE} />
      </Button>
      <View style={styles.tip} />
      <Button action={() => void chooseDay({ action: actionTo })} buttonStyle={styles.half}>
        <Text textLabel={toLabel} kind="body" textStyle={styles.label} />
        <Icon iconName="calendar" iconSize={17} />
      </Button>
    </View>
  );
}

const blue = legible(Colors.BUTTON_V2_BLUE);
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 50,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: 10,
    overflow: 'hidden',
  },
  half: { flex: 1, height: '100%', paddingHorizontal: 12, gap: 8 },
  from: { backgroundColor: blue },
  label: { flex: 1 },
  tip: {
    width: 0,
    borderTopWidth: 25,
    borderBottomWidth: 25,
    borderLeftWidth: 20,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderLeftColor: blue,
  },
});
