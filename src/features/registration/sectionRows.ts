import { asReceived, recordOf, unlessMissing } from '../../network/readAnswer';
import { isSameName } from '../lookups/findItem';
import { type Conversion, text } from './conversions';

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

export type Rows<Draft> = { [Field in Name<Draft>]?: Row<Draft> };

/** Whether an answer tells what the server has: "EMPTY" is its own word for nothing, any other refusal says nothing. */
export const isTold = (status: string) => ['SUCCESS', 'EMPTY'].includes(status);

/** A server may write what it was sent in capitals, or with other blanks. */
const plain = (value: unknown) => String(value).replace(/\s+/g, ' ').trim().toLowerCase();
export const isSameText = (one: unknown, other: unknown) => plain(one) === plain(other);

const REGION = /^(province|city|subDistrict|village)2?$/;

/** Turns the server's record of a section into the values of its fields, and back. */
export function translate<Draft extends object>(settings: Rows<Draft>) {
  const rows = Object.entries<Row<Draft> | undefined>(settings).flatMap(([field, row]) => {
    if (!row) return [];
    const names = typeof row === 'string' ? { load: row, save: row } : row;
    return [{ field, as: text, id: undefined, load: undefined, save: undefined, ...names }];
  });
  const loaded = [...rows.flatMap(row => row.load ?? []), 'isEditable'];
  return {
    // Of a newcomer the server may send nothing at all.
    reads: unlessMissing(recordOf<Record<string, unknown>>(Object.fromEntries(loaded.map(name => [name, asReceived])))),
    /** The field that goes with the name of a choice. */
    idOf: (field: string) => rows.find(row => row.field === field)?.id,
    isId: (field: string) => rows.some(row => row.id === field),
    fromServer: (record: Record<string, unknown>): Record<string, unknown> =>
      Object.fromEntries(
        rows.flatMap(({ field, load, as, id }) => [
          [field, load === undefined ? '' : as.read(record[load])],
          // Found in its list by the name; the one of an earlier record would belong to another.
          ...(id ? [[id, '']] : []),
        ]),
      ),
    toServer: (draft: Record<string, unknown>): Record<string, unknown> =>
      Object.fromEntries(
        rows.flatMap(({ field, save, as, id }) => (save ? [[save, as.write(draft[id ?? field] as never)]] : [])),
      ),
    /**
     * Whether a value is the one that the server has, however it writes it. A choice has a name and an id, of which the
     * server tells one: the other says nothing.
     */
    isSame(field: string, value: unknown, known: unknown): boolean {
      const row = rows.find(one => one.field === field);
      if (!row || (!row.load && !row.save) || rows.some(one => one.field === row.id)) return true;
      if (known === undefined || !value !== !known) return false;
      const [sent, had] = [value, known].map(one => String(row.as.write(one as never))) as [string, string];
      return isSameText(sent, had) || ((row.id !== undefined || REGION.test(field)) && isSameName(sent, had));
    },
  };
}
