import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';

interface Props {
  verificationVisible?: boolean;
  verificationClose?: () => void;
  /** What is missing, if something else is. */
  verificationError?: string;
  action: () => void;
}

/** Sends a borrower who wants to buy to the data that are still missing. */
export const VerificationValidLender = ({
  verificationVisible,
  verificationClose,
  verificationError = t('VERIFICATION_VALID_LENDER_LABEL'),
  action,
}: Props) => (
  <Dialog
    visible={verificationVisible}
    close={verificationClose}
    title={verificationError}
    button={{ label: t('VERIFICATION_VALID_LENDER_ACCEPT'), action }}
  />
);
