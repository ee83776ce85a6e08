import type { ReactNode } from 'react';
import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';

interface Props {
  modalVisible?: boolean;
  /** A tap outside and the back key. Without it only the buttons close the dialog. */
  modalClose?: () => void;
  /** Each button shows when it has something to do. */
  actionAccept?: () => void;
  actionDecline?: () => void;
  acceptText?: string;
  declineText?: string;
  /** false: fast presses of the accept button count once. */
  modalSpamAble?: boolean;
  /** The accept button is grey and deaf. */
  disabled?: boolean;
  children?: ReactNode;
}

/** A question with content and buttons of the screen's own. */
export const ConfirmationModal = ({
  modalVisible,
  modalClose,
  actionAccept,
  actionDecline,
  acceptText = t(actionDecline ? 'VERIFICATION_VALID_PIN_ACCEPT' : 'VERIFICATION_VALID_PIN_ACCEPT_OK'),
  declineText = t('VERIFICATION_VALID_PIN_DECLINE'),
  modalSpamAble = true,
  disabled,
  children,
}: Props) => (
  <Dialog
    visible={modalVisible}
    close={modalClose}
    button={actionAccept && { label: acceptText, action: actionAccept, spamAble: modalSpamAble, disabled }}
    second={actionDecline && { label: declineText, action: actionDecline }}
  >
    {children}
  </Dialog>
);

export const ConfirmationModalBank = (props: Props) => (
  <ConfirmationModal
    acceptText={t('VERIFICATION_VALID_BANK_ACCEPT')}
    declineText={t('VERIFICATION_VALID_BANK_DECLINE')}
    {...props}
  />
);
