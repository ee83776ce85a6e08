/*
 * Signs somebody in during the pause of the guests' home, then lets the pause run out and checks
 * which banners were asked for.
 */
import { render, screen } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { Endpoints } from '../../network/endpoints';
import { backend } from '../../testApp';
import { HomeBanners } from './HomeBanners';
import { updateBanners } from './updateBanners';

test('who signs in while the guests’ home still waits gets the banners of borrowers', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'performance', 'Date'] });
  render(<HomeBanners guest />);
  await signInToTestBackend('081200000003');
  jest.advanceTimersByTime(3000);
  jest.useRealTimers();
  expect(await updateBanners('DASHBOARD')).toBe(true);
  const asked = await backend.control(`requests?path=${Endpoints.CHECK_UPDATE_BANNER_OFFLINE}`);
  // toMatchObject compares the length of an array too, so a further request of type DUMMY would
  // fail here.
  expect(asked).toMatchObject([{ request: { type: 'DASHBOARD' } }]);
  screen.unmount();
});
