/*
 * Puts two loans in doubt and checks which one each visit to home takes up, as earlier looks
 * settle or only postpone the doubts.
 */
import { beginProduct, leaveProduct, productInProgress } from '../../core/productInProgress';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import { pinAccepted } from '../../core/stores/statusUserStore';
import { beginDoubt, saw } from '../standing/doubts';
import { lookForLoans } from './lookForLoans';

test('the list from home is that of a loan in doubt until he has seen it there, first of one that he hasn’t looked for', async () => {
  loginStore.telephone = '0811';
  pinAccepted();
  Object.assign(borrowerGlobalStore, { loanProductIdHolvira: 11, loanProductIdPedagangPulsa: 12 });
  for (const id of [12, 11]) {
    beginProduct({ codeName: '', id });
    await beginDoubt('loan');
  }
  // Both open: 11 comes first by its place in the list, though 12 was doubted first. Once 11 is
  // looked for in vain, 12 is the open one; then both are looked for, and 11 leads again. In the
  // last row no doubt is left, and 11 is what home falls back to.
  const looks: [product: number, isThere: boolean][] = [
    [11, false],
    [12, false],
    [11, true],
    [12, true],
    [11, false],
  ];
  for (const [id, isThere] of looks) {
    leaveProduct();
    await lookForLoans();
    expect(productInProgress().id).toBe(id);
    saw('loan', isThere, id);
  }
});
