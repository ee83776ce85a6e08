import type { HardwareBack } from '../abilities';
import { backListeners } from './backListeners';

const listeners = backListeners();

// Escape is the back key of a browser. An open dialog of ours takes it first (DialogHost).
// Caught on its way down, as text fields keep their key presses to themselves.
document.addEventListener(
  'keydown',
  event => {
    if (event.key !== 'Escape' || event.repeat || event.isComposing || event.defaultPrevented) return;
    if (listeners.press()) event.preventDefault();
  },
  true,
);

export const hardwareBack: HardwareBack = { listen: listeners.listen };

/** Pages may only close windows that a script opened: any other one is left. */
export const exitApp = () => {
  window.close();
  setTimeout(() => window.location.replace('about:blank'), 100);
};
