const DIGIT = /\p{Nd}/gu;

/** Digits of any script as 0 to 9, such as those of an Arabic keyboard. Each script has its ten in a row. */
export const latinDigits = (text: string): string =>
  text.replace(DIGIT, digit => {
    const code = digit.codePointAt(0) ?? 0;
    let zero = code;
    while (String.fromCodePoint(zero - 1).search(DIGIT) === 0) zero--;
    return String((code - zero) % 10);
  });
