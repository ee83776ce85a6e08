/*
 * Offers three ways to ask for a day: an icon, a picture and a bar with two halves. Each calls
 * `chooseDay` and leaves the outcome to the callbacks in the choice, so no component here keeps a
 * date. The icon and the picture also give a form a handle through `ref`, by which it can open the
 * picker without a tap.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import { openDialogs } from '../../platform/dialogs/openDialogs';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { Image } from '../Image';
import { chooseDay, type DayChoice } from '../parts/chooseDay';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { legible } from '../theme/legible';

/** Lets a form open the picker, or close it where the app draws it. */
export interface Toggle {
  toggleDatePicker: (isShown: boolean) => void;
}

function useToggle(ref: Ref<Toggle> | undefined, choice: DayChoice) {
  // There is no dependency list, so the handle is renewed after every render and opens the picker
  // with the latest choice, not the one from the first render.
  useImperativeHandle(ref, () => ({
    toggleDatePicker(isShown) {
      // Closing goes by the list of open dialogs, not by who opened them: the first one of kind
      // "date" is answered with undefined in place of a day. If none is listed, nothing happens.
      const shown = openDialogs.list().find(({ kind }) => kind === 'date');
      if (isShown) void chooseDay(choice);
      else if (shown) openDialogs.answer(shown, undefined);
    },
  }));
}

interface DatepickerProps extends DayChoice {
  ref?: Ref<Toggle>;
  /** false: only the form can open the picker. */
  editable?: boolean;
  /** 0 draws no icon. */
  iconSize?: number;
  iconColor?: string;
  label?: string;
}

/** A calendar icon that asks for a day. */
export function Datepicker({
  ref,
  editable = true,
  iconSize = 24,
  iconColor = Colors.DARK_BLACK,
  label,
  ...choice
}: DatepickerProps) {
  // Must stand before the early return: hooks have to run on every render, and with `iconSize` 0
  // the handle is the only way to open the picker.
  useToggle(ref, choice);
  if (iconSize === 0) return null;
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
export function DatepickerNew({ ref, label, ...choice }: Omit<DatepickerProps, 'editable' | 'iconSize' | 'iconColor'>) {
  useToggle(ref, choice);
  return (
    <Button action={() => void chooseDay(choice)} label={label ?? t('LABEL_GLOBAL_SELECT')}>
      <Image imageSource={Images.IconDatePicker} imageStyle={{ width: 40, height: 40 }} />
    </Button>
  );
}

interface FromToProps {
  /** The chosen dates as text, or what to choose. */
  fromLabel?: string;
  toLabel?: string;
  /**
   * Gets the chosen day as a number, while the labels above are text. The screen turns one into
   * the other and passes it back in.
   */
  actionFrom?: (time: number) => void;
  actionTo?: (time: number) => void;
}

/** Both ends of a period, in one bar. */
export function DatepickerFromTo({ fromLabel = '', toLabel = '', actionFrom, actionTo }: FromToProps) {
  // Each half asks with its own callback alone. A label changes only when the screen passes a new
  // one.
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

/**
 * Shared by the left half and the tip, so that the two look like one shape.
 */
const blue = legible(Colors.BUTTON_V2_BLUE);
/**
 * `tip` is a triangle made of borders: the box has no width, its top and bottom borders are
 * transparent, and the left one forms a point 20 wide. Its height is 25 + 25 = 50, the height of
 * the bar, so a change to one needs a change to the other.
 */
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
