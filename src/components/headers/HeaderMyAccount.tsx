import { t } from '../../i18n/t';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { PlainBar, type PlainBarProps } from './PlainBar';

/** The header of the account drawers. */
export const HeaderMyAccount = (bar: Omit<PlainBarProps, 'backgroundColor'>) => (
  <PlainBar
    textColor={Colors.BLACK}
    {...bar}
    backgroundColor={Colors.WHITE}
    back={{ picture: Images.IcoRightArrow, size: 25, label: t('kit_close') }}
    home={Images.IcoHomeV2}
  />
);
