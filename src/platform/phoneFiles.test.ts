// Phone files with their libraries replaced: what they make of answers and failures.
import { requestForegroundPermissionsAsync } from 'expo-location';

jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  hasServicesEnabledAsync: jest.fn(async () => true),
  getCurrentPositionAsync: jest.fn(async () => ({ coords: { latitude: -6.2, longitude: 106.8, accuracy: 5 } })),
}));
jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: async () => ({}) }));
jest.mock('react-native-appsflyer', () => ({
  logEvent: jest.fn(async (name: string) => {
    if (name === 'refused') throw new Error('refused');
  }),
  getAppsFlyerUID: (answer: (error: Error | null, id: string) => void) => answer(new Error('none'), 'x'),
}));
jest.mock('smartech-base-react-native', () => ({
  login: () => {
    throw new Error('not linked');
  },
  clearUserIdentity: jest.fn(),
}));

const expoLocation = jest.requireMock('expo-location');
const location = jest.requireActual<typeof import('./location')>('./location.ts');
const { attribution, marketing } = jest.requireActual<typeof import('./analytics')>('./analytics.ts');

describe('location', () => {
  it.each([
    [{ granted: true, canAskAgain: true }, 'granted'],
    [{ granted: false, canAskAgain: true }, 'denied'],
    [{ granted: false, canAskAgain: false }, 'blocked'],
  ])('tells a refusal from one for good: %o is %s', async (answer, permission) => {
    jest.mocked(requestForegroundPermissionsAsync).mockResolvedValueOnce(answer as never);
    expect(await location.askLocationPermission()).toBe(permission);
  });

  it('gives the position, or says why there is none', async () => {
    expect(await location.currentPosition()).toEqual({ latitude: -6.2, longitude: 106.8 });
    expoLocation.hasServicesEnabledAsync.mockResolvedValueOnce(false);
    await expect(location.currentPosition()).rejects.toMatchObject({ code: 2 });
    expoLocation.getForegroundPermissionsAsync.mockResolvedValueOnce({ granted: false });
    await expect(location.currentPosition()).rejects.toMatchObject({ code: 1 });
  });

  it('does not wait for a position for ever', async () => {
    jest.useFakeTimers();
    expoLocation.getCurrentPositionAsync.mockReturnValueOnce(new Promise(() => {}));
    const outcome = expect(location.currentPosition()).rejects.toMatchObject({ code: 3 });
    await jest.advanceTimersByTimeAsync(20_000);
    await outcome;
    jest.useRealTimers();
  });
});

describe('analytics', () => {
  it('turns failures into answers', async () => {
    expect(await attribution.event('login', {})).toBe(true);
    expect(await attribution.event('refused', {})).toBe(false);
    expect(await attribution.deviceId()).toBe('');
    expect(marketing.login('0812')).toBe(false);
  });
});
