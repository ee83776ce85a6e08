/**
 * Shapes places, numbers and mails for links, escaping what would otherwise end or extend them.
 */
export interface Place {
  latitude: number;
  longitude: number;
  label: string;
}

/**
 * A bare # would begin a fragment: "*123#" becomes "tel:*123%23".
 */
export const phoneLink = (number: string) => `tel:${number.replace(/[^\d+*#]/g, '').replaceAll('#', '%23')}`;

export const mailLink = ({ to, body }: { to: string; body?: string }) =>
  `mailto:${encodeURIComponent(to).replaceAll('%40', '@')}${body ? `?body=${encodeURIComponent(body)}` : ''}`;
