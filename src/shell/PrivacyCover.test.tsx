/*
 * Follows the cover through two new mounts, one while the app is away and one after its return.
 */
import { act, render, screen } from '@testing-library/react-native';
import { comeToForeground, goToBackground } from '../platform/device/appState.sim';
import { PrivacyCover } from './PrivacyCover';

test('covers what is left, also in a window that Android makes anew before or after the return', () => {
  const isCovered = () => screen.toJSON() !== null;
  render(<PrivacyCover />);
  act(goToBackground);
  expect(isCovered()).toBe(true);
  screen.unmount();
  render(<PrivacyCover />);
  expect(isCovered()).toBe(true);

  // Nothing listens between these mounts, so only the check as the new one mounts can lift the
  // cover.
  screen.unmount();
  comeToForeground();
  render(<PrivacyCover />);
  expect(isCovered()).toBe(false);
});
