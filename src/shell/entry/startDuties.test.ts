import { waitFor } from '@testing-library/react-native';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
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
