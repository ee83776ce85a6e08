import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import { SliderTrack } from '../../platform/drawing/SliderTrack';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { FieldError } from '../parts/FieldFrame';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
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
  /** In the value's place until one is chosen. */
  unchosen?: string;
  /** Both ends in other words. */
  ends?: readonly [least: string, most: string];
  /** After another value has been stored. */
  onChanged?: (value: number) => void;
}

/**
 * A value on a line. The buttons beside it go one step, so that every value can be reached exactly. What changes with
 * each step are parts of their own: the marker keeps up with the finger when nothing else is drawn.
 */
export const SliderField = observer(function SliderField({
  field,
  label,
  range,
  words,
  unchosen,
  ends,
  onChanged,
}: Props) {
  const { least, most, step } = range;
  const isFixed = least === most;
  const choose = (wanted: number) => {
    // Down from an end that lies between two steps, it goes on with the steps.
    const onStep = step ? least + Math.round((wanted - least) / step) * step : wanted;
    const chosen = Math.min(most, Math.max(least, onStep));
    if (chosen === field.value) return;
    field.change(chosen);
    onChanged?.(chosen);
  };
  const stepButton = (sign: 'add' | 'remove', by: number) => (
    <Button
      label={`${t(sign === 'add' ? 'slider_more' : 'slider_less')}: ${word(label)}`}
      action={() => choose(field.value ? field.value + by : least)}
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
        <Text textLabel={word(label)} kind="body" />
        <Chosen field={field} words={words} unchosen={unchosen} />
      </View>
      <View style={styles.row}>
        {stepButton('remove', -step)}
        <Marker field={field} label={label} range={range} words={words} unchosen={unchosen} choose={choose} />
        {stepButton('add', step)}
      </View>
      <View style={styles.ends}>
        <Text textLabel={unbroken(ends?.[0] ?? words(least))} kind="small" />
        <Text textLabel={unbroken(ends?.[1] ?? words(most))} kind="small" textStyle={styles.most} />
      </View>
      <FieldError error={field.error} />
    </FieldPlace>
  );
});

type Value = Pick<Props, 'field' | 'words' | 'unchosen'>;

const shown = ({ field: { value }, words, unchosen = t('LABEL_CHOOSE') }: Value) => (value ? words(value) : unchosen);

const Chosen = observer(function Chosen(props: Value) {
  const { value } = props.field;
  return (
    <View aria-live="polite" style={styles.value}>
      <Text
        textLabel={unbroken(shown(props))}
        kind={value ? 'large' : 'body'}
        textColor={value ? undefined : Colors.SOFT_GREY}
      />
    </View>
  );
});

const Marker = observer(function Marker({ choose, ...props }: Props & { choose: (value: number) => void }) {
  const { field, label, range } = props;
  return (
    <View style={styles.track}>
      <SliderTrack
        {...range}
        label={word(label)}
        words={shown(props)}
        value={field.value || range.least}
        disabled={range.least === range.most}
        color={legible(Colors.BUTTON_V2_BLUE)}
        onChange={choose}
      />
    </View>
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
  // At its end, also on a line of its own.
  most: { marginLeft: 'auto' },
});
