import type { View } from 'react-native';

const RULE = '[data-as-it-is] video { transform: none !important; }';

/** A computer's one camera counts as a face camera; writing held before it is shown as it stands all the same. */
export function unmirror(frame: View | null): void {
  const element = frame as HTMLElement | null;
  if (!element || 'asItIs' in element.dataset) return;
  element.dataset.asItIs = '';
  element.appendChild(document.createElement('style')).textContent = RULE;
}
