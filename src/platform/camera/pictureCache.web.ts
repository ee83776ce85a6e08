/** A browser's cache is its own; the server tells it what not to keep. */
export const emptyPictureCache = async (): Promise<void> => {};
