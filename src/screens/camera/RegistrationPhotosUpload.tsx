import { tellNatively } from '../../core/dialogs';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { productInProgress } from '../../core/productInProgress';
import { PhotoPage } from '../../features/capture/PhotoPage';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { showDataPersonalDataFirstCallUPL } from '../../features/idCard/showDataPersonalDataFirstCallUPL';
import { t } from '../../i18n/t';

const tellNoRoute = () => void tellNatively('', t('LABEL_ROUTER_ERROR_NO_PRODUCT_ID'));

/** The personal data begin with another form in each product. */
function openPersonalData() {
  const { codeName } = productInProgress();
  if (codeName === 'PREPAID_RESELLER_FORM') RouterDirector('BORROWER_DATA_PERSONAL_1');
  else if (codeName === 'KASVIRO_FORM') RouterDirector('UPL_DATA_PERSONAL');
  else if (codeName === 'OMBREVIX_FORM') RouterDirector('OMBREVIX_DATA_PERSONAL_1');
  else tellNoRoute();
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
  return (
    <PhotoPage
      slot={registrationPhotosUploadStore.ktp}
      next={openPersonalData}
      then="photo_then_personal"
      back={() => RouterDirector('DASHBOARD_BORROWER')}
    />
  );
}
