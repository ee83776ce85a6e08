import type { View } from 'react-native';

/** A browser calls its camera ready while the picture is still black. */
export async function untilPlaying(frame: View | null): Promise<void> {
  const video = (frame as unknown as HTMLElement | null)?.querySelector('video');
  if (!video || video.currentTime > 0) return;
  await new Promise(resolve => video.addEventListener('playing', resolve, { once: true }));
}
