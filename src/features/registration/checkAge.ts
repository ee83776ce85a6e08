import { millisToSentDate } from '../../core/dateHelpers';
import type { AnyPost } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** For a page's `asks`: the server alone knows who is old enough. */
export const checkAge =
  (post: AnyPost) =>
  ({ dateSelectedMillis }: { dateSelectedMillis: number | '' }) =>
    post(Endpoints.CHECK_AGE_SERVER, { data: { birthofdate: millisToSentDate(dateSelectedMillis) } });
