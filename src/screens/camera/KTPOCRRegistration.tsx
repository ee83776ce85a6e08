/*
 * Opens the ID card form of the product that `codeName` names, once the kept review has loaded. A
 * product without ID card settings gets a message and the way home instead.
 */
import { useEffect } from 'react';
import { Loaded } from '../../components/form';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { KtpRegistration } from '../../features/idCard/KtpRegistration';
import { keptReview } from '../../features/idCard/ktpCache';
import { productOf } from '../../features/products/catalogue';
import { t } from '../../i18n/t';

/** The ID card of the product in progress. */
export function KTPOCRRegistration({ codeName, take }: ScreenParams['KTPOCRRegistration']) {
  // Undefined both for a code without a product and for a product without an ID card.
  const product = productOf(codeName)?.idCard;
  // The message and the move are side effects, so they wait until after drawing; until the move is
  // done the page stays blank.
  useEffect(() => {
    if (product) return;
    tell(t('something_went_wrong'));
    RouterDirector('DASHBOARD_BORROWER');
  }, [product]);
  if (!product) return null;
  return (
    <Loaded title="LABEL_GLOBAL_COMPLETE_YOUR_DATA" load={keptReview}>
      {review => <KtpRegistration codeName={codeName} product={product} review={review} take={take} />}
    </Loaded>
  );
}
