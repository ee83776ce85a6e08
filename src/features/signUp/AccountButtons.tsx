import { ButtonRow } from '../../components/ButtonRow';
import { t } from '../../i18n/t';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { useMenuGate } from '../menuGate/useMenuGate';
import { fileReader } from '../session/fileReader';
import { routerSignUp } from './routerSignUp';

interface Props {
  signIn?: () => void;
  /** Below another offer, whose button is the filled one. */
  outlined?: boolean;
}

/** The two ways to an account: sign in, or sign up. */
export function AccountButtons({ signIn = fileReader, outlined }: Props) {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  const register = async () => {
    if (await menuIsOpen(TransactionIdentities.SIGN_UP_BORROWER)) await routerSignUp();
  };
  return (
    <>
      <ButtonRow
        button={{ label: t('signIn_Title'), action: signIn, outlined }}
        second={{ label: t('register'), action: register }}
      />
      {updateQuestion}
    </>
  );
}
