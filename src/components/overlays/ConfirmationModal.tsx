import { observer } from 'mobx-react-lite';
import { closeConfirmation } from '../../core/dialogs';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';
import { Text } from '../Text';

/** Back answers no question and dismisses no alert. */
const ignoreBack = () => {};

/** Longer than this a message is read, not seen. */
const TITLE_LENGTH = 90;

/** A short beginning says what happened, the paragraphs after it what to do now. */
const piecesOf = (message: string) =>
  message.split('\n\n').map((text, index) => ({ text, title: index === 0 && text.length <= TITLE_LENGTH }));

/** The app's one question or message, which any code opens with `ask` or `tell`. */
export const ConfirmationModal = observer(function ConfirmationModal() {
  const { confirmationText: text, confirmationDeclineAction: decline, confirmationOption: option } = modalStore;

  const closesOutside = decline !== null && option.declineAble;
  const pieces = typeof text === 'string' ? piecesOf(text) : text;
  const accept = () => closeConfirmation(modalStore.confirmationAction);
  return (
    <Dialog
      // Whoever taps away one message twice must not answer the next.
      key={modalStore.confirmationNumber}
      visible={modalStore.confirmationModal}
      hidesKeyboard
      close={closesOutside ? () => closeConfirmation() : undefined}
      back={ignoreBack}
      label={pieces.map(piece => piece.text).join(' ')}
      button={{
        label: t(decline ? 'VERIFICATION_VALID_PIN_ACCEPT' : 'VERIFICATION_VALID_PIN_ACCEPT_OK'),
        action: accept,
        spamAble: true,
      }}
      second={
        decline ? { label: t('VERIFICATION_VALID_PIN_DECLINE'), action: () => closeConfirmation(decline) } : undefined
      }
    >
      {pieces.map(piece => (
        <Text key={piece.text} role="alert" begins textLabel={piece.text} kind={piece.title ? 'title' : 'body'} />
      ))}
    </Dialog>
  );
});
