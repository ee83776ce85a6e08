import type { Permission } from './abilities';

/** A browser remembers a refusal and doesn't ask again. No camera at all is a refusal too. */
export const askCameraPermission = async (): Promise<Permission> => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch {
    return 'blocked';
  }
};
