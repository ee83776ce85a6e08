import { t } from '../../i18n/t';
import { QuestionModal } from './QuestionModal';

interface Props {
  verificationVisible?: boolean;
  verificationClose?: () => void;
  actionYes?: () => void;
  actionNo?: () => void;
}

/** Asks a borrower without a PIN whether to create one. */
export const VerificationPIN = ({ verificationVisible, verificationClose, actionYes, actionNo }: Props) => (
  <QuestionModal
    visible={verificationVisible}
    close={verificationClose}
    text={t('VERIFICATION_VALID_PIN_LABEL')}
    choices={[
      { label: t('VERIFICATION_VALID_PIN_DECLINE'), action: actionNo },
      { label: t('VERIFICATION_VALID_PIN_ACCEPT'), action: actionYes },
    ]}
  />
);
