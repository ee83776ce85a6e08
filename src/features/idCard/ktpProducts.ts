import type { PlainDestination } from '../../core/navigation/ScreenParams';
import type { ProductCode } from '../products/catalogue';

export interface KtpProduct {
  /** Only photographs the card, when it can't be read; without it there is no way on but home. */
  photoOnly?: PlainDestination;
  /** The list of occupations to choose from. */
  jobs: 'job' | 'position';
  /** The form that goes on with it. */
  next: PlainDestination;
}

const agriculture: KtpProduct = {
  photoOnly: 'AGRICULTURE_PHOTOS_NAVIGATOR',
  jobs: 'position',
  next: 'AGRICULTURE_DATA_PERSONAL_1',
};

/** What an ID card leads to in each product. */
export const ktpProducts: { [Code in ProductCode]?: KtpProduct } = {
  PREPAID_RESELLER_FORM: {
    photoOnly: 'REGISTRATION_PHOTOS_UPLOAD',
    jobs: 'job',
    next: 'BORROWER_DATA_PERSONAL_1',
  },
  KASVIRO_FORM: {
    photoOnly: 'REGISTRATION_PHOTOS_UPLOAD',
    jobs: 'job',
    next: 'BORROWER_UPL_DATA_PERSONAL_1',
  },
  KELVORA_PAYLATER_FORM: {
    photoOnly: 'BORROWER_PAYLATER_DATA_PERSONAL_PHOTO_UPLOAD',
    jobs: 'job',
    next: 'BORROWER_PAYLATER_DATA_PERSONAL_1',
  },
  AGRICULTURE_FORM: agriculture,
  AGRICULTURE_PAYLATER_FORM: agriculture,
  AGRICULTURE_INTEREST_PAYLATER_FORM: {
    photoOnly: 'PETERNAK_PHOTOS_NAVIGATOR',
    jobs: 'position',
    next: 'PETERNAK_DATA_PERSONAL_1',
  },
  OMBREVIX_FORM: { jobs: 'job', next: 'OMBREVIX_DATA_PERSONAL_1' },
};
