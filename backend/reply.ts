/** What a handler hands back; the server puts it into the envelope. */
export interface Reply {
  fields: Record<string, unknown>;
  /** Becomes `data`, enciphered with the key that opened the request. */
  secret?: unknown;
  /** The answer of a service without envelope: `fields` is the whole body. */
  bare?: boolean;
}

type Fields = Record<string, unknown>;

/** A success unless `responseStatus` says otherwise. `data` travels enciphered. */
export const reply = ({ data, ...fields }: Fields = {}): Reply => ({
  fields: { responseStatus: 'SUCCESS', responseMessage: 'Berhasil', ...fields },
  secret: data,
});

/** The same with every field readable, `data` included: lookups and the session. */
export const plainReply = (fields: Fields = {}): Reply => ({
  fields: { responseStatus: 'SUCCESS', responseMessage: 'Berhasil', ...fields },
});

export const refusal = (responseMessage: string, responseStatus = 'FAILED', fields: Fields = {}): Reply => ({
  fields: { responseStatus, responseMessage, ...fields },
});

/** There is nothing of what was asked for. */
export const nothing = (responseMessage: string): Reply => refusal(responseMessage, 'EMPTY');

export const bareReply = (body: Fields): Reply => ({ fields: body, bare: true });

/** What the app takes as the end of its session. */
export const sessionEnded = (): Reply => refusal('EXPKELVO45', 'EXPKELVO45');
