/** Of the sizes that a camera offers, such as "1920x1080", the smallest whose long side is enough. */
export function pictureSizeNear(longSide: number, offered: readonly string[] = []): string | undefined {
  const sideOf = (size: string) => Math.max(...size.split('x').map(Number));
  return offered.filter(size => sideOf(size) >= longSide).sort((one, other) => sideOf(one) - sideOf(other))[0];
}
