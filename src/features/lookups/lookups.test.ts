/*
 * Loads lists from the test backend and counts the requests that reach it, to show when rows are
 * shared, kept or asked for again. The first test is one sequence: each count builds on the loads
 * before it.
 */
import { unlessRefused } from '../../core/Refusal';
import { loginStore } from '../../core/stores/loginStore';
import { Endpoints } from '../../network/endpoints';
import { backend } from '../../testApp';
import { loadLookup as load, newsOf } from './lookups';

const loadLookup = async (...question: Parameters<typeof load>) => unlessRefused(await load(...question));

const asked = async (path: string): Promise<number> => (await backend.control(`requests?path=${path}`)).length;

test('forms that open together ask once for a list; later ones show it at once and ask anew', async () => {
  const path = Endpoints.BORROWER_LIST_RELIGION;
  // The first load uses up both drops, so the pair after it succeeds with a single request.
  await backend.control('faults', { path, kind: 'drop', times: 2 });
  expect(await loadLookup('religion')).toBeUndefined();
  // Counted after the failed load, whose requests would otherwise spoil the sums below.
  const before = await asked(path);
  const [first, second] = await Promise.all([loadLookup('religion'), loadLookup('religion')]);
  expect(first?.length).toBeGreaterThan(0);
  expect(second).toBe(first);
  expect(await asked(path)).toBe(before + 1);

  // A minute later the kept rows still come back at once, but they are also asked for anew.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  const data = [{ lookupId: 9, category: 'BARU' }];
  const callback = { responseStatus: 'SUCCESS', responseMessage: '', data };
  await backend.control('faults', { path, kind: 'answer', value: callback, times: 1 });
  expect(await loadLookup('religion')).toBe(first);
  // The new rows arrive after the old ones were returned; newsOf leaves 0 once they are there.
  while (newsOf('religion') === 0) await new Promise(setImmediate);
  expect(await loadLookup('religion')).toEqual([{ pickerName: 'BARU', pickerValue: 9 }]);
  expect(await asked(path)).toBe(before + 2);
  clock.mockRestore();

  // Another telephone number doesn't get the kept rows: "BARU" is gone and a third request is
  // made.
  loginStore.telephone = '081200000003';
  expect((await loadLookup('religion'))?.length).toBe(first?.length);
  expect(await asked(path)).toBe(before + 3);
});

test('the regions of one province are not those of another', async () => {
  const [province, other] = (await loadLookup('province')) ?? [];
  const cities = await loadLookup('city', { provinceId: province?.pickerValue });
  expect(cities?.length).toBeGreaterThan(0);
  expect(await loadLookup('city', { provinceId: other?.pickerValue })).not.toEqual(cities);
});
