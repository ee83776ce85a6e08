/*
 * Puts the camera question through `ask`, so that it waits its turn behind an earlier question.
 */
import { Camera } from 'expo-camera';
import type { Permission } from '../abilities';
import { ask } from '../device/appState';
import { toPermission } from '../permission';

export const askCameraPermission = async (): Promise<Permission> =>
  toPermission(await ask(Camera.requestCameraPermissionsAsync));
