import type { Permission } from '../abilities';

// Not every browser knows the name.
const isKnownGranted = () =>
  navigator.permissions.query({ name: 'camera' }).then(
    ({ state }) => state === 'granted',
    () => false,
  );

/** A browser asks by opening the camera, and doesn't ask again after a refusal. No camera at all is a refusal too. */
export const askCameraPermission = async (): Promise<Permission> => {
  if (await isKnownGranted()) return 'granted';
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch {
    return 'blocked';
  }
};
