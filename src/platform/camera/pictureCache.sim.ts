/** Whether loaded pictures are on the phone. */
export const pictureCache = { filled: false };

export const emptyPictureCache = async (): Promise<void> => {
  pictureCache.filled = false;
};
