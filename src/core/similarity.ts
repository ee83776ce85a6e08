/** The least number of characters to insert, delete or replace that turns one text into the other, letter case aside. */
export function editDistance(a: string, b: string) {
  const [from, to] = [a.toLowerCase(), b.toLowerCase()];
  let row = Array.from({ length: to.length + 1 }, (_, column) => column);
  for (let line = 1; line <= from.length; line++) {
    const next = [line];
    for (let column = 1; column <= to.length; column++) {
      const [diagonal = 0, upper = 0, left = 0] = [row[column - 1], row[column], next[column - 1]];
      const same = from[line - 1] === to[column - 1];
      next.push(same ? diagonal : 1 + Math.min(diagonal, upper, left));
    }
    row = next;
  }
  return row[to.length] ?? 0;
}

/** From 0, nothing in common, to 1, equal but for letter case. */
export function similarity(a: string | null | undefined, b: string | null | undefined) {
  if (!a || !b) return 0;
  const longest = Math.max(a.length, b.length);
  return (longest - editDistance(a, b)) / longest;
}
