/**
 * Keeps the last copied text in memory, where a test can read it.
 */
export const clipboard = { text: '' };

export const copyText = async (text: string): Promise<boolean> => {
  clipboard.text = text;
  return true;
};
