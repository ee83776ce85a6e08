import { StyleSheet, View } from 'react-native';
import { t } from '../i18n/t';
import { Button } from './Button';
import { ButtonV3 } from './ButtonV2';
import { Icon } from './Icon';
import { LabelledInput } from './LabelledInput';
import { Modal } from './Modal';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

interface Props {
  popUpVisible?: boolean;
  /** What is asked for. */
  inputLabel: string;
  inputValue?: string;
  actionInput: (text: string) => void;
  inputError?: string | null;
  labelNext?: string;
  buttonAction: () => void;
  popUpClose: () => void;
}

/** Asks for the account's password before something that matters. */
export function InputTextPasswordPopup({
  popUpVisible = false,
  inputLabel,
  inputValue = '',
  actionInput,
  inputError,
  labelNext = t('next_button'),
  buttonAction,
  popUpClose,
}: Props) {
  return (
    <Modal modalVisible={popUpVisible} modalClose={popUpClose} width="88%" height="auto" label={inputLabel}>
      <View style={styles.content}>
        <View style={styles.head}>
          <Text textLabel={inputLabel} textSize={Sizes.fnt_4} textStyle={styles.question} role="heading" />
          <Button action={popUpClose} label={t('kit_close')} buttonStyle={styles.close}>
            <Icon iconType="material" iconName="close" iconSize={24} iconColor={Colors.SOFT_GREY} />
          </Button>
        </View>
        <LabelledInput
          inputPassword
          inputAutoFocus
          iconLeft={{ iconName: 'lock' }}
          inputLength={40}
          inputPlaceholderLabel={t('password')}
          inputValue={inputValue}
          action={actionInput}
          inputLabelError={inputError ?? undefined}
          autoComplete="current-password"
        />
        <ButtonV3 textLabel={labelNext} action={buttonAction} buttonRounded={10} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
  close: { justifyContent: 'center' },
});
