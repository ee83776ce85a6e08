import { RouterDirector } from '../../core/navigation/RouterDirector';
import { asText } from '../../network/readAnswer';
import { TransactionIdentities } from '../../network/transactionIdentities';
import type { MenuIsOpen } from '../menuGate/useMenuGate';
import { type ProductCode, productOf } from '../products/catalogue';
import { startProduct } from '../products/openProduct';
import { checkIsLogin } from '../session/checkIsLogin';
import type { Banner } from './bannerStore';

/** The tap codes that stand for a product. */
const products: Partial<Record<string, ProductCode>> = {
  UANG_ELEKTRONIK: 'prepaidPurchase',
  PREPAID_TRANSACTION: 'prepaidPurchase',
  CREATE_LOAN: 'PREPAID_RESELLER_FORM',
  AGRICULTURE_CREATE_LOAN: 'AGRICULTURE_FORM',
  CREATE_LOAN_PAYLATER: 'KELVORA_PAYLATER_FORM',
  KELVORA_PAYLATER_FORM: 'KELVORA_PAYLATER_FORM',
  CREATE_LOAN_UPL_REAL: 'KASVIRO_FORM',
};

interface Tap {
  /** Made on the guests' home: it leads to what guests may see. */
  guest: boolean;
  menuIsOpen: MenuIsOpen;
}

/** Opens what a banner advertises. Codes of later versions open nothing. */
export async function openBanner(banner: Banner, { guest, menuIsOpen }: Tap): Promise<void> {
  const code = asText(banner.menuNameMobile);
  const product = products[code];
  const guestRoute = product && productOf(product)?.guestRoute;
  if (guest && guestRoute) RouterDirector(guestRoute);
  else if (product) await startProduct(product, menuIsOpen);
  else if (code === 'WEBVIEW_BANNER' || code === 'PEDULI_SEHAT') {
    RouterDirector('WEBVIEW_BANNER', {
      title: asText(banner.headerId) || undefined,
      url: asText(banner.linkDirectId),
    });
  } else if (code === 'FAQ') RouterDirector('WEBVIEW_FAQ');
  else if (code === 'HOW_TO_PAY') {
    const isOpen = checkIsLogin() && (await menuIsOpen(TransactionIdentities.HOW_TO_PAY_BORROWER));
    if (isOpen) RouterDirector('HOW_TO_PAY_LIST_LOAN');
  }
}
