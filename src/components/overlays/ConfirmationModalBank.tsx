import { t } from '../../i18n/t';
import { ConfirmationModal, type ConfirmationModalProps } from './ConfirmationModal';

/** A question of the partner bank. */
export const ConfirmationModalBank = (props: ConfirmationModalProps) => (
  <ConfirmationModal
    acceptText={t('VERIFICATION_VALID_BANK_ACCEPT')}
    declineText={t('VERIFICATION_VALID_BANK_DECLINE')}
    {...props}
  />
);
