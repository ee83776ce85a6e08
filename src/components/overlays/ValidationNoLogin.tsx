import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';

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
  <Dialog
    visible={verificationVisible}
    close={verificationClose}
    title={t('VALIDATION_NO_LOGIN_LABEL')}
    second={{ label: t('VALIDATION_NO_LOGIN_LOGIN'), action: actionNo }}
    button={{ label: t('VALIDATION_NO_LOGIN_DAFTAR'), action: actionYes }}
  />
);
