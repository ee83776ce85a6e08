// A weak character cipher that the back end still demands for passwords and PINs.
// What it gives always travels inside data that is properly enciphered.

const SHORTEST_KEY = 16;

function check(key: string) {
  if (key.length < SHORTEST_KEY) throw new Error(`The key of the character cipher needs ${SHORTEST_KEY} characters.`);
}

const keyCodeAt = (key: string, position: number) => key.charCodeAt((position + 1) % key.length);
/** Codes below 5 shift by two bits, all others by four. */
const shiftOf = (keyCode: number) => (keyCode < 5 ? 2 : 4);

export function encodeLegacy(text: string, key: string) {
  check(key);
  return Array.from({ length: text.length }, (_, i) => {
    const keyCode = keyCodeAt(key, i);
    const shifted = ((text.charCodeAt(i) + keyCode) % 256) << shiftOf(keyCode);
    return shifted.toString(16) + key[(shifted >> ((4 * i + 4) % 32)) & 15];
  }).join('');
}

export function decodeLegacy(text: string, key: string) {
  check(key);
  const groups = text.match(/.{1,4}/gs) ?? [];
  return groups
    .map((group, i) => {
      const keyCode = keyCodeAt(key, i);
      const code = Number.parseInt(group.slice(0, 3), 16) >> shiftOf(keyCode);
      return String.fromCharCode((code - keyCode + 256) % 256);
    })
    .join('');
}
