import type { Received, ServerId } from '../core/received';

/**
 * Reading what the server sent, or what the phone has kept of it: a number may come as text, as null, or not at all,
 * and an answer may be something else altogether. Say once what a record holds, and use it for both:
 *
 *     const readBill = recordOf({ productName: asText, penalty: asAmount });
 *     const answer = await postAPIEncrypt(Endpoints.BILLS, { reads: listOf(readBill) });
 *     if (isSuccess(answer)) show(answer.value); // Bill[]; a success that is no list of bills is no answer
 *     const kept = listOf(readBill)(await offlineDecryptor(key)); // Bill[] | undefined
 *
 * Most readers of a field give something for anything, so a missing text is "" and a missing amount null.
 * One that gives undefined, as asNumber, makes its field indispensable.
 */
export type Reader<Value> = (sent: unknown) => Value | undefined;

/** A record with these fields; undefined for what is no record, or lacks a field that is indispensable. */
export const recordOf =
  <Fields extends object>(readers: { [Name in keyof Fields]: Reader<Fields[Name]> }): Reader<Fields> =>
  sent => {
    if (!isRecord(sent)) return undefined;
    const names = Object.keys(readers) as (keyof Fields & string)[];
    const fields = names.map(name => [name, readers[name](sent[name])] as const);
    return fields.some(([, value]) => value === undefined) ? undefined : (Object.fromEntries(fields) as Fields);
  };

/** For what comes only when there is something to tell: null, an empty list or nothing is a record without fields. */
export const unlessMissing =
  <Value>(read: Reader<Value>): Reader<Value> =>
  sent =>
    read(!sent || (Array.isArray(sent) && sent.length === 0) ? {} : sent);

/** A list of what `read` can read; undefined for what is no list, or has nothing but unreadable entries. */
export const listOf =
  <Value>(read: Reader<Value>): Reader<Value[]> =>
  sent => {
    if (!Array.isArray(sent)) return undefined;
    const values = sent.map(read).filter(value => value !== undefined);
    return sent.length > 0 && values.length === 0 ? undefined : values;
  };

/** The same for a list that may be left out when it is empty. */
export const listIfAny = <Value>(read: Reader<Value>): Reader<Value[]> => {
  const readList = listOf(read);
  return sent => readList(sent ?? []);
};

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const asRecord = (value: unknown): Record<string, unknown> => (isRecord(value) ? value : {});

/** A number becomes its text; anything else that is no text gives "". */
export const asText = (value: unknown): string =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

/** A number, or the number that a text spells; undefined when it is neither. */
export function asNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** An amount of money; null for anything that isn't one, which is shown as "-". */
export function asAmount(value: unknown): number | null {
  const amount = asNumber(value);
  return amount !== undefined && amount >= 0 ? amount : null;
}

/** An id as it came, to be sent back so. */
export const asId = (value: unknown): ServerId =>
  typeof value === 'string' || typeof value === 'number' ? value : null;

/** A text that must not be missing. */
export const asFilled = (value: unknown): string | undefined => asText(value) || undefined;

/** Base64; anything else in the address of a picture could end it, and begin another. */
export const asPictureData = (value: unknown): string | undefined => {
  const data = asText(value).replace(/\s/g, '');
  return /^[A-Za-z0-9+/]+=*$/.test(data) ? data : undefined;
};

/** The same for what is null when it is missing: `known(asAmount)`. */
export const known =
  <Value>(read: (sent: unknown) => Value | null): Reader<Value> =>
  sent =>
    read(sent) ?? undefined;

/** A plain value as it came; anything else gives null. */
export const asReceived = (value: unknown): Received =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? value : null;

/** True for true, "true" in any letter case, 1 and "1". */
export const asFlag = (value: unknown): boolean => value === true || /^(true|1)$/i.test(asText(value));

export const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** The objects of a list; whatever else stands in it is left out. */
export const asRecords = (value: unknown): Record<string, unknown>[] => asList(value).filter(isRecord);
