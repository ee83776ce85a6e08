const isClassic = (long: number, short: number) => Math.abs(long / short - 4 / 3) < 0.01;

/**
 * Of the sizes that a camera offers, such as "1920x1080", the smallest whose long side is enough. Android's camera
 * prefers 4:3: asked for another shape, it would take the next smaller picture of that one.
 */
export function pictureSizeNear(longSide: number, offered: readonly string[] = []): string | undefined {
  const sizes = offered
    .map(size => ({
      size,
      sides: size
        .split('x')
        .map(Number)
        .sort((one, other) => other - one),
    }))
    .filter(({ sides: [long = 0] }) => long >= longSide)
    .sort((one, other) => (one.sides[0] ?? 0) - (other.sides[0] ?? 0));
  return (sizes.find(({ sides: [long = 0, short = 1] }) => isClassic(long, short)) ?? sizes[0])?.size;
}
