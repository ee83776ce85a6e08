import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { TextButton } from '../../components/buttons/TextButton';
import { Dialog } from '../../components/Dialog';
import type { FormField } from '../../components/form/FormField';
import { Icon } from '../../components/Icon';
import { LabelledInput } from '../../components/parts/LabelledInput';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { t } from '../../i18n/t';

/** Who recommended the app: a link, and a sheet for the number. The sheet opens by itself for a refused one. */
export const ReferrerField = observer(function ReferrerField({ field }: { field: FormField<string> }) {
  const texts = borrowerStore.referenceConfig;
  const [typed, setTyped] = useState<string>();
  const { calls, value } = field;
  const open = () => setTyped(value);
  const close = () => setTyped(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each call of the form opens the sheet once
  useEffect(() => {
    if (calls) open();
  }, [calls]);

  return (
    <>
      <Button action={open} buttonStyle={styles.link}>
        <Icon
          iconName={value ? 'check-circle' : 'user-plus'}
          iconSize={Sizes.fnt_5}
          iconColor={value ? legible(Colors.LIGHT_GREEN) : Colors.SOFT_GREY}
        />
        <Text
          textLabel={value ? `${texts.referenceBy} ${value}` : texts.referenceBy}
          kind="small"
          textColor={Colors.BUTTON_V2_BLUE}
          textFontWeight="500"
        />
      </Button>
      <Dialog
        visible={typed !== undefined}
        close={close}
        showCross
        title={texts.title}
        button={{
          label: texts.done,
          action: () => {
            field.change(typed ?? '');
            close();
          },
        }}
      >
        <LabelledInput
          inputLabel={texts.hover}
          inputPlaceholderLabel={texts.hover}
          inputType="phone-pad"
          inputLength={13}
          inputValue={typed}
          inputLabelError={typed === value ? field.error : undefined}
          action={setTyped}
        />
        {typed ? <TextButton text={t('LABEL_GLOBAL_DELETE')} action={() => setTyped('')} style={styles.clear} /> : null}
        {texts.detail.map(line => (
          <Text key={line} textLabel={`- ${line}`} kind="small" />
        ))}
      </Dialog>
    </>
  );
});

const styles = StyleSheet.create({
  clear: { alignSelf: 'flex-end' },
  link: { alignSelf: 'flex-end', gap: 8, marginVertical: -12 },
});
