/** Until the returned function is called, no key presses a button; `take` hears of each that would. Phones have none for it. */
export const restPressKeys =
  (_take?: () => void): (() => void) =>
  () => {};
