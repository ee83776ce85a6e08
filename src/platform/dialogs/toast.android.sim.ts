/**
 * Collects the hints in their order, for tests to read.
 */
export const toasts: string[] = [];

export const toast = (text: string) => void toasts.push(text);
