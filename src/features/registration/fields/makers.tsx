import type { ComponentProps } from 'react';
import { type Check, needed, TextField } from '../../../components/form';
import type { TextKey } from '../../../i18n/texts';
import { LookupField } from '../../lookups';
import type { PageField } from '../SectionPage';

// Every field of a draft may be the one that is needed; the union of checks has forgotten that.
const mustBeFilled = <Draft extends object>(key: keyof Draft & string, message: TextKey) =>
  needed(key, message) as Check<Draft>;

/** A text that has to be typed. */
export const typed = <Key extends string>(
  key: Key,
  message: TextKey,
  shown: Omit<ComponentProps<typeof TextField>, 'field'>,
): PageField<Record<Key, string>> => ({
  draw: form => <TextField {...shown} {...form.field(key)} />,
  checks: [mustBeFilled(key, message)],
});

type KeyOf<Draft> = keyof NoInfer<Draft> & string;

/** A choice from one of the server's lists that has to be made. `keys` name its name and its id, or its name alone. */
export const listed = <Draft extends object>(
  keys: readonly [name: KeyOf<Draft>, id?: KeyOf<Draft>],
  message: TextKey,
  shown: Omit<ComponentProps<typeof LookupField>, 'field'>,
): PageField<Draft> => {
  const [name, id = name] = keys;
  return {
    draw: form => <LookupField {...shown} {...form.choice(name, id)} />,
    checks: [mustBeFilled(id, message)],
  };
};
