import type { ViewInstance } from 'react-native';

/** The click comes when the finger lifts, and to what lies there by then: this view may have gone. */
export function stopClick(view: ViewInstance | null): void {
  const element = view as unknown as HTMLElement | null;
  element?.addEventListener('touchstart', event => event.preventDefault(), { passive: false });
}
