/** The place of the first entry that fits, or -1. Every entry is looked at. */
export const indexOf = <Entry>(list: readonly Entry[], fits: (entry: Entry) => boolean): number =>
  list.map(entry => fits(entry)).indexOf(true);
