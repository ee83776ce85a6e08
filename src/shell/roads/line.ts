import { settings } from '../../core/settings';
import { Endpoints } from '../../network/endpoints';
import '../../testApp';

/** Endpoints that share a path have one name here. */
export const names = new Map<string, string>(Object.entries(Endpoints).map(([name, path]) => [path, name]));
const API = `${settings.origin}/borrower/json/`;

/** The app's line to the back end. It notes what is asked, and holds one answer back until `release`. */
export class Line {
  /** Endpoints by name, each with how often it has been asked: the second question to it is another one. */
  readonly asked: string[] = [];
  /** How many answers are on their way, without the one that is held. */
  underway = 0;
  /** The held answer is there, and waits. */
  holds = false;
  /** Once it does, the borrower drops what he was about. */
  interrupts = false;
  release = () => {};
  private readonly released = new Promise<void>(done => {
    this.release = done;
  });

  constructor(
    readonly held?: string,
    readonly isLost = false,
  ) {}

  async carry<Answer>(url: string, ask: () => Promise<Answer>): Promise<Answer> {
    const name = names.get(url.replace(API, '').replace(`${settings.origin}/`, ''));
    const question = `${name} ${this.asked.filter(other => other.startsWith(`${name} `)).length + 1}`;
    // Nobody reads what a log or a banner's list answers.
    if (name && !/BANNER/.test(name)) this.asked.push(question);
    this.underway += 1;
    const answer = await ask().finally(() => {
      this.underway -= 1;
    });
    if (question !== this.held) return answer;
    this.holds = true;
    await this.released;
    this.holds = false;
    if (this.isLost) throw new Error('The answer got lost.');
    return answer;
  }
}

let line = new Line();
export const theLine = () => line;

/** From here on this is the line. */
export function connect(next: Line) {
  line = next;
}

beforeAll(() => {
  const ask = global.fetch;
  global.fetch = (url, init) => line.carry(String(url), () => ask(url, init));
});
