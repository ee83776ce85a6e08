import type { Role } from 'react-native';

/** Lets a key press what a browser's own elements let it press. Phones see to that themselves. */
export const pressKey = (_role: Role, _press: () => void): object => ({});
