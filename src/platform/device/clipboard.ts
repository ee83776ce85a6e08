import { setStringAsync } from 'expo-clipboard';

/** `false`: the text is not on the clipboard. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
