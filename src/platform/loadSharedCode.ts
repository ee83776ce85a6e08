/** Only the browser build comes in several files. */
export const loadSharedCode = () => {};
