const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Digits 7 to 12 of an ID number: the day, month and year of birth; for women the day is 40 higher. */
export function birthInNik(birth: number, gender: string): string {
  const born = new Date(birth);
  const parts = [born.getDate() + (gender === 'P' ? 40 : 0), born.getMonth() + 1, born.getFullYear() % 100];
  return parts.map(twoDigits).join('');
}

/** True when an ID number names another birth. */
export const checkKTP = (nik: string, birth: number, gender: string): boolean =>
  nik.slice(6, 12) !== birthInNik(birth, gender);
