import { millisToSentDate } from '../../core/dateHelpers';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The server alone knows who is old enough. */
export const checkAge = ({ dateSelectedMillis }: { dateSelectedMillis: number | '' }) =>
  postAPIEncryptV2(Endpoints.CHECK_AGE_SERVER, { data: { birthofdate: millisToSentDate(dateSelectedMillis) } });
