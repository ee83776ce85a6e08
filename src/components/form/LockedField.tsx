import { TextPlaceHolder } from '../parts/TextPlaceHolder';
import { type Wording, word } from './wording';

/** A value that only the server or another field can change. */
export const LockedField = ({
  label,
  value,
  placeholder,
  error,
}: {
  label?: Wording;
  value?: string | null;
  placeholder?: Wording;
  error?: string;
}) => (
  <TextPlaceHolder locked textTitle={word(label)} textLabel={value} textPlaceHolder={word(placeholder)} error={error} />
);
