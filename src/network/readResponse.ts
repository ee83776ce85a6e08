import { t } from '../i18n/t';
import type { NoAnswerReason, RealAnswer } from './answer';
import type { Client } from './client';
import { isTellable, kindOf } from './endpoints';
import { asRecord, asText, isRecord, type Reader } from './readAnswer';
import { readData } from './requestData';

/** A response that is no answer. The API says in two ways that it doesn't know an address. */
export type Unusable = {
  kind: 'unusable';
  reason: Extract<NoAnswerReason, 'failed' | 'notFound' | 'sessionEnded' | 'unreadable'> | 'unknownPage';
  /** For the support team: what of it can't be read. Never a word of what it says. */
  what?: string;
};

const unusable = (reason: Unusable['reason'], what?: string): Unusable => ({ kind: 'unusable', reason, what });

/**
 * The answer that a response holds, or why it holds none that can be used. Only what somebody needs of it must be there:
 * a status may be missing, and data that nobody reads may be anything.
 */
export function readResponse<Value>(
  client: Client,
  endpoint: string,
  response: { status: number; text: string },
  reads?: Reader<Value>,
): RealAnswer<Value> | Unusable {
  const isGood = response.status >= 200 && response.status <= 299;
  const missing = unusable(response.status === 404 ? 'notFound' : 'failed');
  // Quiet clients look into a fault as well: what counts there stands below. Beside the API it has the shape of an answer.
  if (client.outside ? response.status >= 500 : !client.quiet && !isGood) return missing;
  // Somebody else's page may come in place of an answer; beside the API a plain word may be one.
  const isPage = client.outside && /^\s*</.test(response.text);
  const unreadable = (what: string) => (isGood && !isPage ? unusable('unreadable', what) : missing);
  const body = readJson(response.text);
  if (!isRecord(body)) return unreadable('no JSON');
  if (body.status === '404' && body.message === 'Page Not Found') return unusable('unknownPage');
  const fields = client.outside ? withoutEnvelope(body) : body.callback;
  if (!isRecord(fields)) return unreadable('no callback');

  const status = asText(fields.responseStatus);
  const words = asText(fields.responseMessage);
  if (status === 'EXPKELVO45' && words === 'EXPKELVO45') return unusable('sessionEnded');
  // Some deeds have a success of their own name.
  const isDone = /^(SUCCESS|BERHASIL)/.test(status);
  if (!isGood) {
    // A server in trouble refuses whatever it is asked, and who refuses here says nothing of what is kept.
    if (!isDone && (response.status >= 500 || kindOf(endpoint) === 'load')) return missing;
    // A gateway speaks in numbers.
    if (client.outside && !isRecord(body.callback) && !/\D/.test(status)) return missing;
  }
  // Whether it was carried out must not be guessed.
  if (!status && kindOf(endpoint) === 'submit' && !(words && isTellable(endpoint))) return unreadable('no status');
  const message = words || t(isDone ? 'request_done' : 'request_refused');

  const data = readData(client.cipher, fields.data);
  const value = data.unreadable ? undefined : reads?.(client.cipher ? data.value : { ...fields, data: data.value });
  // A refusal keeps its message; a success without what it must bring is none.
  if (reads && value === undefined && status === 'SUCCESS') {
    return unreadable(data.unreadable ? 'data under another key' : 'data without what is needed');
  }
  return { kind: 'answer', status, message, callback: fields, data: data.value, value };
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The services beside the API say their status at the top, and put some fields into a `callback` all the same. */
function withoutEnvelope({ callback, ...fields }: Record<string, unknown>): Record<string, unknown> {
  const inner = asRecord(callback);
  return {
    ...fields,
    ...inner,
    responseStatus: asText(fields.status) || inner.responseStatus,
    responseMessage: inner.responseMessage || fields.message,
  };
}
