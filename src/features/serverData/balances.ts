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
import { asNumber, asRecord } from '../../network/readAnswer';

/** `quiet`: a lost connection is not told; the old balance stays. */
type Options = { quiet?: boolean };

/** Loads the balance of the virtual account. */
export async function saldoVA({ quiet = false }: Options = {}): Promise<void> {
  const post = quiet ? postAPIEncryptBackground : postAPIEncrypt;
  const answer = await post(Endpoints.BORROWER_SALDO_VA);
  if (isSuccess(answer)) onBoardingBorrowerStore.saldoVA = asNumber(asRecord(answer.data).saldo) ?? 0;
  else if (answer.kind === 'answer') CustomAlert(answer.message);
}

/** Loads the balance of the prepaid wallet; whoever has none has 0. */
export async function getWallet({ quiet = false }: Options = {}): Promise<void> {
  if (!isSignedIn()) {
    onBoardingBorrowerStore.wallet = 0;
    return;
  }
  const post = quiet ? postAPIEncryptBackgroundV2 : postAPIEncryptV2;
  const answer = await post(Endpoints.BORROWER_GET_WALLET, { data: { accountCategory: loginStore.userType } });
  if (answer.kind === 'none') return;
  onBoardingBorrowerStore.wallet = isSuccess(answer) ? (asNumber(asRecord(answer.data).lastBalanceAmount) ?? 0) : 0;
  if (!isSuccess(answer) && answer.status !== 'NOTFOUND') CustomAlert(answer.message);
}
