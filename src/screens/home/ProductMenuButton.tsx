import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { t } from '../../i18n/t';
import { HomeRow } from './HomeRow';

/** The way to all other products. */
export const ProductMenuButton = ({ route }: { route: PlainDestination }) => (
  <HomeRow picture={Images.IcoOtherProduct} text={t('DASHBOARD_PRODUCT_ROUTER')} action={() => RouterDirector(route)} />
);
