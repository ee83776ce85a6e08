/**
 * One handler hears both events and tells them apart by their type; the returned function removes
 * both.
 */
export function onWindowFocus(listener: (hasFocus: boolean) => void): () => void {
  const hear = ({ type }: Event) => listener(type === 'focus');
  window.addEventListener('focus', hear);
  window.addEventListener('blur', hear);
  return () => {
    window.removeEventListener('focus', hear);
    window.removeEventListener('blur', hear);
  };
}
