/** A value of a chart, at its place in the order given. */
export interface ChartPoint {
  x: string | number;
  y: number;
  /** Epoch milliseconds. */
  date?: number;
}

/** Round values from 0 to at least the greatest of these. */
export function roundTicks(values: readonly number[]): number[] {
  const top = Math.max(...values, 0) || 1;
  const size = 10 ** Math.floor(Math.log10(top));
  const step = [0.25, 0.5, 1, 2.5].map(part => part * size).find(width => width * 4 >= top) ?? size;
  return [0, 1, 2, 3, 4].map(count => count * step);
}

/** Where a value lies between the first tick and the last, as a share of 1. */
export function placeOf(value: number, ticks: readonly number[]): number {
  const [from, to] = [Math.min(...ticks), Math.max(...ticks)];
  return (value - from) / (to - from || 1);
}
