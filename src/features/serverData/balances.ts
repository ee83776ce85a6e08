import { isSignedIn } from '../../core/isSignedIn';
import { loginStore } from '../../core/stores/loginStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { accepted } from '../../network/accepted';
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
  const answer = accepted(await post(Endpoints.BORROWER_SALDO_VA, { reads: recordOf({ saldo: known(asAmount) }) }));
  if (answer) onBoardingBorrowerStore.saldoVA = answer.value.saldo;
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
  if (answer.kind === 'answer' && answer.status === 'NOTFOUND') onBoardingBorrowerStore.wallet = 0;
  else onBoardingBorrowerStore.wallet = accepted(answer)?.value.lastBalanceAmount ?? onBoardingBorrowerStore.wallet;
}
