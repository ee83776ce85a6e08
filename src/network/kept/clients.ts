import { tell } from '../../core/dialogs';
import { SERVER, SERVER_WEB } from '../../core/settings';
import { t } from '../../i18n/t';
import { timeLimit as within } from '../../platform/timeLimit';
import type { Call } from '../client';
import { postAPI } from '../clients';
import { errorConnectionMessage } from '../connectionMessages';
import { isKnownOffline } from '../connectivity';
import type { Endpoint } from '../endpoints';
import { request } from '../request';
import { timeLimits } from '../timeLimits';

/** As postAPI, with the caller's own time limit for each try. */
export const postAPITimeout = <Value = unknown>(endpoint: Endpoint<'none'>, timeLimit: number, call?: Call<Value>) =>
  postAPI(endpoint, { ...call, timeLimit });

/** As postAPI_SITBackground, for whoever waits. */
export const postAPI_SIT = <Value = unknown>(endpoint: Endpoint<'none'>, call?: Call<Value>) =>
  request({ base: SERVER_WEB, outside: true, retries: false }, endpoint, call);

/** To any address, which therefore gets no session. */
export const postAPI_URL = <Value = unknown>(address: string, call?: Call<Value>) =>
  request({ base: '', outside: true, retries: false }, address, call);

/** The same without an envelope around the fields, and without a word about what fails. */
export const postAPI_RAW = <Value = unknown>(address: string, call?: Call<Value>) =>
  request({ base: '', outside: true, bare: true, quiet: true, retries: false }, address, call);

/** The parsed answer to a question without headers or body; undefined when there is none. */
export async function getAPI(endpoint: Endpoint<'none'>): Promise<unknown> {
  if (isKnownOffline()) {
    tell(t('INFO_GLOBAL_OFFLINE'));
    return undefined;
  }
  const ask = async () => (await fetch(SERVER + endpoint, { credentials: 'omit' })).json();
  return within(ask(), timeLimits.load, endpoint).catch(() => errorConnectionMessage());
}
