import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import { SliderTrack } from '../../platform/SliderTrack';
import { Button } from '../Button';
import { FieldError } from '../FieldFrame';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
import { Sizes } from '../theme/sizes';
import { unbroken } from '../unbroken';
import { FieldPlace } from './FieldPlace';
import type { FormField } from './FormField';
import { type Wording, word } from './wording';

/** What can be chosen. Equal ends leave no choice. */
export interface Range {
  least: number;
  most: number;
  step: number;
}

interface Props {
  /** 0 while nothing is chosen. */
  field: FormField<number>;
  label: Wording;
  range: Range;
  /** A value in words. */
  words: (value: number) => string;
  /** After another value has been stored. */
  onChanged?: (value: number) => void;
}

/** A value on a line. The buttons beside it go one step, so that every value can be reached exactly. */
export const SliderField = observer(function SliderField({ field, label, range, words, onChanged }: Props) {
  const { least, most, step } = range;
  const { value } = field;
  const isFixed = least === most;
  const choose = (wanted: number) => {
    const chosen = Math.min(most, Math.max(least, wanted));
    if (chosen === value) return;
    field.change(chosen);
    onChanged?.(chosen);
  };
  const shown = value ? words(value) : t('LABEL_CHOOSE');
  const stepButton = (sign: 'add' | 'remove', by: number) => (
    <Button
      label={`${t(sign === 'add' ? 'slider_more' : 'slider_less')}: ${word(label)}`}
      action={() => choose(value ? value + by : least)}
      disabled={isFixed}
      buttonSpamAble
      buttonStyle={styles.step}
    >
      <Icon
        iconType="material"
        iconName={sign}
        iconSize={24}
        iconColor={isFixed ? Colors.SOFT_GREY : Colors.BUTTON_V2_BLUE}
      />
    </Button>
  );
  return (
    <FieldPlace field={field}>
      <View style={styles.title}>
        <Text textLabel={word(label)} textSize={Sizes.fnt_4} />
        <View aria-live="polite" style={styles.value}>
          <Text
            textLabel={unbroken(shown)}
            textSize={value ? Sizes.fnt_8 : Sizes.fnt_4}
            textFontWeight={value ? 'bold' : 'normal'}
            textColor={value ? Colors.MAIN_PRIMARY : Colors.SOFT_GREY}
          />
        </View>
      </View>
      <View style={styles.row}>
        {stepButton('remove', -step)}
        <View style={styles.track}>
          <SliderTrack
            label={word(label)}
            words={shown}
            value={value || least}
            least={least}
            most={most}
            step={step}
            disabled={isFixed}
            color={legible(Colors.BUTTON_V2_BLUE)}
            onChange={choose}
          />
        </View>
        {stepButton('add', step)}
      </View>
      <View style={styles.ends}>
        <Text textLabel={unbroken(words(least))} textSize={Sizes.fnt_3} />
        <Text textLabel={unbroken(words(most))} textSize={Sizes.fnt_3} />
      </View>
      <FieldError error={field.error} />
    </FieldPlace>
  );
});

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  value: { marginLeft: 'auto', minHeight: 34 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  step: {
    width: 44,
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
  },
  track: { flex: 1 },
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, marginHorizontal: 56 },
});
