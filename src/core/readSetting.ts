/** What a value must look like, and how to say so. */
export type Rule = readonly [fits: RegExp, saying: string];

export const EMAIL: Rule = [/^[^@\s]+@[^@\s]+$/, 'an e-mail address'];
export const TELEPHONE: Rule = [/^\+?[\d ]{4,}$/, 'a phone number of digits and spaces'];

export const isRelease = process.env.EXPO_PUBLIC_RELEASE === '1';
const ADDRESS: Rule = isRelease
  ? [/^https:\/\/[^/\s]+/, 'an address that begins with https://']
  : [/^https?:\/\/[^/\s]+/, 'an address that begins with http:// or https://'];

const faults: string[] = [];

/** The given value; outside a release a missing one is replaced by one that is of no use anywhere else. */
export function setting(name: string, given: string | undefined, development: string, [fits, saying]: Rule) {
  if (!given) {
    if (isRelease) faults.push(`${name} is missing`);
    return development;
  }
  if (!fits.test(given)) faults.push(`${name} must be ${saying}`);
  if (isRelease && given === development) faults.push(`${name} is the development value`);
  return given;
}

/** An address without a "/" at its end. In a release it must be a secure one. */
export const address = (name: string, given: string | undefined, development: string) =>
  setting(name, given, development, ADDRESS).replace(/\/+$/, '');

export function wait(given: string | undefined, usual: number) {
  const milliseconds = Number(given || Number.NaN);
  return milliseconds >= 0 ? milliseconds : usual;
}

/** Stops a build whose settings have faults. Names and rules only: a value may be a secret. */
export function refuseFaults() {
  if (faults.length) throw new Error(`This build can't start. Its settings have faults: ${faults.join('; ')}.`);
}
