import { askNatively, tell, YES_OR_NO } from '../../core/dialogs';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { TextRecognition } from '../../features/idCard/TextRecognition';
import { productOf } from '../../features/products/catalogue';
import { t } from '../../i18n/t';

/** Reads an ID card for the screen that opened it; a card that can't be read may be photographed only. */
export function KTPRecognition({ routeKTPMiss, action }: ScreenParams['KTPRecognition']) {
  const photoOnly = routeKTPMiss && productOf(routeKTPMiss)?.idCard?.photoOnly;

  function photograph() {
    if (!photoOnly) tell(t('something_went_wrong'));
    RouterDirector(photoOnly ?? 'DASHBOARD_BORROWER');
  }
  return (
    <TextRecognition
      title="LABEL_FOTO_KTP"
      onRead={result => {
        PagePop();
        action?.(result);
      }}
      byHand={photograph}
      onUnreadable={() => askNatively('', t('INFO_GLOBAL_OCR_PROBLEM'), photograph, undefined, YES_OR_NO)}
    />
  );
}
