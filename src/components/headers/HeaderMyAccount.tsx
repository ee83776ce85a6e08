import { t } from '../../i18n/t';
import { Colors } from '../theme/colors';
import { PlainBar, type PlainBarProps } from './PlainBar';

/** The header of the account drawers. */
export const HeaderMyAccount = (bar: Omit<PlainBarProps, 'backgroundColor'>) => (
  <PlainBar
    textColor={Colors.BLACK}
    {...bar}
    backgroundColor={Colors.WHITE}
    iconColor={Colors.BLACK}
    backLabel={t('kit_close')}
  />
);
