import { isAllowedPage } from '../../platform/pages/isAllowedPage';

/** A piece of a message; a link has an address. */
interface MessagePart {
  text: string;
  link?: string;
}

/**
 * Splits a message at the links that a web view would take too. A full stop or bracket behind a link belongs to the
 * sentence.
 */
export function splitLinks(message: string): MessagePart[] {
  return message
    .split(/(https:\/\/[^\s<>"]*[^\s<>".,;:!?)\]'])/)
    .map((text, index) => (index % 2 && isAllowedPage(text) ? { text, link: text } : { text }))
    .filter(({ text }) => text !== '');
}
