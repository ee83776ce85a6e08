import type { ViewInstance } from 'react-native';

/** Where the focus was before its last move. A field that takes it at once has it before its dialog holds it. */
let left: EventTarget | null = null;
document.addEventListener('focusin', ({ relatedTarget }) => {
  left = relatedTarget;
});

export const holdFocus = (view: ViewInstance): (() => void) => {
  // In the browser a view is its element.
  const dialog = view as unknown as HTMLElement;
  const isInside = dialog.contains(document.activeElement);
  const before = isInside ? left : document.activeElement;
  const enter = () => dialog.focus({ preventScroll: true });
  if (!isInside) enter();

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
