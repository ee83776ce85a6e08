/** Digits 7 to 12 of an ID number tell the day, month and year of birth; for women the day is 40 higher. */
export function fitsNik(nik: string, birth: number, gender: string): boolean {
  const born = new Date(birth);
  const told = [born.getDate() + (gender === 'P' ? 40 : 0), born.getMonth() + 1, born.getFullYear() % 100];
  return told.every((part, index) => Number(nik.slice(6 + 2 * index, 8 + 2 * index)) === part);
}
