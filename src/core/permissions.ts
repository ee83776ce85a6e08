import { t } from '../i18n/t';
import type { Permission } from '../platform/abilities';
import { askCameraPermission } from '../platform/cameraPermission';
import { askLocationPermission } from '../platform/location';
import { CustomAlert } from './overlays/CustomAlert';

type Ask = () => Promise<Permission>;

/** Asks, and once more what was refused; then says how to turn it on. Callers needn't ask again themselves. */
async function obtain(...abilities: Ask[]): Promise<boolean> {
  try {
    for (const ask of abilities) {
      let answer = await ask();
      if (answer === 'denied') answer = await ask();
      if (answer !== 'granted') throw new Error('not allowed');
    }
    return true;
  } catch {
    CustomAlert(t('ERROR_PERMISSION_NOT_ALLOWED_2'));
    return false;
  }
}

/** Whether the camera may be used now. */
export const PermissionCamera = () => obtain(askCameraPermission);

/** The same for the camera and the place where a photo is taken. */
export const PermissionCameraLocationExt = () => obtain(askCameraPermission, askLocationPermission);
