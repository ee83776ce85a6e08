import type { View } from 'react-native';

export const holdFocus = (view: View): (() => void) => {
  // In the browser a view is its element.
  const dialog = view as unknown as HTMLElement;
  const before = document.activeElement;
  const enter = () => dialog.focus({ preventScroll: true });
  if (!dialog.contains(before)) enter();

  const stay = ({ target }: FocusEvent) => {
    // A dialog above this one may have it.
    if (target instanceof Element && !target.closest('[aria-modal]')) enter();
  };
  document.addEventListener('focusin', stay);
  return () => {
    document.removeEventListener('focusin', stay);
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};
