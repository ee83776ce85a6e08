import { t } from '../../i18n/t';
import { HeaderPlain, type HeaderPlainProps } from '../headers/HeaderPlain';

/** The header of an account drawer, which is always white. */
export const HeaderMyAccount = (header: Omit<HeaderPlainProps, 'backgroundColor'>) => (
  <HeaderPlain {...header} look="white" backLabel={t('kit_close')} />
);
