/** "8810 0812 0000 0003": easier to read out, to compare and to type. A line may end between the groups. */
export const inFours = (number: string): string => number.replace(/(.{4})(?=.)/g, '$1 ');

/** "0812 3456 78901": a last digit by itself might be an amount, also for whoever copies it. */
export const phoneInFours = (phone: string): string => inFours(phone).replace(/^(.{14}) (.)$/, '$1$2');
