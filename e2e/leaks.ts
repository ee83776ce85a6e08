import { stored } from './journey';
import type { Stage } from './story';

/** Texts, and the only places where they may stand. */
type Confidence = { texts: string[]; places?: string[] };

/** The two analytics services know a borrower by phone number, name and e-mail address, and by nothing else. */
export const ACCOUNT = ['field', 'accountInfo.json', 'attribution', 'marketing'];

/** As it is, in base64 and as part of an address; a number only whole, as any four digits stand in some longer one. */
const spelled = (text: string) =>
  new RegExp(
    [text, Buffer.from(text).toString('base64').replace(/=+$/, ''), encodeURIComponent(text)]
      .map(spelling => `(?<!\\d)${spelling.replace(/[^\w]/g, '\\$&')}(?!\\d)`)
      .join('|'),
  );

/**
 * Listens to the console and the addresses from now on. The search looks through these, log lines, analytics,
 * storage and fields, also covered ones, for texts that have no business there.
 */
export function watch({ page, backend }: Stage, confidences: Confidence[]) {
  const said: [place: string, text: string][] = [];
  page.on('console', message => said.push(['console', message.text()]));
  page.on('request', request => said.push(['address', request.url()]));
  return async (after: string) => {
    const outbox = await backend.control<{ kind: string; service?: string }[]>('outbox');
    const sent = outbox.filter(({ kind }) => kind === 'log' || kind === 'analytics');
    const fields = await page.locator('input').evaluateAll(all => all.map(field => (field as HTMLInputElement).value));
    const texts = [
      ...said,
      ...sent.map(entry => [entry.service ?? entry.kind, JSON.stringify(entry)] as const),
      ...Object.entries(await stored(page)),
      ...fields.map(value => ['field', value] as const),
    ];
    for (const { texts: kept, places = [] } of confidences) {
      for (const pattern of kept.map(spelled)) {
        const leak = texts.find(([place, text]) => !places.includes(place) && pattern.test(text));
        if (leak) throw new Error(`${after}: ${pattern} stands in ${leak[0]}: ${leak[1].slice(0, 300)}`);
      }
    }
  };
}
