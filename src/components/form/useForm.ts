import { useState } from 'react';
import { type Check, type Edited, Form, type FormOptions } from './Form';

/** `draft` is a store, which outlives the screen, or the first values of a form of its own. */
export function useForm<Draft extends object>(
  draft: Draft,
  checks: readonly Check<Draft>[],
  options: FormOptions<Draft> = {},
  edited?: Edited,
): Form<Draft> {
  const [form] = useState(() => new Form(draft, edited));
  form.follow(checks, options);
  return form;
}
