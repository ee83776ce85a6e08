/*
 * Draws the terms with their check box as a form field: the form holds the tick, and a tap hands
 * the opposite of the current value to `change`.
 */
import { observer } from 'mobx-react-lite';
import type { FormField } from '../../components/form';
import { FieldPlace } from '../../components/form/FieldPlace';
import { TermConditionOneLineWithCheck } from '../../components/terms/TermConditionOneLineWithCheck';
import { t } from '../../i18n/t';

/** Terms that must be ticked before the form can be sent. */
export const TermsField = observer(function TermsField({ field }: { field: FormField<boolean> }) {
  // `FieldPlace` gets the whole field, the row only whether there is an error.
  return (
    <FieldPlace field={field}>
      <TermConditionOneLineWithCheck
        agreeLabel={t('TNC_AGREE_TO')}
        termLabel={t('syarat_ketentuan_kasviro')}
        toggleStatus={field.value}
        actionTNC={() => field.change(!field.value)}
        showTncError={Boolean(field.error)}
      />
    </FieldPlace>
  );
});
