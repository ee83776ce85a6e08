const ignore = (event: KeyboardEvent) => {
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault();
  event.stopImmediatePropagation();
};

export function restPressKeys(): () => void {
  window.addEventListener('keydown', ignore, true);
  return () => window.removeEventListener('keydown', ignore, true);
}
