import { observable, reaction, runInAction } from 'mobx';
import type { Edited } from '../../components/form';
import { asNewest } from '../../core/asNewest';
import { dropDraft, keepDraft } from '../../core/drafts';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { onForget } from '../../core/personalData';
import type { Refusal } from '../../core/Refusal';
import { editableFlagStore } from '../../core/stores/editableFlagStore';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { accepted, refusalOf } from '../../network/accepted';
import { type Answer, isSuccess, none } from '../../network/answer';
import { type ClientCall, send } from '../../network/clients';
import { newestPhotos } from '../capture/newestPhoto';
import { photoSaved, waitingId } from '../capture/Photo';
import type { PhotoSlot } from '../capture/PhotoSlot';
import { photoArrives } from '../capture/PhotoStatus';
import { isLeftUnsaved } from './leftUnsaved';
import { draftOwner, forgetTyped, keptFor, type Values, withProduct } from './sectionDraft';
import { isTold, type Rows, translate } from './sectionRows';
import { isEmpty, rulesOf } from './sectionRules';

type Name<Draft> = keyof Draft & string;

export interface SectionSettings<Draft extends object> {
  /** Names the draft that the phone keeps of what was typed and not saved; each product has its own. */
  name: string;
  /** A store, as several pages and sections read it. */
  draft: Draft;
  rows: Rows<Draft>;
  /** Fields that the server closes once they are filled … */
  locks?: readonly Name<Draft>[];
  /** … unless it says with one of these that they may be changed. */
  opensAt?: readonly string[];
  /** Of those, the ones that stay closed whatever it says. */
  closed?: readonly Name<Draft>[];
  /** Sent before the section is saved, if it still waits on the phone. */
  photo?: PhotoSlot;
  load?: ClientCall;
  /** Without it the section is only read. */
  save?: ClientCall;
  /** What counts in place of these values, as on the page; nothing when that can't be told. */
  instead?: (values: Draft) => Partial<Draft> | Promise<Partial<Draft> | undefined>;
  /** What goes along with the save: `withProduct`, `withUsername` or more. */
  sends?: () => Record<string, unknown>;
  /** Hears the status of each save. */
  tracks?: (status: string) => void;
  /** Runs once the server has it. */
  onSaved?: () => unknown;
}

export interface Section<Draft extends object> {
  draft: Draft;
  /** What the borrower has typed or confirmed and not sent. */
  edited: Edited;
  photo?: PhotoSlot;
  isLocked: (field: string) => boolean;
  /**
   * Fills the draft from the server, then with what was typed and not sent. Gives nothing when no answer came, or when
   * another section was opened since; `heard` runs when the server had a record. After a refusal all stays as it was, as
   * nobody knows what the server has: the next save would replace it. A `Refusal` is truthy, too: only `true` may open the
   * form.
   */
  load: (heard?: () => void) => Promise<true | Refusal | undefined>;
  /** Whether the server's record has a value for a field. */
  isStored: (field: Name<Draft>) => boolean;
  /** What the server last said or took; a field is missing while nobody knows, as after a lost answer. */
  record: () => Partial<Draft>;
  /** Whether something was changed that the server doesn't have; `instead` counts in place of typed values. */
  isUnsaved: (instead?: Partial<Draft>) => boolean;
  /** The same before data are handed in, of a section that he has left or hasn't opened since the start. */
  isLeftUnsaved: () => Promise<boolean>;
  /** What he has typed and not sent, for another section with the same fields: nothing once its `record` has news. */
  typedBefore: (record: Values) => Promise<Values>;
  /**
   * Takes the values of the ID card that the borrower has confirmed, also into closed fields, which stay closed. Those
   * that it took before only fill what is empty by now: what was typed or saved since counts.
   */
  take: (card: Partial<Draft>) => void;
  /** Takes values that the server has, as they were saved on another page. */
  learn: (saved: Partial<Draft>) => void;
  /** `instead` is sent in place of typed values, and becomes them once the server has it. */
  save: (instead?: Partial<Draft>) => Promise<Answer>;
}

export function createSection<Draft extends object>(settings: SectionSettings<Draft>): Section<Draft> {
  const { name, photo, load, save, sends } = settings;
  const draft = settings.draft as Draft & Values;
  const rows = translate(settings.rows);
  const { closedIn, takes, newsOn, isChanged } = rulesOf(settings, rows);
  const edited: Edited = observable.map<string, unknown>();
  /** The confirmed card's values in closed fields, which `edited` would open for typing. */
  const confirmed: Edited = observable.map<string, unknown>();
  const locked = observable.set<string>();
  /** The product for which the section was loaded. */
  let owner: string | undefined;
  /** The server's values, as far as they are known. */
  let stored: Values = {};
  /** What it last said or took; what was typed is compared with that. */
  const onRecord = observable.box<Values>({}, { deep: false });
  /** The ID card's, as they were taken last. */
  let card: Values = {};

  const unsent = (): Values => Object.fromEntries([...confirmed, ...edited]);
  function forgetUnsent() {
    edited.clear();
    confirmed.clear();
  }
  /** What was typed since these were sent stays. */
  function forgetSent(sent: Values) {
    for (const values of [edited, confirmed])
      for (const [field, value] of [...values]) if (value === sent[field]) values.delete(field);
  }

  async function keep() {
    if (owner === undefined) return;
    const typed = unsent();
    const over = Object.fromEntries(Object.keys(typed).map(field => [field, stored[field]]));
    if (Object.keys(typed).length > 0) await keepDraft(owner, name, { typed, over, card });
    else await dropDraft(owner, name);
  }

  onForget(() => {
    owner = undefined;
    stored = {};
    onRecord.set({});
    card = {};
    forgetUnsent();
    locked.clear();
  });
  reaction(unsent, () => void keep(), { delay: 300 });

  function fill(values: Values, isEditable: unknown) {
    locked.replace(closedIn(values, isEditable));
    if ('idFotoKtp' in values) editableFlagStore.idFotoKtp = !locked.has('idFotoKtp');
    Object.assign(draft, values);
  }

  function edit(values: [field: string, value: unknown][]) {
    for (const [field, value] of values) {
      if (!takes(field, value, locked, card)) continue;
      Object.assign(draft, { [field]: value });
      (locked.has(field) ? confirmed : edited).set(field, value);
    }
  }

  return {
    draft,
    edited,
    photo,
    isLocked: field => locked.has(field),
    isStored: field => !isEmpty(stored[field]),
    record: () => onRecord.get() as Partial<Draft>,
    isUnsaved: instead => isChanged({ ...unsent(), ...instead }, onRecord.get(), card),
    async isLeftUnsaved() {
      await keep();
      return isLeftUnsaved(settings);
    },
    async typedBefore(record) {
      await keep();
      return (await keptFor(draftOwner(), name, record)).typed;
    },
    take: values =>
      runInAction(() => {
        const news = newsOn(values, card);
        card = { ...card, ...values };
        edit(news);
      }),
    learn: values =>
      runInAction(() => {
        // Not opened since the start: what was typed before is only on the phone.
        if (owner === undefined) void forgetTyped(draftOwner(), name, values);
        Object.assign(draft, values);
        onRecord.set({ ...onRecord.get(), ...values });
        for (const field of Object.keys(values)) {
          edited.delete(field);
          confirmed.delete(field);
          delete stored[field];
        }
      }),
    async load(heard) {
      if (!load) return true;
      if (Object.keys(unsent()).length > 0) await keep();
      const product = draftOwner();
      // Sections share their store: with a newer load into it, the page that asked was left.
      const isNewest = asNewest(draft);
      const answer = await send(load, { data: withProduct(), reads: rows.reads });
      const found = accepted(answer, isTold);
      if (!found) return refusalOf(answer);
      const record = found.value ?? {};
      const values = rows.fromServer(record);
      const kept = await keptFor(product, name, values);
      const newPhoto = photo && (await waitingId(photo));
      const newestOf = await newestPhotos();
      if (!isNewest()) return undefined;
      runInAction(() => {
        card = { ...(owner === product && card), ...kept.card };
        owner = product;
        stored = values;
        onRecord.set(values);
        forgetUnsent();
        fill(values, record.isEditable);
        edit(Object.entries(kept.typed));
        // Sent before, but not saved yet.
        const known = photo?.id.value ?? null;
        const id = hasPhotoId(known) ? newestOf(known) : newPhoto;
        if (id) photo?.id.change(id);
      });
      if (isSuccess(answer)) heard?.();
      return true;
    },
    async save(instead) {
      const product = draftOwner();
      // The borrower has been told why the photo isn't there.
      if (!save || (photo && !(await photoArrives(photo)))) return none('withheld');
      // A tapped message may have led him to another one while the photo was on its way.
      if (draftOwner() !== product) return none('withheld');
      // The next screen opens once the section is saved.
      checkAhead();
      const sent: Values = { ...(draft as Values), ...instead };
      const typed = unsent();
      const answer = await send(save, { data: { ...rows.toServer(sent), ...sends?.() } });
      if (answer.kind === 'answer') settings.tracks?.(answer.status);
      // The next load tells what the server has made of it, or whether it came there at all.
      if (answer.kind === 'none' || isSuccess(answer)) stored = {};
      if (answer.kind === 'none') onRecord.set({});
      if (!isSuccess(answer)) return answer;
      runInAction(() => {
        Object.assign(draft, instead);
        if (owner === product) onRecord.set(sent);
        forgetSent(typed);
      });
      await keep();
      if (photo) await photoSaved(photo);
      await settings.onSaved?.();
      return answer;
    },
  };
}
