import { asFlag, asNumber, asRecord, asText } from '../../network/readAnswer';

export type CustomNotification = {
  type: string;
  title: string;
  body: string;
  /** Epoch milliseconds. */
  date: number;
  largeIcon: string;
  bigPicture: string;
  hasPicture: boolean;
  bigText: string;
};

/** The message as the server wrote it into the push data; null when it can't be read. */
export function readCustomNotification(text: string | undefined): CustomNotification | null {
  try {
    const parsed: unknown = JSON.parse(text ?? '');
    if (typeof parsed !== 'object' || parsed === null) return null;
    const values = asRecord(parsed);
    return {
      type: asText(values.type),
      title: asText(values.title),
      body: asText(values.body),
      date: asNumber(values.date) ?? Date.now(),
      largeIcon: asText(values.large_icon),
      bigPicture: asText(values.big_picture),
      hasPicture: asFlag(values.has_picture),
      bigText: asText(values.big_text),
    };
  } catch {
    return null;
  }
}
