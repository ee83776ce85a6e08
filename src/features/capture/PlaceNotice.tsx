import { Notice } from '../../components/Notice';
import { t } from '../../i18n/t';
import type { usePlaceCheck } from './usePlaceCheck';

/** Says that no photo can be sent while the phone may not tell its place, and lets it be allowed. */
export const PlaceNotice = ({ isRefused, allow }: ReturnType<typeof usePlaceCheck>) =>
  isRefused ? <Notice tone="wrong" text={t('place_refused')} way={{ label: t('place_allow'), action: allow }} /> : null;
