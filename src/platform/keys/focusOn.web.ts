import type { HostInstance } from 'react-native';

/** Gives the focus to a text, unless something that is in sight has it. In the browser a text is its element. */
export function focusOn(text: HostInstance): void {
  const { activeElement, body } = document;
  if (activeElement && activeElement !== body && !activeElement.closest('[aria-hidden="true"]')) return;
  const element = text as unknown as HTMLElement;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
