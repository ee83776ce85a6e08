import { settings, VERSION_BACKEND } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { notificationStore } from '../core/stores/notificationStore';
import { t } from '../i18n/t';
import type { Call, Client } from './client';
import { Endpoints } from './endpoints';
import { asRecord } from './readAnswer';
import { encipher } from './requestData';
import { JWTToken } from './requestSigning';

export class NoToken extends Error {}

/** The JSON body of a call; `username` is the signed-in one, and missing for guests, unless the call names another. */
export async function bodyOf(client: Client, { fields = {}, data, reads }: Call): Promise<Record<string, unknown>> {
  // Nothing could be enciphered, nor the answer read.
  if (client.cipher === 'push' && (data || reads) && !notificationStore.FCMtoken) throw new NoToken();
  if (client.bare) return fields;
  const request: Record<string, unknown> = { version: VERSION_BACKEND, lang: t('languageType'), ...fields };
  if (!client.outside && loginStore.telephone !== null) request.username ||= loginStore.telephone;
  if (data) request.data = await encipher(JSON.stringify(data), client.cipher ?? 'long');
  return { request };
}

export function headersOf(
  client: Client,
  endpoint: string,
  { identity }: Call,
  body: Record<string, unknown>,
): Record<string, string> {
  const headers: Record<string, string> = { 'Content-Type': 'application/json' };
  if (identity) headers['d-key-token'] = JWTToken(identity.type, identity.name);
  if (client.outside) return headers;
  const signedIn = loginStore.telephone !== null;
  if (signedIn && loginStore.session !== null) headers.session_id = loginStore.session;
  if (client.cipher === 'push' && !client.keepsKey) {
    // Tells the server under which key to read `data`: its own record of the token, or the token sent here.
    if (endpoint === Endpoints.BORROWER_LOGIN_ENCRYPT) headers.auth = notificationStore.FCMtoken;
    else if (signedIn) headers.auth = settings.authWord;
    else if (!asRecord(body.request).username) headers.auth = notificationStore.FCMtoken;
  }
  return headers;
}
