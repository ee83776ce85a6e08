/** "8810 0812 0000 0003": easier to read out, to compare and to type. A line may end between the groups. */
export const inFours = (number: string): string => number.replace(/(.{4})(?=.)/g, '$1 ');
