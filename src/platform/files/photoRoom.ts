/** What a photo and its smaller copies need, in bytes. */
export const PHOTO_ROOM = 20_000_000;
