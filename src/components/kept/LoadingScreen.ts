import { whileLoading } from '../../core/overlays/whileLoading';
import { LoadingScreen as Cover } from '../overlays/LoadingScreen';

let hide = () => {};

/** A switch: one `false` ends any number of `true`. What `whileLoading` waits for goes on. */
function toggleLoading(isShown: boolean): void {
  hide();
  if (!isShown) return;
  const shown = new Promise<void>(done => {
    hide = done;
  });
  void whileLoading(shown);
}

export const LoadingScreen = Object.assign(Cover, { toggleLoading });
