import { t } from '../i18n/t';
import type { Permission } from '../platform/abilities';
import { askCameraPermission } from '../platform/camera/cameraPermission';
import { openAppSettings } from '../platform/links/links';
import { askLocationPermission } from '../platform/location/location';
import { backInApp } from './backInApp';
import { tell } from './dialogs';

type Ask = () => Promise<Permission>;

/** Asks, and once more what was refused. */
export async function askTwice(ask: Ask): Promise<boolean> {
  for (let left = 2; left > 0; left--) {
    const answer = await ask().catch(() => 'blocked');
    if (answer !== 'denied') return answer === 'granted';
  }
  return false;
}

/** For whoever has refused before: asks again, and leads to the settings where only they can change it. */
export async function allow(ask: Ask): Promise<boolean> {
  if (await askTwice(ask)) return true;
  if (await openAppSettings()) {
    await backInApp();
    return askTwice(ask);
  }
  tell(t('permission_in_browser'));
  return false;
}

/** Says how to turn on what is refused. Callers needn't ask again themselves. */
async function obtain(...abilities: Ask[]): Promise<boolean> {
  for (const ask of abilities) {
    if (await askTwice(ask)) continue;
    tell(t('ERROR_PERMISSION_NOT_ALLOWED_2'));
    return false;
  }
  return true;
}

/** Whether the camera may be used now. */
export const PermissionCamera = () => obtain(askCameraPermission);

/** The same for the camera and the place where a photo is taken. */
export const PermissionCameraLocationExt = () => obtain(askCameraPermission, askLocationPermission);
