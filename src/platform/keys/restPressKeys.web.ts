const ignore = (event: KeyboardEvent) => {
  event.preventDefault();
  event.stopImmediatePropagation();
};

const presses = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';

/** Held down, Enter only writes on, in a field of several lines; the space bar does so in every field. */
const writes = ({ key, target }: KeyboardEvent) =>
  target instanceof Element &&
  (key === 'Enter' ? target.matches('textarea') : !target.closest('button, [role="button"]'));

// A key that is held down presses once, whatever has taken the button's place by then.
window.addEventListener('keydown', event => event.repeat && presses(event) && !writes(event) && ignore(event), true);

export function restPressKeys(): () => void {
  // A function of its own: the same one is heard once, and the first end would end it for all.
  const rest = (event: KeyboardEvent) => presses(event) && ignore(event);
  window.addEventListener('keydown', rest, true);
  return () => window.removeEventListener('keydown', rest, true);
}
