import { t } from '../../i18n/t';
import { QuestionModal } from './QuestionModal';

interface Props {
  verificationVisible?: boolean;
  verificationClose?: () => void;
  /** "Daftar": registers. */
  actionYes: () => void;
  /** "Login": signs in. */
  actionNo: () => void;
}

/** Stops a guest at something that needs an account, and offers the two ways on. */
export const ValidationNoLogin = ({ verificationVisible, verificationClose, actionYes, actionNo }: Props) => (
  <QuestionModal
    visible={verificationVisible}
    close={verificationClose}
    text={t('VALIDATION_NO_LOGIN_LABEL')}
    choices={[
      { label: t('VALIDATION_NO_LOGIN_LOGIN'), action: actionNo },
      { label: t('VALIDATION_NO_LOGIN_DAFTAR'), action: actionYes },
    ]}
  />
);
