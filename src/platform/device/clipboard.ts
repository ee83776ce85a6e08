import { setStringAsync } from 'expo-clipboard';
import { timeLimit } from '../timeLimit';

const COPY_TIME = 3000;

/** `false`: the text is not on the clipboard. */
export const copyText = (text: string): Promise<boolean> =>
  timeLimit(setStringAsync(text), COPY_TIME, 'clipboard').catch(() => false);
