/*
 * Sends the tap on a banner to one place, chosen by its code: a product of the catalogue is looked
 * for first, then the fixed codes for web pages, questions and payment help.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { asText } from '../../network/readAnswer';
import { TransactionIdentities } from '../../network/transactionIdentities';
import type { MenuIsOpen } from '../menuGate/useMenuGate';
import { productOf, productOfBanner } from '../products/catalogue';
import { startProduct } from '../products/openProduct';
import { checkIsLogin } from '../session/checkIsLogin';
import type { Banner } from './bannerStore';

interface Tap {
  /** Made on the guests' home: it leads to what guests may see. */
  guest: boolean;
  menuIsOpen: MenuIsOpen;
}

/** Opens what a banner advertises. Codes of later versions open nothing. */
export async function openBanner(banner: Banner, { guest, menuIsOpen }: Tap): Promise<void> {
  const code = asText(banner.menuNameMobile);
  const product = productOfBanner(code);
  const guestRoute = product && productOf(product)?.guestRoute;
  // A product without a guest route goes on to startProduct, for guests too.
  if (guest && guestRoute) RouterDirector(guestRoute);
  else if (product) await startProduct(product, menuIsOpen);
  else if (code === 'WEBVIEW_BANNER' || code === 'PEDULI_SEHAT') {
    RouterDirector('WEBVIEW_BANNER', {
      title: asText(banner.headerId) || undefined,
      url: asText(banner.linkDirectId),
    });
  } else if (code === 'FAQ') RouterDirector('WEBVIEW_FAQ');
  else if (code === 'HOW_TO_PAY') {
    // checkIsLogin stands first, so a tap by someone signed out ends here without menuIsOpen being
    // called.
    const isOpen = checkIsLogin() && (await menuIsOpen(TransactionIdentities.HOW_TO_PAY_BORROWER));
    if (isOpen) RouterDirector('HOW_TO_PAY_LIST_LOAN');
  }
}
