import type { KeyboardEvent } from 'react';
import type { Role } from 'react-native';

/** The keys that the toolkit answers for buttons alone. */
const keys: { [role in Role]?: string } = { checkbox: ' ', radio: ' ', switch: ' ', tab: ' ', link: 'Enter' };

export function pressKey(role: Role, press: () => void): object {
  const key = keys[role];
  if (!key) return {};
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== key) return;
    // The page would scroll, or what has the focus next would hear it, too.
    event.preventDefault();
    if (!event.repeat) press();
  };
  return { onKeyDown };
}
