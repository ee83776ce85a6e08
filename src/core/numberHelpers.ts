/** The reference number of a request. */
export const NumberGeneratorMillis = () => Date.now();
