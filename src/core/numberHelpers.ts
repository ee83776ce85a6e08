/** A random whole number of exactly `length` digits. It guards nothing: codes that do come from the server. */
export function RandomNumberLength(length: number) {
  const least = 10 ** (length - 1);
  return Math.floor(least + 9 * Math.random() * least);
}

/** The reference number of a request. */
export const NumberGeneratorMillis = () => Date.now();
