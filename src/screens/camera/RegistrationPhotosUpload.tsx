/*
 * Chooses by `fromWhere` which photo a registration section takes, and ties its slot to the form
 * that follows and to the way back. The business and employee card sections have fixed next pages,
 * while the ID card leads to a form that depends on the product in progress.
 */
import { tellNatively } from '../../core/dialogs';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { PhotoPage } from '../../features/capture/PhotoPage';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { showDataPersonalDataFirstCallUPL } from '../../features/cashLoan/showDataPersonalDataFirstCallUPL';
import { inProgress } from '../../features/products/catalogue';
import { t } from '../../i18n/t';

/** The personal data begin with another form in each product. */
function openPersonalData() {
  // Read at the moment of the press, so it follows the product in progress then. Without a
  // product, or without ID card settings, a dialog tells so and the page stays.
  const next = inProgress()?.idCard?.next;
  if (next) RouterDirector(next);
  else void tellNatively('', t('LABEL_ROUTER_ERROR_NO_PRODUCT_ID'));
}

/** The photo that a section of the registration needs before its form. */
export function RegistrationPhotosUpload({ data }: ScreenParams['registrationPhotosUpload']) {
  if (data?.fromWhere === 'DATA_USAHA') {
    const next = () => RouterDirector('BORROWER_PEDAGANG_PULSA_DATA_BUSINESS_1');
    return (
      <PhotoPage
        slot={registrationPhotosUploadStore.business}
        next={next}
        then="photo_then_business"
        back={PagePop}
        showHomeButton={false}
      />
    );
  }
  // The way back opens the personal data again instead of popping the page.
  if (data?.fromWhere === 'DATA_EMPLOYMENT') {
    return (
      <PhotoPage
        slot={registrationPhotosUploadStore.employeeCard}
        next={() => RouterDirector('UPL_DATA_JOB')}
        then="photo_then_job"
        back={() => void showDataPersonalDataFirstCallUPL()}
      />
    );
  }
  // Any other `fromWhere`, and a page opened without data, ends up here. KTPRecognition counts on
  // that: it opens its photo page without parameters.
  return (
    <PhotoPage
      slot={registrationPhotosUploadStore.ktp}
      next={openPersonalData}
      then="photo_then_personal"
      back={() => RouterDirector('DASHBOARD_BORROWER')}
    />
  );
}
