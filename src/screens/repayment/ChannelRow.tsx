import { Image } from '../../components/Image';
import { ListRow } from '../../components/ListRow';
import { Images } from '../../components/theme/images';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { t } from '../../i18n/t';

/** The guides, by the names that the server gives the ways to pay. */
const guides = new Map<string, PlainDestination>([
  ['Internet Banking', 'INTERNET_BANKING'],
  ['Bank Transfer', 'BANK_TRANSFER'],
  ['Teller', 'TELLER'],
  ['Mobile Banking', 'MOBILE_BANKING'],
]);

function openGuide(name: string): void {
  const guide = guides.get(name);
  if (guide) RouterDirector(guide);
  else tell(t('repay_unknown_channel'));
}

/** A way to pay; a tap opens its guide. */
export const ChannelRow = ({ name }: { name: string }) => (
  <ListRow
    sign={<Image imageSource={Images.IcoOtherProduct} imageStyle={{ width: 44, height: 44 }} />}
    title={name}
    action={() => openGuide(name)}
  />
);
