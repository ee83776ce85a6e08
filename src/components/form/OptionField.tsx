import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { FieldError } from '../parts/FieldFrame';
import { RadioV2 } from '../parts/Radio';
import { TextPlaceHolder } from '../parts/TextPlaceHolder';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
import { Sizes } from '../theme/sizes';
import { FieldPlace } from './FieldPlace';
import type { FormField } from './FormField';
import { type Wording, word } from './wording';

interface Props {
  field: FormField<string>;
  label: Wording;
  /** Two or three; more belong in a SelectField. */
  options: readonly { value: string; label: Wording }[];
  /** After the choice has been stored. */
  onChanged?: (value: string) => void;
}

/** A few options side by side, of which one holds. */
export const OptionField = observer(function OptionField({ field, label, options, onChanged }: Props) {
  if (field.locked) {
    const chosen = options.find(option => option.value === field.value);
    return <TextPlaceHolder locked textTitle={word(label)} textLabel={word(chosen?.label)} />;
  }
  return (
    <FieldPlace field={field} isOpen={!field.value}>
      <View style={styles.field}>
        <Text textLabel={word(label)} kind="small" />
        <View style={styles.options} role="radiogroup" aria-label={word(label)}>
          {options.map(option => {
            const chosen = option.value === field.value;
            return (
              <RadioV2
                key={option.value}
                toggleStatus={chosen}
                action={() => {
                  field.change(option.value);
                  onChanged?.(option.value);
                }}
                label={word(option.label)}
                style={[styles.option, chosen && styles.chosen, !!field.error && styles.wrong]}
              >
                <Icon
                  iconType="material"
                  iconName={chosen ? 'radio-button-checked' : 'radio-button-unchecked'}
                  iconSize={24}
                  iconColor={chosen ? Colors.BUTTON_V2_BLUE : Colors.SOFT_GREY}
                />
                <Text
                  textLabel={word(option.label)}
                  kind="body"
                  textFontWeight={chosen ? '500' : 'normal'}
                  textColor={chosen ? Colors.MAIN_PRIMARY : Colors.TEXT}
                  textStyle={styles.text}
                />
              </RadioV2>
            );
          })}
        </View>
        <FieldError error={field.error} />
      </View>
    </FieldPlace>
  );
});

const styles = StyleSheet.create({
  field: { gap: 6 },
  options: { flexDirection: 'row', gap: 12 },
  option: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: Sizes.bdr_rds_1,
    borderWidth: Sizes.BORDER_WIDTH_V2,
    borderColor: Colors.SOFT_GREY,
  },
  chosen: { borderColor: legible(Colors.BUTTON_V2_BLUE) },
  wrong: { borderColor: Colors.DARK_RED },
  text: { flexShrink: 1 },
});
