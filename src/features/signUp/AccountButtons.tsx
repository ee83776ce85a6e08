import { ButtonRow } from '../../components/buttons/ButtonRow';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { useMenuGate } from '../menuGate/useMenuGate';
import { fileReader } from '../session/fileReader';
import { becomeGuest, routerSignUp } from './routerSignUp';

interface Props {
  signIn?: () => void;
  /** Below another offer, whose button is the filled one. */
  outlined?: boolean;
  labels?: readonly [signIn: TextKey, signUp: TextKey];
}

/** The two ways to an account: sign in, or sign up. */
export function AccountButtons({ signIn = fileReader, outlined, labels = ['signIn_Title', 'register'] }: Props) {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  const register = async () => {
    if (await menuIsOpen(TransactionIdentities.SIGN_UP_BORROWER, { asGuest: becomeGuest })) await routerSignUp();
  };
  return (
    <>
      <ButtonRow
        button={{ label: t(labels[0]), action: signIn, outlined }}
        second={{ label: t(labels[1]), action: register }}
      />
      {updateQuestion}
    </>
  );
}
