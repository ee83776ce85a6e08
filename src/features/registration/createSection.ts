import { observable, reaction, runInAction } from 'mobx';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { onForget } from '../../core/personalData';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { editableFlagStore } from '../../core/stores/editableFlagStore';
import { loginStore } from '../../core/stores/loginStore';
import { accepted } from '../../network/accepted';
import { type Answer, isSuccess, none } from '../../network/answer';
import type { postAPIEncrypt } from '../../network/clients';
import type { Endpoint } from '../../network/endpoints';
import { asReceived, asRecord, asText, recordOf } from '../../network/readAnswer';
import { type Conversion, text } from './conversions';

/** The client decides the key. */
export type SectionCall = readonly [post: typeof postAPIEncrypt, endpoint: Endpoint];

type Name<Draft> = keyof Draft & string;

/** What a field is called by the server; a text alone is its name in both directions. */
type Row<Draft> =
  | string
  | {
      load?: string;
      save?: string;
      as?: Conversion;
      /** This field holds the name of a choice, and that one the id, which is what the save sends. */
      id?: Name<Draft>;
    };

export interface SectionSettings<Draft extends object> {
  /** Under it and the product, the phone keeps what was typed. */
  name: string;
  /** A store, as several pages and sections read it. */
  draft: Draft;
  rows: { [Field in Name<Draft>]?: Row<Draft> };
  /** Fields that the server closes once they are filled … */
  locks?: readonly Name<Draft>[];
  /** … unless it says with one of these that they may be changed. */
  opensAt?: readonly string[];
  load?: SectionCall;
  /** Without it the section is only read. */
  save?: SectionCall;
  /** What goes along with the save: `withProduct`, `withUsername` or more. */
  sends?: () => Record<string, unknown>;
  /** Hears the status of each save. */
  tracks?: (status: string) => void;
  /** Runs once the server has it, such as for a photo that waited on the phone. */
  onSaved?: () => unknown;
}

export interface Section<Draft extends object> {
  draft: Draft;
  /** What the borrower has changed since the section was loaded. */
  edited: ReturnType<typeof observable.map<string, true>>;
  isLocked: (field: string) => boolean;
  /** Fills the draft from the server, then with what was typed and not saved. Gives nothing when it failed. */
  load: () => Promise<true | undefined>;
  save: () => Promise<Answer>;
}

export const withProduct = () => ({ productId: borrowerGlobalStore.borrowerLoanProductId });
export const withUsername = () => ({ username: loginStore.telephone });

const isEmpty = (value: unknown) => value === '' || value === null || value === undefined;

export function createSection<Draft extends object>(settings: SectionSettings<Draft>): Section<Draft> {
  const { name, locks = [], opensAt = ['TRUE'], load, save, sends, tracks, onSaved } = settings;
  const draft = settings.draft as Draft & Record<string, unknown>;
  const rows = Object.entries<Row<Draft> | undefined>(settings.rows).flatMap(([field, row]) => {
    if (!row) return [];
    const names = typeof row === 'string' ? { load: row, save: row } : row;
    return [{ field, as: text, id: undefined, load: undefined, save: undefined, ...names }];
  });
  const edited = observable.map<string, true>();
  const locked = observable.map<string, true>();
  const product = () => String(borrowerGlobalStore.borrowerLoanProductId);

  onForget(() => {
    edited.clear();
    locked.clear();
  });
  reaction(
    () => Object.fromEntries([...edited.keys()].map(field => [field, draft[field]])),
    typed => {
      if (Object.keys(typed).length > 0) void keepDraft(product(), name, typed);
    },
    { delay: 300 },
  );

  function fill(record: Record<string, unknown>) {
    edited.clear();
    locked.clear();
    const isOpen = opensAt.includes(asText(record.isEditable));
    const values: Record<string, unknown> = {};
    for (const row of rows) {
      // An id that the server didn't send would belong to another record.
      if (row.id) values[row.id] = '';
      const value = row.load === undefined ? '' : row.as.read(record[row.load]);
      values[row.field] = value;
      if (!isOpen && !isEmpty(value) && locks.includes(row.field as Name<Draft>)) {
        locked.set(row.field, true);
        if (row.id) locked.set(row.id, true);
      }
      // The photo screens ask this store.
      if (row.load && row.load in editableFlagStore && locks.includes(row.field as Name<Draft>)) {
        editableFlagStore[row.load as keyof typeof editableFlagStore] = !locked.has(row.field);
      }
    }
    Object.assign(draft, values);
  }

  /** What was typed before the app ended returns, but never into a field that the server has closed since. */
  function restore(typed: unknown) {
    for (const [field, value] of Object.entries(asRecord(typed))) {
      if (!(field in draft) || locked.has(field) || asReceived(value) === null) continue;
      edited.set(field, true);
      (draft as Record<string, unknown>)[field] = value;
    }
  }

  return {
    draft,
    edited,
    isLocked: field => locked.has(field),
    async load() {
      if (!load) return true;
      const [post, endpoint] = load;
      const loaded = rows.flatMap(row => row.load ?? []);
      const reads = recordOf<Record<string, unknown>>(
        Object.fromEntries([...loaded, 'isEditable'].map(field => [field, asReceived])),
      );
      const answer = accepted(await post(endpoint, { data: withProduct(), reads }));
      if (!answer) return undefined;
      const typed = await keptDraft(product(), name);
      runInAction(() => {
        fill(asRecord(answer.data));
        restore(typed);
      });
      return true;
    },
    async save() {
      if (!save) return none('withheld');
      const values = rows.flatMap(row => {
        if (!row.save) return [];
        return [[row.save, row.as.write(draft[row.id ?? row.field] as never)]];
      });
      const [post, endpoint] = save;
      const answer = await post(endpoint, { data: { ...Object.fromEntries(values), ...sends?.() } });
      if (answer.kind === 'answer') tracks?.(answer.status);
      if (!isSuccess(answer)) return answer;
      edited.clear();
      await dropDraft(product(), name);
      await onSaved?.();
      return answer;
    },
  };
}
