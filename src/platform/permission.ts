import type { Permission } from './abilities';

export const toPermission = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): Permission => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};
