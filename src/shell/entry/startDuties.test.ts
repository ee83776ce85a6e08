import { waitFor } from '@testing-library/react-native';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { Endpoints } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { backend } from '../../testApp';
import { runStartDuties } from './startDuties';

test('a start duty that throws stops neither the start nor the other duties, and is logged', async () => {
  jest.spyOn(device, 'info').mockImplementationOnce(() => {
    throw new Error('no such device');
  });
  runStartDuties();
  await waitFor(() => expect(informationStoreBorrower.tncHTML).not.toBe(''));
  await waitFor(async () =>
    expect(JSON.stringify(await backend.control('outbox'))).toContain('Error getDeviceInfo Error: no such device'),
  );
});

test.each([
  ['without a name', Endpoints.DASHBOARD_TKB, {}],
  ['with an empty name', Endpoints.TNC_HTML, { username: '' }],
  ['with an empty name', Endpoints.GET_URL_WHAT_IS_PIN, { username: '' }],
])('a guest asks %s: %s', async (_how, path, named) => {
  runStartDuties();
  const sent = () => backend.control(`requests?path=${path}`);
  await waitFor(async () => expect(await sent()).toHaveLength(1));
  expect((await sent())[0].request).toEqual({ version: '25', lang: 'ID', ...named });
});
