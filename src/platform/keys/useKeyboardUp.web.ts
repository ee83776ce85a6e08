import { useSyncExternalStore } from 'react';

/** A keyboard takes more than this of the window's height; an address bar takes less. */
const LEAST_KEYBOARD = 150;

// Browsers only tell that the window became lower. It was whole at the same width without a field in use.
let whole = { width: 0, height: 0 };

function isKeyboardUp(): boolean {
  const { innerWidth: width, innerHeight: height } = window;
  if (width !== whole.width || height > whole.height) whole = { width, height };
  const isTyping = document.activeElement?.matches('input, textarea') ?? false;
  return isTyping && height < whole.height - LEAST_KEYBOARD;
}

const listen = (changed: () => void) => {
  window.addEventListener('resize', changed);
  return () => window.removeEventListener('resize', changed);
};

/** Whether the keyboard covers a part of the screen. */
export const useKeyboardUp = (): boolean => useSyncExternalStore(listen, isKeyboardUp);
