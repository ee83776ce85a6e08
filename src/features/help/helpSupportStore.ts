import { createStore } from '../../core/createStore';
import { settings } from '../../core/settings';

/** A row of the help centre, as the server sends it. */
export interface ContactChannel {
  /** "Telephone" is dialled; anything else opens `schemaUrl`. */
  iconType: string;
  /** The first line is the title, or the number to dial; the rest describes it. */
  id: string;
  schemaUrl: string;
  /** The row's picture in base64. */
  imageIcon: string;
}

/** How to reach the service. */
export const helpSupportStore = createStore(() => ({
  email: settings.helpEmail,
  contact_us2: [] as ContactChannel[],
}));
