/*
 * Shows a dialog with one hidden field and one button, and keeps no state of its own. The caller
 * owns visibility, text and error: typing goes out through `actionInput` and has to come back as
 * `inputValue`.
 */
import { t } from '../i18n/t';
import { Dialog } from './Dialog';
import { LabelledInput } from './parts/LabelledInput';

interface Props {
  popUpVisible?: boolean;
  /** What is asked for. */
  inputLabel: string;
  inputValue?: string;
  actionInput: (text: string) => void;
  /**
   * Null and undefined both mean no error; null is turned into undefined before it reaches the
   * field.
   */
  inputError?: string | null;
  /**
   * Left out, it is looked up with `t` at each render.
   */
  labelNext?: string;
  buttonAction: () => void;
  popUpClose: () => void;
}

/** Asks for the account's password before something that matters. */
export const InputTextPasswordPopup = ({
  popUpVisible = false,
  inputLabel,
  inputValue = '',
  actionInput,
  inputError,
  labelNext = t('next_button'),
  buttonAction,
  popUpClose,
}: Props) => (
  <Dialog
    visible={popUpVisible}
    close={popUpClose}
    showCross
    title={inputLabel}
    button={{ label: labelNext, action: buttonAction }}
  >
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
  </Dialog>
);
