/** An answered refusal, for the page that has nothing to show because of it. */
export class Refusal {
  constructor(readonly message: string) {}
}

/** The value, when it is there and no refusal. */
export const unlessRefused = <Value>(found: Value | Refusal | undefined): Value | undefined =>
  found instanceof Refusal ? undefined : found;
