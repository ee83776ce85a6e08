/** A piece of a message; a link has an address. */
export interface MessagePart {
  text: string;
  link?: string;
}

/** Splits a message at its secure links. A full stop or bracket behind a link belongs to the sentence. */
export function splitLinks(message: string): MessagePart[] {
  return message
    .split(/(https:\/\/[^\s<>"]*[^\s<>".,;:!?)\]'])/)
    .map((text, index) => (index % 2 ? { text, link: text } : { text }))
    .filter(({ text }) => text !== '');
}
