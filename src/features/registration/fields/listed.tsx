import type { ComponentProps } from 'react';
import { type Check, needed } from '../../../components/form';
import { LookupField } from '../../lookups';
import type { PageField } from '../SectionPage';

type Shown = Omit<ComponentProps<typeof LookupField>, 'field'>;
type Key<Draft> = keyof NoInfer<Draft> & string;

/** A choice from one of the server's lists that has to be made. `keys` name its name and its id, or its name alone. */
export const listed = <Draft extends object>(
  keys: readonly [name: Key<Draft>, id?: Key<Draft>],
  message: Parameters<typeof needed>[1],
  shown: Shown,
): PageField<Draft> => {
  const [name, id = name] = keys;
  return {
    draw: form => <LookupField {...shown} {...form.choice(name, id)} />,
    // Every field of a draft may be the one that is needed; the union of checks has forgotten that.
    checks: [needed(id, message) as Check<Draft>],
  };
};
