/*
 * Plays out the refusal rules of `learn` on the shared bills fact under a mocked clock; the steps
 * build on one another, so their order matters.
 */
import { counted } from '../../core/sentCount';
import type { LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { learn, standingStore } from './standingStore';

test('a refusal ends what is known once it has lasted for an hour, or at once when something was sent', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const { bills } = standingStore;
  const name = () => learn(bills, [{ totalTagihan: 500_000 } as LoanBillItem]);
  /** How many are known after it. */
  const refuseAt = (minute: number) => {
    now.mockReturnValue(minute * 60_000);
    learn(bills, [], true);
    return bills.value.length;
  };
  name();
  // The last one before it was long ago.
  expect([600, 659, 660].map(refuseAt)).toEqual([1, 1, 0]);
  name();
  expect([700, 759].map(refuseAt)).toEqual([1, 1]);
  // Being named again sets `refusedAt` back to Infinity, so the hour restarts at 770; counted from
  // 700 it would be over.
  name();
  expect(refuseAt(770)).toBe(1);
  await counted(async () => {});
  expect(refuseAt(771)).toBe(0);
});
