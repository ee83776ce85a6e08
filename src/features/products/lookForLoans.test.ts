import { beginProduct, productInProgress } from '../../core/productInProgress';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import { beginDoubt, sawLoans } from '../standing/doubts';
import { lookForLoans } from './lookForLoans';

test('who looks for a loan in doubt finds its list; once he has looked, the cash loan has its turn again', async () => {
  loginStore.telephone = '0811';
  Object.assign(borrowerGlobalStore, { loanProductIdHolvira: 11, loanProductIdPedagangPulsa: 12 });
  beginProduct({ codeName: 'PREPAID_RESELLER_FORM', id: 12, providerId: 0 });
  await beginDoubt('loan', 1_000_000);
  for (const id of [12, 11]) {
    await lookForLoans();
    expect(productInProgress().id).toBe(id);
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
    await sawLoans([]);
  }
});
