import { CardRow } from '../../components/CardRow';
import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { t } from '../../i18n/t';

/** The way to all other products. */
export const ProductMenuButton = ({ route }: { route: PlainDestination }) => (
  <CardRow picture={Images.IcoOtherProduct} text={t('DASHBOARD_PRODUCT_ROUTER')} action={() => RouterDirector(route)} />
);
