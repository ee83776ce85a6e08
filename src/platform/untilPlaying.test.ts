/*
 * Holds `untilPlaying` to its two paths: it waits for the `playing` event at time zero, and
 * returns without any event once the video has advanced.
 */
import { untilPlaying } from './untilPlaying.web';

test('a camera whose picture is still black is waited for', async () => {
  const video = Object.assign(new EventTarget(), { currentTime: 0 });
  const isReady = jest.fn();
  const frame = { querySelector: () => video } as never;
  const waiting = untilPlaying(frame).then(isReady);
  await Promise.resolve();
  expect(isReady).not.toHaveBeenCalled();
  video.dispatchEvent(new Event('playing'));
  await waiting;
  video.currentTime = 1;
  await untilPlaying(frame);
});
