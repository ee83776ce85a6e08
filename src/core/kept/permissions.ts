import { PermissionCameraLocationExt } from '../permissions';

/** Asks, and keeps the answer to itself. */
export async function PermissionCameraLocationExts(): Promise<void> {
  await PermissionCameraLocationExt();
}
