import { t } from '../i18n/t';
import type { NoAnswerReason, RealAnswer } from './answer';
import type { Client } from './client';
import { asRecord, asText, type Reader } from './readAnswer';
import { readData } from './requestData';

/** A response that is no answer. The API says in two ways that it doesn't know an address. */
export type Unusable = {
  kind: 'unusable';
  reason: Extract<NoAnswerReason, 'failed' | 'notFound' | 'sessionEnded'> | 'unknownPage';
};

const unusable = (reason: Unusable['reason']): Unusable => ({ kind: 'unusable', reason });

/** The answer that a response holds, or why it holds none that can be used. */
export function readResponse<Value>(
  client: Client,
  response: { status: number; text: string },
  reads?: Reader<Value>,
): RealAnswer<Value> | Unusable {
  const checksStatus = !client.quiet && !client.outside;
  const missing = unusable(response.status === 404 ? 'notFound' : 'failed');
  if (checksStatus && (response.status < 200 || response.status > 299)) return missing;
  const body = readJson(response.text);
  if (checksStatus && body?.status === '404' && body.message === 'Page Not Found') return unusable('unknownPage');
  const callback = client.outside ? withoutEnvelope(body ?? {}) : body?.callback;
  if (typeof callback !== 'object' || callback === null) return missing;

  const fields = asRecord(callback);
  const status = asText(fields.responseStatus);
  // Nobody knows what it wants to say: a refusal says so.
  if (!status) return unusable('failed');
  const message = asText(fields.responseMessage) || t(status === 'SUCCESS' ? 'request_done' : 'request_refused');
  if (status === 'EXPKELVO45' && message === 'EXPKELVO45') return unusable('sessionEnded');

  const data = readData(client.cipher, fields.data);
  const value = reads?.(client.cipher ? data.value : { ...fields, data: data.value });
  // A refusal keeps its message even when its data can't be read; a success without its data is none.
  const isUnreadable = data.unreadable || (reads && value === undefined);
  if (isUnreadable && status === 'SUCCESS') return unusable('failed');
  return { kind: 'answer', status, message, callback: fields, data: data.value, value };
}

function readJson(text: string): Record<string, unknown> | undefined {
  try {
    return asRecord(JSON.parse(text));
  } catch {
    return undefined;
  }
}

/** The services beside the API answer with plain fields, and put some into a `callback` all the same. */
function withoutEnvelope({ callback, ...fields }: Record<string, unknown>) {
  if (!callback && Object.keys(fields).length === 0) return undefined;
  return { responseStatus: fields.status, responseMessage: fields.message, ...fields, ...asRecord(callback) };
}
