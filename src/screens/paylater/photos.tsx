import { tellNatively } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { PhotoPage } from '../../features/capture/PhotoPage';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { t } from '../../i18n/t';
import { slots } from './registration';

/** The photo that a section needs before its form. */
const pages = {
  DATA_PERSONAL: {
    slot: slots.ktp,
    line: 'photo_then_personal',
    next: 'BORROWER_PAYLATER_DATA_PERSONAL_1',
  },
  DATA_EMPLOYMENT: {
    slot: slots.employeeCard,
    line: 'photo_then_job',
    next: 'PAYLATER_DATA_EMPLOYEE_1',
  },
  DATA_USAHA: {
    slot: registrationPhotosUploadStore.business,
    line: 'photo_then_business',
    next: 'AGRICULTURE_DATA_BUSINESS',
  },
} as const;

interface Props {
  of: keyof typeof pages;
  /** What it is called when it isn't there yet. */
  missing?: string;
  goOn?: () => void;
}

const Photo = ({ of, missing, goOn }: Props) => {
  const { slot, line, next } = pages[of];
  return (
    <PhotoPage
      slot={slot}
      then={line}
      missing={missing ? { text: t('custom_empty_photo_err', { title: missing }) } : undefined}
      next={goOn ?? (() => RouterDirector(next))}
      back={() => RouterDirector('PAYLATER_REGISTRATION_NAVIGATOR')}
      showHomeButton={false}
    />
  );
};

export const CardPhoto = () => <Photo of="DATA_PERSONAL" missing="KTP" />;
export const EmployeeCardPhoto = () => <Photo of="DATA_EMPLOYMENT" missing="ID CARD" />;

const tellNoRoute = () => void tellNatively('', t('LABEL_ROUTER_ERROR_NO_PRODUCT_ID'));

/** An earlier page for any of them, which no screen opens. */
export function SectionPhoto({ data }: ScreenParams['PhotoUploadPaylater']) {
  const of = data?.fromWhere;
  return of && of in pages ? <Photo of={of as keyof typeof pages} /> : <Photo of="DATA_PERSONAL" goOn={tellNoRoute} />;
}
