/*
 * Feeds the question or alert held in modalStore into the confirmation modal. Being an observer,
 * it redraws when the store takes up another message. Each way of closing goes through
 * closeConfirmation, which gets the chosen action, or nothing when the user taps outside.
 */
import { observer } from 'mobx-react-lite';
import { closeConfirmation } from '../../core/overlays/confirmationQueue';
import { modalStore } from '../../core/stores/modalStore';
import { Text } from '../Text';
import { Sizes } from '../theme/sizes';
import { ConfirmationModal } from './ConfirmationModal';

/** Back answers no question and dismisses no alert. */
const ignoreBack = () => {};

/** The app's one question or alert that any code can open with `CustomAlert` or `ToggleConfirmation`. */
export const GlobalConfirmation = observer(function GlobalConfirmation() {
  // A null decline action marks an alert: it gets no decline handler and a tap outside does not
  // close it.
  const { confirmationText: text, confirmationDeclineAction: decline, confirmationOption: option } = modalStore;
  const closesOutside = decline !== null && option.declineAble;
  // The accept action is read from the store at the moment of the press, the decline action when
  // this was drawn. Pieces of a text are keyed by their words, so two pieces of one message must
  // differ.
  return (
    <ConfirmationModal
      modalVisible={modalStore.confirmationModal}
      modalStyle={{ height: modalStore.confirmationStyle.height }}
      modalClose={closesOutside ? () => closeConfirmation() : undefined}
      modalBack={ignoreBack}
      actionAccept={() => closeConfirmation(modalStore.confirmationAction)}
      actionDecline={decline ? () => closeConfirmation(decline) : undefined}
    >
      <Text
        role="alert"
        textSize={Sizes.fnt_3}
        textFontAlign="center"
        textLabel={
          typeof text === 'string'
            ? text
            : text.map(piece => (
                <Text
                  key={piece.text}
                  textLabel={piece.text}
                  textSize={piece.title ? Sizes.fnt_4 : Sizes.fnt_3}
                  textFontWeight={piece.title ? 'bold' : 'normal'}
                />
              ))
        }
      />
    </ConfirmationModal>
  );
});
