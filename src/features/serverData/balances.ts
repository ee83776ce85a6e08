import { isSignedIn } from '../../core/isSignedIn';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { loginStore } from '../../core/stores/loginStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { isSuccess } from '../../network/answer';
import {
  postAPIEncrypt,
  postAPIEncryptBackground,
  postAPIEncryptBackgroundV2,
  postAPIEncryptV2,
} from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asAmount, known, recordOf } from '../../network/readAnswer';

/** `quiet`: a lost connection is not told. Whatever fails leaves the balance as it was. */
type Options = { quiet?: boolean };

/** Loads the balance of the virtual account. */
export async function saldoVA({ quiet = false }: Options = {}): Promise<void> {
  const post = quiet ? postAPIEncryptBackground : postAPIEncrypt;
  const answer = await post(Endpoints.BORROWER_SALDO_VA, { reads: recordOf({ saldo: known(asAmount) }) });
  if (isSuccess(answer)) onBoardingBorrowerStore.saldoVA = answer.value.saldo;
  else if (answer.kind === 'answer') CustomAlert(answer.message);
}

/** Loads the balance of the prepaid wallet; whoever has none has 0. */
export async function getWallet({ quiet = false }: Options = {}): Promise<void> {
  if (!isSignedIn()) {
    onBoardingBorrowerStore.wallet = 0;
    return;
  }
  const post = quiet ? postAPIEncryptBackgroundV2 : postAPIEncryptV2;
  const answer = await post(Endpoints.BORROWER_GET_WALLET, {
    data: { accountCategory: loginStore.userType },
    reads: recordOf({ lastBalanceAmount: known(asAmount) }),
  });
  if (answer.kind === 'none') return;
  if (isSuccess(answer)) onBoardingBorrowerStore.wallet = answer.value.lastBalanceAmount;
  else if (answer.status === 'NOTFOUND') onBoardingBorrowerStore.wallet = 0;
  else CustomAlert(answer.message);
}
