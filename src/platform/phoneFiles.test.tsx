// Phone files with their libraries' own code: what they make of a phone's answers and failures.
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Camera } from './abilities';
import { openDialogs } from './dialogs/openDialogs';
import { phone, startOn } from './nativeLayer.sim';

const { CameraFrame } = jest.requireActual<typeof import('./camera/CameraFrame')>('./camera/CameraFrame.tsx');
const { DialogHost } = jest.requireActual<typeof import('./dialogs/DialogHost')>('./dialogs/DialogHost.tsx');
const { PictureFrame } = jest.requireActual<typeof import('./drawing/PictureFrame')>('./drawing/PictureFrame.tsx');
const { PdfFrame } = jest.requireActual<typeof import('./files/PdfFrame')>('./files/PdfFrame.tsx');
const { WebFrame } = jest.requireActual<typeof import('./pages/WebFrame')>('./pages/WebFrame.tsx');

beforeEach(() => jest.clearAllMocks());

describe('files', () => {
  const start = (os: 'android' | 'ios' = 'ios') =>
    startOn(os, (): typeof import('./files/files') => require('./files/files')).files;

  it('keeps, finds, shows and removes them', async () => {
    const files = start();
    await files.write('a.json', 'first');
    await files.write('a.json', 'second');
    await files.writeBase64('b.pdf', btoa('%PDF-'));
    expect([await files.read('a.json'), await files.readBase64('b.pdf')]).toEqual(['second', btoa('%PDF-')]);
    expect((await files.list()).sort()).toEqual(['a.json', 'b.pdf']);
    await files.open('b.pdf', 'application/pdf');
    expect(phone.ExpoSharing.shareAsync).toHaveBeenCalledWith(await files.address('b.pdf'), expect.anything());
    await start('android').open('b.pdf', 'application/pdf');
    const viewer = expect.objectContaining({ type: 'application/pdf', flags: 1 });
    expect(phone.ExpoIntentLauncher.startActivity).toHaveBeenCalledWith('android.intent.action.VIEW', viewer);
    for (const name of ['a.json', 'b.pdf', 'c']) await files.remove(name);
    expect(await files.list()).toEqual([]);
  });

  it('has the new text after a crash between the deletion of the old one and the move of the new one', async () => {
    const files = start();
    await files.write('a.json', 'first');
    const { prototype } = phone.FileSystem.FileSystemFile;
    const move = prototype.moveSync;
    const crash = jest.spyOn(prototype, 'moveSync').mockImplementation(function (this: typeof prototype, to, options) {
      if (!to.exists) return move.call(this, to, options);
      to.delete();
      throw new Error('the app ends here');
    });
    await expect(files.write('a.json', 'second')).rejects.toThrow('ends here');
    crash.mockRestore();
    expect(await start().read('a.json')).toBe('second');
  });
});

it('shows another picture until one of the server is here', () => {
  const source = { uri: 'https://kelvora.example/promo.jpg' };
  render(<PictureFrame source={source} whileLoading={7} label="Promo" resizeMode="contain" onError={() => {}} />);
  expect(screen.root.children).toHaveLength(2);
  fireEvent(screen.getByLabelText('Promo'), 'load');
  expect(screen.root.children).toHaveLength(1);
});

it('shows a PDF once it is here, and keeps none', async () => {
  const heard: string[] = [];
  const calls = { onLoaded: () => heard.push('loaded'), onFailed: () => heard.push('failed') };
  render(<PdfFrame address="https://kelvora.example/slip.pdf" {...calls} />);
  await waitFor(() => expect(heard).toEqual(['loaded']));
  const shown = new phone.FileSystem.FileSystemFile(screen.root.props.params.source);
  expect(shown.exists).toBe(true);
  fireEvent(screen.root, 'error');
  expect(heard).toEqual(['loaded', 'failed']);
  screen.unmount();
  await waitFor(() => expect(shown.exists).toBe(false));
});

it('lets a web page show safe pages alone, dial, and write a mail', async () => {
  render(<WebFrame title="Promo" address="https://kelvora.example/" />);
  const links = ['https://kelvora.example/a', 'http://kelvora.example/', 'tel:021500123', 'intent://x', 'file:///x'];
  for (const url of links) {
    fireEvent(screen.getByLabelText('Promo'), 'shouldStartLoadWithRequest', {
      nativeEvent: { url, lockIdentifier: url },
    });
  }
  const answers = phone.RNCWebViewModule.shouldStartLoadWithLockIdentifier.mock.calls;
  expect(answers.filter(([mayShow]) => mayShow)).toEqual([[true, links[0]]]);
  expect(answers).toHaveLength(links.length);
  expect(phone.LinkingManager.openURL.mock.calls).toEqual([['tel:021500123']]);
});

it.each([
  [1600, ['1280x960', '1920x1080', '2048x1536', '4000x3000'], '2048x1536'],
  [2560, ['1920x1440', '2560x1440', '4000x3000'], '4000x3000'],
  [1600, ['1920x1080', '3840x2160', 'Photo', '640x480'], '1920x1080'],
  [5000, ['1920x1080'], undefined],
])('takes a photo of at least %d pixels out of %j', async (longSide, offered, size) => {
  const view = phone.ExpoCamera.ViewPrototypes.ExpoCamera;
  view.getAvailablePictureSizes.mockResolvedValueOnce(offered);
  view.takePicture.mockResolvedValueOnce({ uri: 'file:///a.jpg', width: 4, height: 3, base64: 'x' });
  const camera = createRef<Camera>();
  render(<CameraFrame ref={camera} facing="back" longSide={longSide} />);
  await act(async () => fireEvent(screen.root, 'cameraReady'));
  expect(screen.root.props.pictureSize).toBe(size);
  expect(await camera.current?.takePicture()).toEqual({ uri: 'file:///a.jpg', width: 4, height: 3 });
  expect(view.takePicture).toHaveBeenCalledWith(expect.objectContaining({ shutterSound: false }));
});

it("turns to the other camera in the same view: on Android the end of one closes the next one's camera", () => {
  const { rerender } = render(<CameraFrame facing="back" />);
  const view = screen.root;
  rerender(<CameraFrame facing="front" />);
  expect(screen.root).toBe(view);
  expect(view.props.facing).toBe('front');
});

it('cuts a photo before it scales it, and deletes what is no longer needed, if the system has not yet', async () => {
  const { preparePicture, dropPicture } = startOn('ios', (): typeof import('./camera/picture') =>
    require('./camera/picture'),
  );
  const photo = { uri: 'file:///mock/cache/photo.jpg', width: 2000, height: 1500 };
  const taken = new phone.FileSystem.FileSystemFile(photo.uri);
  taken.create();
  const crop = { x: 100, y: 200, width: 1600, height: 1000 };
  expect(await preparePicture(photo, { crop, width: 800 })).toMatchObject({ width: 800, height: 500 });
  const { pictureWork } = phone.ExpoImageManipulator;
  expect(pictureWork.crop).toHaveBeenCalledWith({ originX: 100, originY: 200, width: 1600, height: 1000 });
  expect(pictureWork.resize).toHaveBeenCalledWith({ width: 800 });
  expect(taken.exists).toBe(false);
  expect(() => dropPicture(photo)).not.toThrow();
});

it.each(['Camera/1.jpg', 'ImageManipulator/1.jpg', 'image_cache/1', 'id.kelvora.app/fsCachedData/1'])(
  'leaves no picture in the cache: %s',
  async name => {
    const picture = new phone.FileSystem.FileSystemFile(`file:///mock/cache/${name}`);
    picture.create({ intermediates: true });
    await startOn('ios', (): typeof import('./camera/pictureCache') =>
      require('./camera/pictureCache'),
    ).emptyPictureCache();
    expect(picture.exists).toBe(false);
  },
);

it('reads lines and words with their places', async () => {
  const { readText } = startOn('android', (): typeof import('./reading/textRecognition') =>
    require('./reading/textRecognition'),
  );
  const boundingBox = { x: 1, y: 2, width: 30, height: 4 };
  const line = { text: 'NIK : 3273', boundingBox, elements: [{ text: 'NIK', boundingBox }] };
  phone.ExpoMlkitOcr.recognizeText.mockResolvedValueOnce({ text: '', blocks: [{ lines: [line] }, { lines: [line] }] });
  const read = { text: 'NIK : 3273', ...boundingBox, words: [{ text: 'NIK', ...boundingBox }] };
  expect(await readText('file:///a.jpg')).toEqual([read, read]);
});

describe('location', () => {
  const start = () => startOn('android', (): typeof import('./location/location') => require('./location/location'));
  const { ExpoLocation } = phone;

  it.each([
    [{ granted: true, canAskAgain: true }, 'granted'],
    [{ granted: false, canAskAgain: true }, 'denied'],
    [{ granted: false, canAskAgain: false }, 'blocked'],
  ])('tells a refusal from one for good: %o is %s', async (answer, permission) => {
    ExpoLocation.requestForegroundPermissionsAsync.mockResolvedValueOnce(answer);
    expect(await start().askLocationPermission()).toBe(permission);
  });

  it('gives the position, or says why there is none', async () => {
    const { currentPosition } = start();
    expect(await currentPosition()).toEqual({ latitude: -6.2, longitude: 106.8 });
    ExpoLocation.hasServicesEnabledAsync.mockResolvedValueOnce(false);
    await expect(currentPosition()).rejects.toMatchObject({ code: 2 });
    ExpoLocation.getForegroundPermissionsAsync.mockResolvedValueOnce({ granted: false });
    await expect(currentPosition()).rejects.toMatchObject({ code: 1 });
  });

  it('waits for a new position for a while, then takes one of the last half-hour', async () => {
    jest.useFakeTimers();
    const { currentPosition } = start();
    const position = async () => {
      ExpoLocation.getCurrentPositionAsync.mockReturnValueOnce(new Promise(() => {}));
      const outcome = currentPosition().catch(({ code }) => code);
      await jest.advanceTimersByTimeAsync(20_000);
      return outcome;
    };
    expect(await position()).toBe(3);
    ExpoLocation.getLastKnownPositionAsync.mockResolvedValueOnce({ coords: { latitude: 1, longitude: 2 } });
    expect(await position()).toEqual({ latitude: 1, longitude: 2 });
    expect(ExpoLocation.getLastKnownPositionAsync).toHaveBeenCalledWith({ maxAge: 30 * 60_000 });
    jest.useRealTimers();
  });
});

describe('analytics', () => {
  const start = (os: 'android' | 'ios') =>
    startOn(os, (): typeof import('./analytics/analytics') => require('./analytics/analytics'));

  it('turns failures into answers', async () => {
    const { attribution } = start('ios');
    expect(await attribution.start({ developerKey: 'key', iosAppId: '1' })).toBe(true);
    expect(await attribution.event('login', {})).toBe(true);
    expect(await attribution.deviceId()).toBe('uid');
    phone.RNAppsFlyer.logEventWithPromise.mockRejectedValueOnce(new Error('refused'));
    expect(await attribution.event('login', {})).toBe(false);
    phone.RNAppsFlyer.getAppsFlyerUID.mockImplementationOnce(answer => answer(new Error('none')));
    expect(await attribution.deviceId()).toBe('');
  });

  it.each([
    ['android', 'token of the push service'],
    ['ios', 'a1b2c3'],
  ] as const)('%s knows an uninstall by %s', async (os, token) => {
    const { attribution } = start(os);
    expect(await attribution.setUninstallToken('token of the push service')).toBe(true);
    expect(phone.RNAppsFlyer.updateServerUninstallToken).toHaveBeenCalledWith(token, expect.anything());
  });
});

it.each(['android', 'ios'] as const)('%s hands links over, those that arrive too', async os => {
  const links = startOn(os, (): typeof import('./links/links') => require('./links/links'));
  const { openURL, getInitialURL } = os === 'ios' ? phone.LinkingManager : phone.IntentAndroid;
  expect(await links.dial('(021) 500-123')).toBe(true);
  openURL.mockRejectedValueOnce(new Error('no app for it'));
  expect([await links.openLink('whatsapp://send'), await links.openLink('file:///x')]).toEqual([false, false]);
  expect(openURL.mock.calls).toEqual([['tel:021500123'], ['whatsapp://send']]);

  getInitialURL.mockResolvedValueOnce('https://kelvora.example/first');
  const heard = [await links.launchLink()];
  const stop = links.onLink(link => heard.push(link));
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  DeviceEventEmitter.emit('url', { url: 'https://kelvora.example/second' });
  stop();
  DeviceEventEmitter.emit('url', { url: 'https://kelvora.example/third' });
  expect(heard).toEqual(['https://kelvora.example/first', 'https://kelvora.example/second']);

  // A window that begins now has come with it; a later one hasn't.
  expect(await links.launchLink()).toBe('https://kelvora.example/second');
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 60_000);
  expect(await links.launchLink()).toBeNull();
});

it('on an iPhone the link that has started the app opens no later window of it', async () => {
  const links = startOn('ios', (): typeof import('./links/links') => require('./links/links'));
  const { getInitialURL } = phone.LinkingManager;
  getInitialURL.mockResolvedValue('https://kelvora.example/first');
  const opened = [await links.launchLink()];
  links.onLink(() => {});
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  DeviceEventEmitter.emit('url', { url: 'https://kelvora.example/second' });
  opened.push(await links.launchLink());
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 60_000);
  opened.push(await links.launchLink());
  getInitialURL.mockResolvedValue(null);
  expect(opened).toEqual(['https://kelvora.example/first', 'https://kelvora.example/second', null]);
});

it("asks for a day in Android's own dialog, also for one before 1970", async () => {
  const { pickDate } = startOn('android', (): typeof import('./dialogs/DatePicker') => require('./dialogs/DatePicker'));
  const { open } = phone.RNCDatePicker;
  const [day, noon] = [new Date(1990, 4, 3), new Date(1990, 4, 3, 12)].map(Number);
  open.mockResolvedValueOnce({ action: 'dateSetAction', timestamp: noon, utcOffset: 420 });
  expect(await pickDate({ maximum: day, yearFirst: true })).toBe(day);
  const { minimumDate = 0, maximumDate, startOnYearSelection } = open.mock.lastCall?.[0] ?? {};
  expect([maximumDate, startOnYearSelection]).toEqual([day, true]);
  // Without one, the dialog's first day is number 0.
  expect(minimumDate).toBeLessThan(Number(new Date(1940, 0, 1)));
  open.mockResolvedValueOnce({ action: 'dismissedAction' });
  expect(await pickDate({})).toBeUndefined();
  open.mockRejectedValueOnce(new Error('no window'));
  await expect(pickDate({})).rejects.toThrow('no window');
});

it("iPhones' own wheel gives its day with its button, and none after a tap beside it", async () => {
  jest.useFakeTimers();
  render(<DialogHost />);
  const onAnswer = jest.fn();
  const ask = () => act(() => openDialogs.open({ kind: 'date', question: { value: 0 }, onAnswer }));
  const beside = () => fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
  ask();
  beside();
  expect(onAnswer).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  beside();
  ask();
  fireEvent.press(screen.getByRole('button', { name: 'Pilih' }));
  expect(onAnswer.mock.calls).toEqual([[undefined], [new Date(1970, 0, 1).getTime()]]);
  jest.useRealTimers();
});

it.each([
  ['ios', ['inactive', 'active'], ['inactive', 'background', 'active']],
  ['android', ['background', 'active'], ['background', 'active']],
] as const)(
  '%s: the app leaves the front and comes back; a question of the phone takes it nowhere',
  async (os, asked, left) => {
    const state = startOn(os, (): typeof import('./device/appState') => require('./device/appState'));
    const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
    const heard: string[] = [];
    state.onBackground(() => heard.push('left'));
    state.onForeground(() => heard.push(`back: ${state.isInForeground()}`));
    const emit = (states: readonly string[]) => {
      for (const app_state of states) DeviceEventEmitter.emit('appStateDidChange', { app_state });
      return heard.splice(0);
    };
    await state.ask(async () => expect(emit(asked)).toEqual(['back: true']));
    expect(new Set(emit(left))).toEqual(new Set(['left', 'back: true']));
  },
);

it.each([
  ['ios', 0],
  ['android', 1],
] as const)(
  '%s: a return from a window beside the app is heard %d times, and one from another app once',
  (os, times) => {
    const { onReturn } = startOn(os, (): typeof import('./device/appState') => require('./device/appState'));
    const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
    const focus = (hasFocus: boolean) => DeviceEventEmitter.emit('appStateFocusChange', hasFocus);
    const heard = jest.fn();
    const stop = onReturn(heard);
    focus(false);
    focus(true);
    expect(heard).toHaveBeenCalledTimes(times);
    DeviceEventEmitter.emit('appStateDidChange', { app_state: 'background' });
    focus(false);
    DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
    focus(true);
    expect(heard).toHaveBeenCalledTimes(times + 1);
    stop();
    focus(false);
    focus(true);
    expect(heard).toHaveBeenCalledTimes(times + 1);
  },
);

it('asks one question after the other, and gives up one that the phone never answers', async () => {
  jest.useFakeTimers();
  const { ask } = startOn('android', (): typeof import('./device/appState') => require('./device/appState'));
  const asked: string[] = [];
  let allow = () => {};
  const question = (name: string, answer: () => Promise<unknown>) =>
    ask(() => {
      asked.push(name);
      return answer();
    }).catch(() => {});
  void question('messages', () => new Promise<void>(done => (allow = done)));
  void question('camera', () => Promise.reject(new Error('no window')));
  void question('position', () => new Promise(() => {}));
  void question('camera again', () => Promise.resolve());
  await jest.advanceTimersByTimeAsync(1000);
  expect(asked).toEqual(['messages']);
  allow();
  await jest.advanceTimersByTimeAsync(1000);
  expect(asked).toEqual(['messages', 'camera', 'position']);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(asked).toHaveLength(4);
  jest.useRealTimers();
});

describe("Android's messages", () => {
  const { showAlert } = phone.DialogManagerAndroid;
  const shown = () => showAlert.mock.calls.map(([{ title }]) => title);
  const settle = () => new Promise(done => setTimeout(done, 20));
  const press = (place: number) => showAlert.mock.calls[place]?.[2]('buttonClicked', -1);
  const comeBack = () => {
    const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
    DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
  };
  const start = () => {
    const { nativeDialog } = startOn('android', (): typeof import('./dialogs/nativeDialog') =>
      require('./dialogs/nativeDialog'),
    );
    const heard: string[] = [];
    for (const title of ['first', 'second']) {
      void nativeDialog({ title, message: '', buttons: [{ label: 'OK' }] }).then(() => heard.push(title));
    }
    return heard;
  };

  it('wait for the answer to the one before, and are there again after each return until then', async () => {
    const heard = start();
    await settle();
    expect(shown()).toEqual(['first']);
    showAlert.mock.calls[0]?.[2]('dismissed');
    comeBack();
    await settle();
    expect([shown(), heard]).toEqual([['first', 'first'], []]);
    press(1);
    await settle();
    expect([shown(), heard]).toEqual([['first', 'first', 'second'], ['first']]);
  });

  it('stay away when he has answered before the app has noticed his return', async () => {
    const heard = start();
    await settle();
    comeBack();
    press(0);
    await settle();
    expect([shown(), heard]).toEqual([['first', 'second'], ['first']]);
  });
});

it('tells the connection of now, then each change', async () => {
  const { connectivity } = startOn('android', (): typeof import('./connection/connectivity') =>
    require('./connection/connectivity'),
  );
  const heard: unknown[] = [];
  connectivity.listen(connection => heard.push(connection));
  await new Promise(setImmediate);
  for (const type of ['NONE', 'UNKNOWN']) {
    phone.ExpoNetwork.addListener.mock.lastCall?.[1]({ isConnected: false, type });
  }
  expect(heard).toEqual([
    { connected: true, type: 'wifi' },
    { connected: false, type: 'none' },
    // It can't tell.
    { connected: true, type: 'unknown' },
  ]);
});

it('keeps a secret under the name that the app uses, on this phone alone', async () => {
  const { deviceSecret } = startOn('ios', (): typeof import('./storage/deviceSecret') =>
    require('./storage/deviceSecret'),
  );
  await deviceSecret.set('deviceKey', 'secret');
  expect(phone.ExpoSecureStore.setValueWithKeyAsync).toHaveBeenCalledWith('secret', 'deviceKey', {
    keychainAccessible: 3,
  });
});

it.each([
  ['android', 'android-1'],
  ['ios', 'iPhone-1'],
] as const)('knows an %s phone', async (os, id) => {
  const { device } = startOn(os, (): typeof import('./device/device') => require('./device/device'));
  expect(await device.id()).toBe(id);
  expect(device.info()).toMatchObject({ model: 'SM-A057F', name: '', apiLevel: 34 });
  phone.ExpoTrackingTransparency.getAdvertisingIdAsync.mockResolvedValueOnce('0000-00').mockResolvedValueOnce('ad-1');
  expect([await device.advertisingId(), await device.advertisingId()]).toEqual([
    { id: '', limited: true },
    { id: 'ad-1', limited: false },
  ]);
});

it.each([
  ['none', { isAvailable: false }, { isNew: true }],
  ['ready', { isAvailable: true }, { isNew: true }],
  ['none', { isAvailable: true }, { isNew: false }],
  ['failed', { isAvailable: true }, undefined],
])('says "%s" about script updates: %j, %j', async (outcome, found, fetched) => {
  // The library looks for none in development.
  const build = jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
  phone.ExpoUpdates.checkForUpdateAsync.mockResolvedValue(found);
  phone.ExpoUpdates.fetchUpdateAsync.mockResolvedValue(fetched);
  const { checkScriptUpdate } = startOn('android', (): typeof import('./device/scriptUpdates') =>
    require('./device/scriptUpdates'),
  );
  expect(await checkScriptUpdate()).toBe(outcome);
  build.restore();
});

describe('a native call that refuses, or never answers', () => {
  const { ExpoApplication, ExpoClipboard, ExpoLocation, ExpoNetwork, ExpoSecureStore, NotifeeApiModule } = phone;
  const { ExpoTrackingTransparency, FileSystem, LinkingManager, NativeRNFBTurboMessaging } = phone;
  const text = jest.spyOn(FileSystem.FileSystemFile.prototype, 'text');
  const { pictureWork } = phone.ExpoImageManipulator;
  const here = { latitude: -6.2, longitude: 106.8 };
  const photo = { uri: 'a', width: 1, height: 1 };

  // biome-ignore lint/suspicious/noExplicitAny: each row has a module of its own
  type Call = (module: any) => Promise<unknown>;
  type Native = { mockReturnValueOnce(answer: unknown): unknown };

  it.each<[file: string, call: Call, native: Native, outcome: unknown]>([
    ['device/device', m => m.device.id(), ExpoApplication.getIosIdForVendorAsync, ''],
    [
      'device/device',
      m => m.device.advertisingId(),
      ExpoTrackingTransparency.getAdvertisingIdAsync,
      { id: '', limited: true },
    ],
    ['device/clipboard', m => m.copyText('a'), ExpoClipboard.setStringAsync, false],
    [
      'connection/connectivity',
      m => m.connectivity.now(),
      ExpoNetwork.getNetworkStateAsync,
      { connected: true, type: 'unknown' },
    ],
    ['location/location', m => m.currentPosition(), ExpoLocation.getForegroundPermissionsAsync, here],
    ['location/location', m => m.currentPosition(), ExpoLocation.hasServicesEnabledAsync, here],
    ['location/location', m => m.currentPosition(), ExpoLocation.getCurrentPositionAsync, 'rejects'],
    ['links/links', m => m.launchLink(), LinkingManager.getInitialURL, null],
    ['push/push', m => m.push.token(), NativeRNFBTurboMessaging.getToken, 'rejects'],
    ['push/push', m => m.push.hasPermission(), NotifeeApiModule.getNotificationSettings, 'rejects'],
    ['push/push', m => m.push.subscribe('INFO'), NativeRNFBTurboMessaging.subscribeToTopic, 'rejects'],
    ['push/push', m => m.push.unsubscribe('INFO'), NativeRNFBTurboMessaging.unsubscribeFromTopic, 'rejects'],
    ['push/push', m => m.push.show({ title: 'a', body: 'b' }), NotifeeApiModule.displayNotification, 'rejects'],
    ['push/push', m => m.push.clear(), NotifeeApiModule.cancelAllNotifications, 'rejects'],
    ['storage/deviceSecret', m => m.deviceSecret.get('a'), ExpoSecureStore.getValueWithKeyAsync, 'rejects'],
    ['storage/deviceSecret', m => m.deviceSecret.set('a', 'b'), ExpoSecureStore.setValueWithKeyAsync, 'rejects'],
    ['storage/deviceSecret', m => m.deviceSecret.remove('a'), ExpoSecureStore.deleteValueWithKeyAsync, 'rejects'],
    ['files/files', m => m.files.read('a'), text, 'rejects'],
    ['camera/picture', m => m.preparePicture(photo), pictureWork.renderAsync, 'rejects'],
  ])('%s settles (%#)', async (name, call, native, outcome) => {
    jest.useFakeTimers();
    const module = startOn('ios', () => require(`./${name}`));
    for (const answer of [Promise.reject(new Error('refused')), new Promise(() => {})]) {
      native.mockReturnValueOnce(answer);
      const result = call(module).catch(() => 'rejects');
      await jest.advanceTimersByTimeAsync(30_000);
      expect(await Promise.race([result, 'never'])).toEqual(outcome);
    }
    jest.useRealTimers();
  });
});
