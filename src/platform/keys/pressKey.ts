import type { PressableProps, Role } from 'react-native';

/** Lets the space bar press what a browser's own form controls let it press. Phones see to that themselves. */
export const spaceKey = (_role: Role, _press: () => void): PressableProps => ({});
