import { testBackend } from '../../../backend/startTestBackend';
import { settings } from '../../core/settings';
import { loginStore } from '../../core/stores/loginStore';
import { Endpoints } from '../../network/endpoints';
import { loadLookup } from './lookups';

const backend = testBackend();
const asked = async (path: string): Promise<number> => (await backend.control(`requests?path=${path}`)).length;

test('a list is asked for once, however many forms need it; after a failure, a while or a sign-in anew', async () => {
  jest.replaceProperty(settings as { retryDelay: number }, 'retryDelay', 0);
  const path = Endpoints.BORROWER_LIST_RELIGION;
  await backend.control('faults', { path, kind: 'drop', times: 2 });
  expect(await loadLookup('religion')).toBeUndefined();
  const before = await asked(path);
  const [first, second] = await Promise.all([loadLookup('religion'), loadLookup('religion')]);
  expect(first?.length).toBeGreaterThan(0);
  expect(second).toBe(first);
  expect(await loadLookup('religion')).toBe(first);
  expect(await asked(path)).toBe(before + 1);

  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 11 * 60_000);
  await loadLookup('religion');
  clock.mockRestore();
  expect(await asked(path)).toBe(before + 2);

  loginStore.telephone = '081200000003';
  await loadLookup('religion');
  expect(await asked(path)).toBe(before + 3);
});

test('the regions of one province are not those of another', async () => {
  const [province, other] = (await loadLookup('province')) ?? [];
  const cities = await loadLookup('city', { provinceId: province?.pickerValue });
  expect(cities?.length).toBeGreaterThan(0);
  expect(await loadLookup('city', { provinceId: other?.pickerValue })).not.toEqual(cities);
});
