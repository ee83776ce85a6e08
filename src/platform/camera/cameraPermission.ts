import { Camera } from 'expo-camera';
import type { Permission } from '../abilities';
import { toPermission } from '../permission';

export const askCameraPermission = async (): Promise<Permission> =>
  toPermission(await Camera.requestCameraPermissionsAsync());
