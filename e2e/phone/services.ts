import type { Phone } from './phone';

/** It refuses, never answers, or says something else than it should. */
export type Fault = 'refuses' | 'hangs' | { says: unknown };

/** The services of a phone that a story can spoil, and the natives in which they stand. */
const services = {
  'push token': ['NativeRNFBTurboMessaging.getToken'],
  /** Spoiled, it is also told at once. Working again it tells nothing, so that the last report stands. */
  connection: ['ExpoNetwork.getNetworkStateAsync'],
  position: ['ExpoLocation.getCurrentPositionAsync'],
  /** Takes nothing new; what it has can be read. */
  storage: [
    'RNCAsyncStorage.multiSet',
    'FileSystem.FileSystemFile.prototype.writeSync',
    'FileSystem.availableDiskSpace',
    'ExpoCamera.ViewPrototypes.ExpoCamera.takePicture',
  ],
  /** All that an iPhone can't read before its first unlock, though a message may wake the app by then. */
  'locked data': [
    'RNCAsyncStorage.multiGet',
    'RNCAsyncStorage.multiSet',
    'FileSystem.FileSystemFile.prototype.text',
    'ExpoSecureStore.getValueWithKeyAsync',
  ],
  'secure store': ['ExpoSecureStore.getValueWithKeyAsync', 'ExpoSecureStore.setValueWithKeyAsync'],
  'device id': ['ExpoApplication.androidId', 'ExpoApplication.getIosIdForVendorAsync'],
  camera: ['ExpoCamera.ViewPrototypes.ExpoCamera.takePicture'],
  'launch link': ['IntentAndroid.getInitialURL'],
  /** Says by how many milliseconds it is ahead. */
  clock: [],
  /** Says how many milliseconds he thinks about what Android asks him. */
  thought: [],
};
export type Service = keyof typeof services;

function answer(fault: Fault, name: string, done: unknown) {
  if (fault === 'hangs') return new Promise(() => {});
  const error = fault === 'refuses' ? new Error(`${name} refuses`) : null;
  const said = fault === 'refuses' ? null : fault.says;
  if (typeof done === 'function') return done(error, said);
  if (error && name.endsWith('Sync')) throw error;
  return error ? Promise.reject(error) : Promise.resolve(said);
}

/** Lets the natives fail while their service is spoiled. */
export function spoilable(natives: Record<string, object>, { spoiled }: Phone) {
  for (const [service, places] of Object.entries(services)) {
    for (const place of places) {
      const path = place.split('.');
      const name = path.pop() ?? '';
      const module = path.reduce<object>((found, part) => Reflect.get(found, part), natives);
      const works = Reflect.get(module, name);
      const fault = () => spoiled.get(service as Service);
      const call = function (this: unknown, ...given: unknown[]) {
        const now = fault();
        return now ? answer(now, name, given.at(-1)) : works.apply(this, given);
      };
      // A value that should be there from the start is missing.
      const get = typeof works === 'function' ? () => call : () => (fault() ? null : works);
      Object.defineProperty(module, name, { get, configurable: true });
    }
  }
  return natives;
}
