import type { TextKey } from '../../i18n/texts';

/** Something was typed, picked or ticked; blanks alone are nothing. */
export const isFilled = (value: unknown): boolean =>
  typeof value === 'string' ? value.trim() !== '' : value !== undefined && value !== null && value !== false;

/** The rule of most fields. */
export const needed = <Field extends string>(field: Field, message: TextKey) => ({ field, passes: isFilled, message });

/** Between two lengths, both included. */
export const hasLength =
  (least: number, most = least) =>
  (text: string): boolean =>
    text.length >= least && text.length <= most;

/** The length of a telephone number. */
export const isPhone = hasLength(10, 14);

/** A tax number, written with its marks. */
export const isNpwp = hasLength(20);
