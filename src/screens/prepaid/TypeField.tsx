/*
 * Loads the types once the field appears and writes the chosen one into the form's draft, after
 * which `changed` lets the page search anew.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { type Form, OptionField, useNewest } from '../../components/form';
import { LoadAgain } from '../../components/LoadAgain';
import type { Refusal } from '../../core/Refusal';
import type { Draft } from './purchase';

interface Props {
  /**
   * Besides the types it may give a refusal, which is shown beside the retry, or nothing.
   */
  load: () => Promise<string[] | Refusal | undefined>;
  form: Form<Draft>;
  changed: () => void;
}

/** Credit to call with, or data. */
export const TypeField = observer(function TypeField({ load, form, changed }: Props) {
  const { value: types, hasFailed, refusal, ask } = useNewest(load);
  useEffect(() => void ask(), [ask]);
  // A failure takes the place of the options. While loading, the draft's own type is the single
  // option.
  if (hasFailed) return <LoadAgain action={ask} refusal={refusal} />;
  return (
    <OptionField
      {...form.field('productType')}
      label="prepaid_type"
      options={(types ?? [form.draft.productType]).map(type => ({ value: type, label: { text: type } }))}
      onChanged={changed}
    />
  );
});
