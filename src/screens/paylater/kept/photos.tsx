/*
 * Serves two routes, a photo page shared by several sections and a text camera. The photo page
 * picks its settings by `fromWhere`, the name of the section that opened it.
 */
import { tellNatively } from '../../../core/dialogs';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';
import { registrationPhotosUploadStore } from '../../../features/capture/registrationPhotosUploadStore';
import { TextCamera } from '../../../features/capture/TextCamera';
import { t } from '../../../i18n/t';
import { card, employeeCard, Photo } from '../photos';

const business = {
  slot: registrationPhotosUploadStore.business,
  line: 'photo_then_business',
  next: () => RouterDirector('AGRICULTURE_DATA_BUSINESS'),
} as const;

/**
 * Stands in for the way on when the origin is unknown.
 */
const tellNoRoute = () => void tellNatively('', t('LABEL_ROUTER_ERROR_NO_PRODUCT_ID'));

/** An earlier page for the photo of any section. */
export function SectionPhoto({ data }: ScreenParams['PhotoUploadPaylater']) {
  if (data?.fromWhere === 'DATA_EMPLOYMENT') return <Photo {...employeeCard} />;
  if (data?.fromWhere === 'DATA_USAHA') return <Photo {...business} />;
  // Whatever isn't employment or business gets the card's photo. Only DATA_PERSONAL also gets its
  // way on; with any other origin, or without `data`, going on shows a message instead.
  return <Photo {...card} next={data?.fromWhere === 'DATA_PERSONAL' ? card.next : tellNoRoute} />;
}

/** A camera that leads back to the list of documents. */
export const Camera64 = (params: ScreenParams['Camera64Paylater']) => (
  <TextCamera {...params} signs back={() => RouterDirector('PAYLATER_PERSONAL_PHOTO_NAVIGATOR')} />
);
