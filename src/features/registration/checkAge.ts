import { millisToSentDate } from '../../core/dateHelpers';
import { Endpoints } from '../../network/endpoints';
import type { SectionCall } from './createSection';

/** For a page's `asks`: the server alone knows who is old enough. */
export const checkAge =
  (post: SectionCall[0]) =>
  ({ dateSelectedMillis }: { dateSelectedMillis: number | '' }) =>
    post(Endpoints.CHECK_AGE_SERVER, { data: { birthofdate: millisToSentDate(dateSelectedMillis) } });
