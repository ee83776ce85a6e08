/** Phones choose the file for their screen by themselves. */
export const atDensity = <Pictures extends object>(pictures: Pictures): Pictures => pictures;
