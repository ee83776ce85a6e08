/*
 * Loads two balances into `onBoardingBorrowerStore`. Both functions choose a client by `quiet`,
 * mark their call before the request, and drop the answer when the call is no longer the newest.
 * An answer without a usable amount writes the old value back; a guest's wallet is set to 0
 * without a request.
 */
import { asNewest } from '../../core/asNewest';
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
import { asAmount, recordOf } from '../../network/readAnswer';

/** `quiet`: a lost connection is not told. Whatever fails leaves the balance as it was. */
type Options = { quiet?: boolean };

/** Loads the balance of the virtual account. */
export async function saldoVA({ quiet = false }: Options = {}): Promise<void> {
  const post = quiet ? postAPIEncryptBackground : postAPIEncrypt;
  const isNewest = asNewest(saldoVA);
  const answer = await post(Endpoints.BORROWER_SALDO_VA, { reads: recordOf({ saldo: asAmount }) });
  if (!isNewest()) return;
  // `??` lets a balance of 0 through; `||` would take it for missing and keep the old amount.
  onBoardingBorrowerStore.saldoVA = accepted(answer)?.value.saldo ?? onBoardingBorrowerStore.saldoVA;
}

/** Loads the balance of the prepaid wallet; whoever has none has 0. */
export async function getWallet({ quiet = false }: Options = {}): Promise<void> {
  if (!isSignedIn()) {
    onBoardingBorrowerStore.wallet = 0;
    return;
  }
  const post = quiet ? postAPIEncryptBackgroundV2 : postAPIEncryptV2;
  const isNewest = asNewest(getWallet);
  const answer = await post(Endpoints.BORROWER_GET_WALLET, {
    data: { accountCategory: loginStore.userType },
    reads: recordOf({ lastBalanceAmount: asAmount }),
  });
  if (!isNewest()) return;
  // This refusal is an answer in itself, so it is tested before the fallback that keeps the old
  // amount: with 500 stored, NOTFOUND gives 0, a lost connection leaves 500.
  if (answer.kind === 'answer' && answer.status === 'NOTFOUND') onBoardingBorrowerStore.wallet = 0;
  else onBoardingBorrowerStore.wallet = accepted(answer)?.value.lastBalanceAmount ?? onBoardingBorrowerStore.wallet;
}
