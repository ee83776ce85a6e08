import type { Permission } from '../abilities';

/** What the person answers, one entry a question; then "granted". */
export const cameraAnswers: Permission[] = [];

export const askCameraPermission = async (): Promise<Permission> => cameraAnswers.shift() ?? 'granted';
