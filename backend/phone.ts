import { randomUUID } from 'node:crypto';
import { encodeLegacy, open, seal, signToken } from '../src/core/cipher';
import { settings } from '../src/core/settings';
import { Endpoints as E } from '../src/network/endpoints';
import { asRecord, asText } from '../src/network/readAnswer';
import { TransactionIdentities as T, type TransactionIdentity } from '../src/network/transactionIdentities';
import { sessionProof } from './sessionProof';

interface Call {
  fields?: Record<string, unknown>;
  data?: Record<string, unknown>;
  /** Which key enciphers `data`, and the answer's. */
  key?: 'long' | 'push';
  identity?: TransactionIdentity;
}

/** A phone without a screen: the other phone of a test, speaking the same ciphers as the app. */
export class Phone {
  readonly token = randomUUID();
  readonly udid = randomUUID();
  telephone?: string;
  session?: string;

  constructor(private readonly address: string) {}

  async call(path: string, { fields, data, key = 'long', identity }: Call = {}) {
    const secret = key === 'long' ? settings.longKey : this.token;
    const headers: Record<string, string> = { 'Content-Type': 'application/json' };
    if (this.session) headers.session_id = this.session;
    if (identity)
      headers['d-key-token'] = signToken(
        { sub: identity.type, iss: identity.name },
        settings.jwtSigningKey,
        Date.now(),
      );
    if (key === 'push') headers.auth = this.telephone ? settings.authWord : this.token;
    const request = {
      version: '25',
      lang: 'ID',
      username: this.telephone,
      ...fields,
      ...(data && { data: seal(JSON.stringify(data), secret) }),
    };
    const answer = await fetch(`${this.address}/borrower/json/${path}`, {
      method: 'POST',
      headers,
      body: JSON.stringify({ request }),
    });
    const callback = asRecord(asRecord(JSON.parse(await answer.text())).callback);
    const sealed = typeof callback.data === 'string' && path !== E.SESSION;
    return {
      status: asText(callback.responseStatus),
      callback,
      data: sealed ? JSON.parse(open(asText(callback.data), secret)) : callback.data,
    };
  }

  /** Signs in and opens a session, as the app does up to its home. */
  async signIn(telephone: string, password: string) {
    const data = {
      username: telephone,
      password: this.legacy(password),
      operatingSystem: 'A',
      token: this.token,
      udid: this.udid,
    };
    const login = await this.call(E.BORROWER_LOGIN_ENCRYPT, { key: 'push', identity: T.LOGIN, data });
    if (login.status !== 'SUCCESS') return login;
    this.telephone = telephone;
    await this.openSession();
    return login;
  }

  async openSession() {
    this.session = undefined;
    const answer = await this.call(E.SESSION, {
      fields: { operatingSystem: 'A', data: sessionProof(this.telephone ?? '', this.udid) },
    });
    if (answer.status === 'SUCCESS') this.session = asText(answer.data);
    return answer;
  }

  /** Passwords and PINs inside `data`. */
  legacy = (text: string) => encodeLegacy(text, settings.legacyCipherKey);
}
