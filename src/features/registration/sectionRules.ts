import { placeParts } from '../../core/stores/emptyAddress';
import { asReceived } from '../../network/readAnswer';
import type { SectionSettings } from './createSection';
import type { Values } from './sectionDraft';
import type { translate } from './sectionRows';

export const isEmpty = (value: unknown) => value === '' || value === null || value === undefined;

/** What the server has closed of a section, and what counts as a change. `card` is the ID card that he confirmed. */
export function rulesOf<Draft extends object>(
  { draft, locks = [], opensAt = ['TRUE'], closed = [] }: SectionSettings<Draft>,
  rows: ReturnType<typeof translate<Draft>>,
) {
  return {
    closedIn(record: Values, isEditable: unknown): string[] {
      const isOpen = opensAt.includes(String(isEditable));
      const settled = locks.filter(field => !isEmpty(record[field]) && (!isOpen || closed.includes(field)));
      // The name and the id of a choice are closed together.
      return settled.flatMap(field => [field, rows.idOf(field) ?? field]);
    },
    /** Into a field that the server has closed only what stands on the card. */
    takes: (field: string, value: unknown, locked: ReadonlySet<string>, card: Values) =>
      field in draft && asReceived(value) !== null && !(locked.has(field) && value !== card[field]),
    /**
     * What a card brings that he has confirmed: what the last one didn't say, and what is empty by now. Its place comes as a
     * whole, as one that he has only begun to choose would mix with it.
     */
    newsOn(card: Values, last: Values): [field: string, value: unknown][] {
      const known = draft as Values;
      // The id of a choice is found by its name.
      const isMissing = (field: string) => isEmpty(known[field]) && !isEmpty(card[field]) && !rows.isId(field);
      const isNews = (field: string) => card[field] !== last[field] || isMissing(field);
      const isPlaceNews = placeParts.some(isNews);
      return Object.entries(card).filter(([field]) => (placeParts.includes(field) ? isPlaceNews : isNews(field)));
    },
    /** What the card has filled in for the first time is no change of his. */
    isChanged: (typed: Values, record: Values, card: Values) =>
      Object.entries(typed).some(([field, value]) => {
        const old = record[field];
        return !rows.isSame(field, value, old) && !(old === '' && rows.isSame(field, value, card[field]));
      }),
  };
}
