/** Until the returned function is called, no key presses a button. Phones have none for it. */
export const restPressKeys = (): (() => void) => () => {};
