import { observer } from 'mobx-react-lite';
import { type FormPart, isFilled, TextField } from '../../components/form';
import { DigitSeperator } from '../../core/formatters';
import type { PageField } from '../../features/registration';
import { t } from '../../i18n/t';

/** How many coins the borrower has sent, as he typed it, with a decimal point. */
interface Quantity {
  totalQvx: string;
}

/** "1.1234567" becomes "1.123456". */
const sixDecimals = (typed: string) => /^[^.]*(\..{0,6})?/.exec(typed)?.[0] ?? '';

const write = (quantity: string) => DigitSeperator(quantity.replace(/(\.\d*?)0+$/, '$1'), t('languageType'));

/** "1.250" is one and a quarter, but many write 1250 so. Gives both readings of such a text. */
function readings(typed: string) {
  if (!/^[1-9]\d{0,2}\.\d{3}$/.test(typed)) return undefined;
  const digits = typed.replace('.', '');
  return { meant: write(typed), other: write(digits), digits };
}

/** The quantity as it will be understood, in Indonesian writing. */
export function inWriting(typed: string): string {
  const two = readings(typed);
  return two ? t('qvx_meant', two) : write(typed);
}

const QuantityField = observer(function QuantityField({ form }: { form: FormPart<Quantity> }) {
  const two = readings(form.draft.totalQvx);
  return (
    <TextField
      {...form.field('totalQvx')}
      label="OMBREVIX_TOTAL_QVX"
      note={two ? { text: t('qvx_retype', two) } : 'OMBREVIX_INFO_CREATE_LOAN_1'}
      type="decimal"
      format={sixDecimals}
    />
  );
});

export const quantity: PageField<Quantity> = {
  draw: form => <QuantityField form={form} />,
  checks: [
    { field: 'totalQvx', passes: isFilled, message: 'OMBREVIX_TOTAL_QVX_ERR' },
    {
      field: 'totalQvx',
      passes: typed => /^\d+(\.\d+)?$/.test(typed),
      message: 'OMBREVIX_TOTAL_QVX_ERR_2',
    },
  ],
};
