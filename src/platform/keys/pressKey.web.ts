import type { KeyboardEvent } from 'react';
import type { PressableProps, Role } from 'react-native';

// The toolkit answers the space bar for these only when they are buttons.
const roles = new Set<Role>(['checkbox', 'radio', 'switch', 'tab']);

export function spaceKey(role: Role, press: () => void): PressableProps {
  if (!roles.has(role)) return {};
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    // The page would scroll.
    event.preventDefault();
    if (!event.repeat) press();
  };
  return { onKeyDown } as object;
}
