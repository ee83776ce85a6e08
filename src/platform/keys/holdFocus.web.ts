import type { ViewInstance } from 'react-native';

/** Where the focus was before its last move. A field that takes it at once has it before its dialog holds it. */
let left: EventTarget | null = null;
document.addEventListener('focusin', ({ relatedTarget }) => {
  left = relatedTarget;
});

/** The field in which Enter was pressed last. It gives the focus away for that, to put a phone's keyboard away. */
let entered: EventTarget | null = null;
document.addEventListener(
  'keydown',
  ({ key, target }) => {
    entered = key === 'Enter' ? target : null;
  },
  true,
);
const hasKeys = () => window.matchMedia('(pointer: fine)').matches;

/** What gets the focus once a dialog has gone that opens now. */
function focused(): EventTarget | null {
  const { activeElement, body } = document;
  return activeElement === body && hasKeys() ? entered : activeElement;
}

let called: HTMLElement | null = null;

/** Calls the focus to something on the page. A dialog that lies over it sends it there once it has gone. */
export function callFocus(element: HTMLElement | null): void {
  called = element;
  element?.focus({ preventScroll: true });
  called = null;
}

export const holdFocus = (view: ViewInstance): (() => void) => {
  // In the browser a view is its element.
  const dialog = view as unknown as HTMLElement;
  const isInside = dialog.contains(document.activeElement);
  let before = isInside ? left : focused();
  const enter = () => dialog.focus({ preventScroll: true });
  if (!isInside) enter();

  const stay = ({ target }: FocusEvent) => {
    if (target === called) before = target;
    // A dialog above this one may have it.
    if (target instanceof Element && !target.closest('[aria-modal]')) enter();
  };
  document.addEventListener('focusin', stay);
  return () => {
    document.removeEventListener('focusin', stay);
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};
