import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';

interface Props {
  verificationVisible?: boolean;
  verificationClose?: () => void;
  actionYes: () => void;
}

/** Sends a borrower who wants to buy to the data that are still missing. */
export const VerificationValidLender = ({ verificationVisible, verificationClose, actionYes }: Props) => (
  <Dialog
    visible={verificationVisible}
    close={verificationClose}
    title={t('VERIFICATION_VALID_LENDER_LABEL')}
    button={{ label: t('VERIFICATION_VALID_LENDER_ACCEPT'), action: actionYes }}
  />
);
