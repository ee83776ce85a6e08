/*
 * A controlled search box: the text lives with the caller, edits go out through `change`, and the
 * result comes back as `text`. The clear button sends an empty string the same way and is rendered
 * only while there is something to clear. Focus is the one thing kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../i18n/t';
import { Button } from './buttons/Button';
import { Icon } from './Icon';
import { InputText } from './parts/InputText';
import { Colors } from './theme/colors';
import { legible } from './theme/legible';
import { Sizes } from './theme/sizes';
import { typeSizes } from './theme/type';

interface Props {
  text: string;
  change: (text: string) => void;
  /** What can be found; shown while nothing is typed. */
  hint?: string;
  autoFocus?: boolean;
}

/** Narrows a list down. Its round ends tell it from the fields of a form. */
export function SearchField({ text, change, hint = t('kit_search'), autoFocus }: Props) {
  // Follows the field's focus and blur callbacks, and does no more than switch the border's
  // colour.
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      <Icon iconType="material" iconName="search" iconSize={22} iconColor={Colors.SOFT_GREY} />
      <InputText
        inputValue={text}
        action={change}
        inputAutoFocus={autoFocus}
        inputReturnKeyType="search"
        inputTextSize={typeSizes.body}
        inputPlaceholder={hint}
        inputFocus={() => setIsFocused(true)}
        inputBlur={() => setIsFocused(false)}
        inputStyle={styles.field}
      />
      {text !== '' && (
        <Button action={() => change('')} label={t('kit_search_clear')} buttonStyle={styles.clear}>
          <Icon iconType="material" iconName="close" iconSize={22} iconColor={Colors.SOFT_GREY} />
        </Button>
      )}
    </View>
  );
}

/**
 * The radius of 26 is half the height of 52, which makes the ends full half circles. `minWidth: 0`
 * lets the field shrink, so a long text doesn't push the clear button out.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 52,
    paddingLeft: 16,
    borderWidth: Sizes.BORDER_WIDTH_V2,
    borderRadius: 26,
    borderColor: Colors.SOFT_GREY,
  },
  focused: { borderColor: legible(Colors.BUTTON_V2_BLUE) },
  field: { flex: 1, minWidth: 0 },
  clear: { justifyContent: 'center' },
});
