import { beginProduct, leaveProduct, productInProgress } from '../../core/productInProgress';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import { pinAccepted } from '../../core/stores/statusUserStore';
import { beginDoubt, sawLoans } from '../standing/doubts';
import { lookForLoans } from './lookForLoans';

test('the list from home is that of the loan in doubt until he has looked', async () => {
  loginStore.telephone = '0811';
  pinAccepted();
  Object.assign(borrowerGlobalStore, { loanProductIdHolvira: 11, loanProductIdPedagangPulsa: 12 });
  beginProduct({ codeName: 'PREPAID_RESELLER_FORM', id: 12 });
  await beginDoubt('loan');
  for (const id of [12, 11]) {
    leaveProduct();
    await lookForLoans();
    expect(productInProgress().id).toBe(id);
    await sawLoans([], id);
  }
});
