import { observable, reaction, runInAction } from 'mobx';
import type { Edited } from '../../components/form';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { onForget } from '../../core/personalData';
import { productInProgress } from '../../core/productInProgress';
import { editableFlagStore } from '../../core/stores/editableFlagStore';
import { loginStore } from '../../core/stores/loginStore';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { accepted } from '../../network/accepted';
import { type Answer, isSuccess, none } from '../../network/answer';
import { type ClientCall, send } from '../../network/clients';
import { asReceived, asRecord } from '../../network/readAnswer';
import { photoSaved, waitingId } from '../capture/Photo';
import type { PhotoSlot } from '../capture/PhotoSlot';
import { photoArrives } from '../capture/PhotoStatus';
import { type Rows, translate } from './sectionRows';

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
  /** What goes along with the save: `withProduct`, `withUsername` or more. */
  sends?: () => Record<string, unknown>;
  /** Hears the status of each save. */
  tracks?: (status: string) => void;
  /** Runs once the server has it. */
  onSaved?: () => unknown;
}

export interface Section<Draft extends object> {
  draft: Draft;
  /** What the borrower has changed since the section was loaded. */
  edited: Edited;
  isLocked: (field: string) => boolean;
  /**
   * Fills the draft from the server, then with what was typed and not saved. Gives nothing when no answer came; `heard`
   * runs when the server had a record.
   */
  load: (heard?: () => void) => Promise<true | undefined>;
  /** Takes values that the borrower has confirmed on another page, as those of his ID card; never into a closed field. */
  take: (values: Partial<Draft>) => void;
  save: () => Promise<Answer>;
}

/** The product that drafts are kept for. */
export const draftOwner = () => String(productInProgress().id);
export const withProduct = () => ({ productId: productInProgress().id });
export const withUsername = () => ({ username: loginStore.telephone });

const isEmpty = (value: unknown) => value === '' || value === null || value === undefined;

export function createSection<Draft extends object>(settings: SectionSettings<Draft>): Section<Draft> {
  const { name, locks = [], opensAt = ['TRUE'], closed = [], photo, load, save, sends } = settings;
  const draft = settings.draft as Draft & Record<string, unknown>;
  const rows = translate(settings.rows);
  const edited: Edited = observable.map<string, unknown>();
  const locked = observable.set<string>();
  /** The product for which the section was loaded. */
  let owner: string | undefined;
  /** What came through `take` and isn't saved yet. What was typed since counts more. */
  let taken: Record<string, unknown> = {};
  const keep = async () => {
    const typed = Object.fromEntries(edited);
    if (Object.keys({ ...taken, ...typed }).length > 0) await keepDraft(owner ?? draftOwner(), name, { taken, typed });
  };

  onForget(() => {
    taken = {};
    edited.clear();
    locked.clear();
    owner = undefined;
  });
  reaction(
    () => Object.fromEntries(edited),
    () => void keep(),
    { delay: 300 },
  );

  function fill(record: Record<string, unknown>) {
    const values = rows.fromServer(record);
    const isOpen = opensAt.includes(String(record.isEditable));
    const settled = locks.filter(field => !isEmpty(values[field]) && (!isOpen || closed.includes(field)));
    edited.clear();
    // The name and the id of a choice are closed together.
    locked.replace(settled.flatMap(field => [field, rows.idOf(field) ?? field]));
    if ('idFotoKtp' in values) editableFlagStore.idFotoKtp = !locked.has('idFotoKtp');
    Object.assign(draft, values);
  }

  /** Never into a field that the server has closed. Gives what went in. */
  function put(values: object) {
    const open = Object.entries(values).filter(
      ([field, value]) => field in draft && !locked.has(field) && asReceived(value) !== null,
    );
    Object.assign(draft, Object.fromEntries(open));
    return open;
  }

  return {
    draft,
    edited,
    isLocked: field => locked.has(field),
    take: values =>
      runInAction(() => {
        // What was taken over before doesn't undo what was typed since.
        const news = Object.entries(values).filter(([field, value]) => value !== taken[field]);
        const open = put(Object.fromEntries(news));
        for (const [field] of open) edited.delete(field);
        taken = { ...taken, ...Object.fromEntries(open) };
        void keep();
      }),
    async load(heard) {
      if (!load) return true;
      await keep();
      const answer = await send(load, { data: withProduct(), reads: rows.reads });
      if (answer.kind === 'none') return undefined;
      // A new borrower's section may have no record yet. The server says so, and he fills it in.
      const found = accepted(answer);
      const record = asRecord(found?.data);
      const kept = asRecord(await keptDraft(draftOwner(), name));
      const newPhoto = photo && (await waitingId(photo));
      runInAction(() => {
        owner = draftOwner();
        fill(record);
        taken = Object.fromEntries(put(asRecord(kept.taken)));
        edited.merge(put(asRecord(kept.typed)));
        // Sent before, but not saved yet.
        if (newPhoto && !hasPhotoId(photo.id.value)) photo.id.change(newPhoto);
      });
      if (found) heard?.();
      return true;
    },
    async save() {
      // The borrower has been told why the photo isn't there.
      if (!save || (photo && !(await photoArrives(photo)))) return none('withheld');
      // The next screen opens once the section is saved.
      checkAhead();
      const answer = await send(save, { data: { ...rows.toServer(draft), ...sends?.() } });
      if (answer.kind === 'answer') settings.tracks?.(answer.status);
      if (!isSuccess(answer)) return answer;
      edited.clear();
      taken = {};
      await dropDraft(draftOwner(), name);
      if (photo) await photoSaved(photo);
      await settings.onSaved?.();
      return answer;
    },
  };
}
