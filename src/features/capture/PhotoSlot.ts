import type { Wording } from '../../components/form/wording';
import type { IconName } from '../../components/Icon';
import type { AppConstants } from '../../core/appConstants';
import type { ServerId } from '../../core/received';
import type { TextKey } from '../../i18n/texts';
import type { Stored, Trouble } from './uploadImageWithLocation';

/** What the camera draws to show where the subject belongs. */
export type CameraGuide = 'rectangle' | 'paper' | 'selfie' | 'card' | 'KTP';

/** What a photo is, wherever its id is kept. */
export interface PhotoKind {
  /** Begins the name of its file at the server. */
  name: string;
  /** Keeps photos apart that must not be mixed up; the name if not given. */
  key?: string;
  title: Wording;
  /** What to photograph, where the title doesn't say it. */
  subject?: TextKey;
  /** Asks for the photo; a person if not given. */
  icon?: IconName;
  readonly guide?: CameraGuide;
  /** What makes a good photo of it; that of its guide if not given. */
  hint?: TextKey;
  /** What the camera hands over; its file if not given, which takes less memory. */
  comesAs?: 'text';
  /** As the server knows this photo; "image/jpg" if not given. */
  contentType?: 'image/png' | 'image/jpg';
  /** Sent without saying where the phone is. */
  withoutPlace?: true;
  /** What else the server must take before the photo counts as sent; gives what went wrong. */
  keeps?: (stored: Stored) => Promise<Trouble | undefined>;
  /** The photo that the server has belongs to something already filed: a new one doesn't take its place. */
  isSpent?: () => boolean;
  /** Each product has its own: what waits to be sent for one is nothing to another. */
  ofProduct?: true;
  /** Where its id waits on the phone until a section has been saved with it, of whichever product. */
  waitsAs?: (typeof AppConstants)['DATA_PERSONAL' | 'DATA_USAHA' | 'DATA_EMPLOYMENT'];
}

/** Where the id of a photo belongs; a field of a form is such a place. */
export interface PhotoId {
  readonly value: ServerId | undefined;
  change(id: ServerId): void;
}

/**
 * One photo of one section:
 *
 *     const businessPhoto: PhotoSlot = {
 *       name: 'DATA_USAHA', title: 'LABEL_DATA_USAHA', contentType: 'image/png', waitsAs: 'DATA_USAHA',
 *       id: idIn(dataUsahaStore, 'idFotoUsaha'),
 *     };
 *     <PhotoPage slot={businessPhoto} next={…} back={…} />
 *
 * With `photo: businessPhoto` the section's save brings it to the server if that hasn't happened yet.
 */
export interface PhotoSlot extends PhotoKind {
  id: PhotoId;
}

/** The field of a store that holds a photo's id. */
export const idIn = <Field extends string>(store: { [F in Field]: ServerId | undefined }, field: Field): PhotoId => ({
  get value() {
    return store[field];
  },
  change(id) {
    store[field] = id;
  },
});
