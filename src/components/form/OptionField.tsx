import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '../FieldFrame';
import { RadioV2 } from '../Radio';
import { Text } from '../Text';
import { TextPlaceHolderV2 } from '../TextPlaceHolder';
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
}

/** A few options side by side, of which one holds. */
export const OptionField = observer(function OptionField({ field, label, options }: Props) {
  if (field.locked) {
    const chosen = options.find(option => option.value === field.value);
    return <TextPlaceHolderV2 locked textTitle={word(label)} textLabel={word(chosen?.label)} />;
  }
  return (
    <FieldPlace field={field}>
      <FieldFrame label={word(label)} error={field.error}>
        <View style={styles.options} role="radiogroup" aria-label={word(label)}>
          {options.map(option => {
            const chosen = option.value === field.value;
            return (
              <RadioV2
                key={option.value}
                toggleStatus={chosen}
                action={() => field.change(option.value)}
                label={word(option.label)}
                style={[styles.option, chosen && styles.chosen]}
              >
                <Text
                  textLabel={word(option.label)}
                  textSize={Sizes.fnt_4}
                  textFontWeight={chosen ? '500' : 'normal'}
                  textColor={chosen ? Colors.WHITE : Colors.TEXT}
                />
              </RadioV2>
            );
          })}
        </View>
      </FieldFrame>
    </FieldPlace>
  );
});

const blue = legible(Colors.BUTTON_V2_BLUE);
const styles = StyleSheet.create({
  options: { flex: 1, flexDirection: 'row', alignSelf: 'stretch', marginHorizontal: -4, paddingVertical: 6, gap: 6 },
  option: { flex: 1, justifyContent: 'center', borderRadius: 7, borderWidth: 1, borderColor: Colors.SHADE_GREY },
  chosen: { backgroundColor: blue, borderColor: blue },
});
