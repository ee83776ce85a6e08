/**
 * What a page may do in its frame (the `sandbox` attribute). One of another site keeps its own storage;
 * one that shares the app's address gets none, or it could read the app's.
 */
export const pageRights = (address: string | undefined, appOrigin: string): string => {
  if (address === undefined) return '';
  const isOurs = new URL(address).origin === appOrigin;
  return isOurs ? 'allow-scripts allow-forms' : 'allow-scripts allow-forms allow-same-origin';
};
