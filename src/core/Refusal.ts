/** An answered refusal, for the page that has nothing to show because of it. */
export class Refusal {
  constructor(readonly message: string) {}
}
