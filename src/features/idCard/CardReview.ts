import { makeAutoObservable, observable } from 'mobx';
import { checkKTP } from '../../core/nik';
import { emptyKtpRecord, type KtpRecord } from '../../core/stores/emptyKtpRecord';
import { t } from '../../i18n/t';
import { isSameName } from '../lookups';
import { ktpFields } from './ktpFields';
import { fromCard } from './ktpRecord';
import type { KtpReading } from './readKtp';

type Field = keyof KtpRecord;
/** What the card's reader calls them. */
const onCard: Partial<Record<string, string>> = Object.fromEntries(ktpFields.map(([field, { card }]) => [field, card]));

/** An exact hit in one of these lists is surer than any second look. */
const LISTED = new Set<Field>([
  'province',
  'city',
  'subDistrict',
  'village',
  'religion',
  'statusPerkawinan',
  'occupation',
]);

/** Nothing can be said of a region while the one around it is missing. */
const AROUND: Partial<Record<Field, Field>> = { city: 'province', subDistrict: 'city', village: 'subDistrict' };

/** A card that the borrower looks through: what was read from it, and what he has made of that. */
export class CardReview {
  readonly draft: KtpRecord;
  /** What he has changed since the last photo. */
  readonly edited = observable.map<string, unknown>();
  /** All values can be changed; otherwise only the doubtful ones. */
  isOpen = false;
  /** The server has its values: they are the borrower's now, no reader's. */
  isConfirmed = false;
  /** Each photo starts the form anew. */
  photos = 0;
  private read: Partial<KtpRecord> = {};
  private places: Partial<Record<string, number>> = {};
  private readonly editedBefore = new Set<string>();

  constructor(
    kept: Partial<KtpRecord>,
    private unclear: readonly string[],
    /** What he had changed when he left. */
    corrections: Partial<KtpRecord> = {},
  ) {
    this.draft = { ...emptyKtpRecord(), ...kept, ...corrections };
    this.read = kept;
    this.edited.merge(corrections);
    makeAutoObservable<this, 'editedBefore'>(this, { editedBefore: false });
  }

  /** Nothing stays of the last photo but the id at the server, whose place the new one takes. */
  fill({ ktpData, unclear, places }: KtpReading) {
    for (const field of this.edited.keys()) this.editedBefore.add(field);
    this.edited.clear();
    this.isConfirmed = false;
    this.read = fromCard(ktpData);
    this.unclear = unclear;
    this.places = places;
    Object.assign(this.draft, emptyKtpRecord(), this.read, { idFotoKtp: this.draft.idFotoKtp });
    this.photos++;
  }

  /** There may be a photo of a card that nobody could read. What was read always has its nationality. */
  get isRead(): boolean {
    return Boolean(this.read.nationality);
  }

  /** What the borrower has changed, also on an earlier photo. */
  get changed(): ReadonlySet<string> {
    return new Set([...this.editedBefore, ...this.edited.keys()]);
  }

  /** How far down the card a value stands, as a share of its height. */
  placeOf = (field: string) => this.places[onCard[field] ?? ''];

  /** Why a value needs a look. */
  doubtOf = (field: Field): string | undefined => {
    const { draft } = this;
    const value = draft[field];
    const around = AROUND[field];
    const name = onCard[field];
    if (!name || (around && draft[around] === '')) return undefined;
    if (value === '') return t('ktp_not_read');
    if (field === 'ktp' && draft.dateSelectedMillis && checkKTP(draft.ktp, draft.dateSelectedMillis, draft.gender)) {
      return t('ktp_unlike_birth');
    }
    const isAsRead = isSameName(String(value), String(this.read[field]));
    const isClear = LISTED.has(field) || !this.unclear.includes(name);
    return isAsRead && isClear ? undefined : t('ktp_unclear');
  };

  get doubts(): number {
    return ktpFields.filter(([field]) => !this.edited.has(field) && this.doubtOf(field)).length;
  }
}
