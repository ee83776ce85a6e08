import { isObservable, type ObservableMap, observable, runInAction } from 'mobx';
import { tell } from '../../core/dialogs';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { FormField } from './FormField';

type Key<Draft> = keyof Draft & string;
export type Edited = ObservableMap<string, unknown>;

/** One rule for one field. Their order matters: the first that fails gives the message. */
export type Check<Draft> = {
  [K in Key<Draft>]: {
    field: K;
    passes: (value: Draft[K], draft: Draft) => boolean;
    message: TextKey | ((draft: Draft) => string);
    /** Looked at even when an earlier check has failed. */
    always?: boolean;
  };
}[Key<Draft>];

export interface FormOptions<Draft> {
  /** Which fields the server has settled. Such a field opens all the same when its value fails its own check. */
  isLocked?: (field: Key<Draft>, draft: Draft) => boolean;
  /** Each field says what is wrong with it, not the first one alone. */
  allAtOnce?: boolean;
  /** The first message also comes as an alert; "only" leaves it to the alert, where the field says enough by itself. */
  alerts?: boolean | 'only';
  /** Why a value that the borrower hasn't changed needs a look, such as one that was read from a photo. */
  doubtOf?: (field: Key<Draft>, draft: Draft) => string | undefined;
  /** How much a name must be like a row of its list, from 0 to 1; less where names were read from a photo. */
  alike?: number;
}

/** The state of a form beside its values: messages, locks, and whether it is being sent. */
export class Form<Draft extends object> {
  readonly draft: Draft;
  sending = false;
  private readonly other = observable.box<(() => Partial<Draft>) | undefined>(undefined, { deep: false });
  private checks: readonly Check<Draft>[] = [];
  private options: FormOptions<Draft> = {};
  private readonly errors = observable.map<string, string>();
  private readonly calls = observable.map<string, number>();
  private readonly current = observable.box('');
  private readonly fields = new Map<string, unknown>();
  private readonly loads = new Map<Promise<unknown>, string[]>();
  private readonly lists = new WeakSet<Promise<unknown>>();

  constructor(
    draft: Draft,
    /** What the borrower has changed, and into what; pages of one record share it. */
    private readonly edited: Edited = observable.map<string, unknown>(),
  ) {
    this.draft = isObservable(draft) ? draft : observable(draft);
  }

  /**
   * What counts in place of typed values, such as an address that is taken over. The checks see it, and the save is
   * given it; what was typed stays, as the borrower may think better of it.
   */
  get instead() {
    return this.other.get();
  }
  set instead(other: (() => Partial<Draft>) | undefined) {
    // What was said about the one says nothing about the other.
    const keys = Object.keys({ ...this.instead?.(), ...other?.() });
    runInAction(() => {
      keys.forEach(key => void this.errors.delete(key));
      this.other.set(other);
    });
  }

  /** The newest rules, as they may close over properties of the screen. */
  follow(checks: readonly Check<Draft>[], options: FormOptions<Draft>) {
    this.checks = checks;
    this.options = options;
  }

  /** Spread it into a TextField, DateField or OptionField, or into a SelectField that keeps only an id. */
  field<K extends Key<Draft>>(key: K): { field: FormField<Draft[K]> } {
    return { field: this.bound(key) };
  }

  /** For a SelectField: the shown name and the id that is sent change together. Without an id the name is sent. */
  choice<K extends Key<Draft>>(name: Key<Draft>, id: K = name as K): { field: FormField<Draft[K]> } {
    return { field: this.bound(id, name) };
  }

  /** Tells that these fields are still loading, such as the id that belongs to a name. */
  waitFor = (load: Promise<unknown>, ...keys: string[]) => {
    this.loads.set(load, keys);
    void load.finally(() => this.loads.delete(load));
  };

  /** The same for a list that empties these fields when it lacks what they hold. */
  waitForList = (load: Promise<unknown>, ...keys: string[]) => {
    this.lists.add(load);
    this.waitFor(load, ...keys);
  };

  /**
   * A load that may still fill the first field that fails its check, or empty one when none fails. The button waits for
   * it, rather than tell a quick borrower that something is missing, or take from him behind his back.
   */
  get awaited(): Promise<unknown> | undefined {
    const wrong = this.firstWrong;
    return [...this.loads].find(([load, keys]) => (wrong ? keys.includes(wrong) : this.lists.has(load)))?.[0];
  }

  /** Ends once no field is loading any more: a stored name may turn out to be unknown. */
  async loaded(): Promise<void> {
    while (this.loads.size > 0) await Promise.all(this.loads.keys());
  }

  /** The field that a check would lead to. */
  get firstWrong(): Key<Draft> | undefined {
    return this.checks.find(check => !this.holds(check))?.field;
  }

  /** Runs the checks, shows what failed and leads to the first of it. */
  check(): boolean {
    let first: string | undefined;
    runInAction(() => {
      this.errors.clear();
      for (const check of this.checks) {
        if (this.errors.has(check.field) || this.holds(check)) continue;
        if (first && !check.always && !this.options.allAtOnce) continue;
        const { message } = check;
        this.errors.set(check.field, typeof message === 'function' ? message(this.draft) : t(message));
        first ??= check.field;
      }
      if (first) this.pointAt(first);
    });
    if (first && this.options.alerts) tell(this.errors.get(first));
    if (this.options.alerts === 'only') runInAction(() => this.errors.clear());
    return first === undefined;
  }

  /** A refusal that only the server can know, shown at its field. */
  refuse(key: Key<Draft>, message: string) {
    runInAction(() => {
      this.errors.set(key, message);
      this.pointAt(key);
    });
  }

  /** What was said about a field may hold no longer. */
  forgive = (key: string) => runInAction(() => void this.errors.delete(key));

  /** How many fields have a message. */
  get mistakes() {
    return this.errors.size;
  }

  /** The field that is being edited; "" when none is. */
  get currentField() {
    return this.current.get();
  }
  enter = (key: string) => runInAction(() => this.current.set(key));
  leave = (key: string) => key === this.currentField && this.enter('');

  get alike() {
    return this.options.alike;
  }
  doubtOf = (key: string) => (this.edited.has(key) ? undefined : this.options.doubtOf?.(key as Key<Draft>, this.draft));
  errorOf = (key: string) => this.errors.get(key);
  callsOf = (key: string) => this.calls.get(key) ?? 0;

  /** The name and the id of a choice are closed together; a doubtful value never is. */
  closedOf(key: string, nameKey = key): boolean {
    const keys = [key, nameKey];
    const isLocked = (one: string) => this.options.isLocked?.(one as Key<Draft>, this.draft);
    return keys.some(isLocked) && !keys.some(one => this.edited.has(one) || this.doubtOf(one));
  }

  /** What is closed opens all the same when it can't pass. */
  lockedOf(key: string, nameKey = key): boolean {
    const isRight = (check: Check<Draft>) => ![key, nameKey].includes(check.field) || this.holds(check);
    return this.closedOf(key, nameKey) && this.checks.every(isRight);
  }

  /** Sets what the borrower didn't choose himself: it neither opens a lock nor counts as edited. */
  fill(values: Partial<Draft>) {
    runInAction(() => {
      Object.assign(this.draft, values);
      for (const [key, value] of Object.entries(values)) {
        if (this.edited.has(key)) this.edited.set(key, value);
        if (value !== '') this.errors.delete(key);
      }
    });
  }

  edit(key: string, value: unknown) {
    runInAction(() => {
      this.edited.set(key, value);
      (this.draft as Record<string, unknown>)[key] = value;
      if (value !== '') this.errors.delete(key);
    });
  }

  /** Empties what depended on an earlier choice. */
  clear(...keys: Key<Draft>[]) {
    runInAction(() => {
      for (const key of keys) {
        this.edit(key, '');
        this.errors.delete(key);
      }
    });
  }

  /** Brings a field into sight. */
  pointAt(key: string) {
    this.calls.set(key, this.callsOf(key) + 1);
  }

  private holds(check: Check<Draft>) {
    // Each check was typed for its own field; the union has forgotten which.
    const passes = check.passes as (value: unknown, draft: Draft) => boolean;
    const values = this.instead ? { ...this.draft, ...this.instead() } : this.draft;
    return passes(values[check.field], values);
  }

  private bound<K extends Key<Draft>>(key: K, name?: Key<Draft>): FormField<Draft[K]> {
    const id = `${key} ${name ?? ''}`;
    let field = this.fields.get(id) as FormField<Draft[K]> | undefined;
    if (!field) {
      field = new FormField<Draft[K]>(this, key, name);
      this.fields.set(id, field);
    }
    return field;
  }
}

/** The form as a group of fields sees it. A form of more fields serves too. */
export type FormPart<Draft extends object> = Pick<
  Form<Draft>,
  'draft' | 'instead' | 'field' | 'choice' | 'fill' | 'clear' | 'refuse' | 'forgive' | 'waitFor' | 'waitForList'
>;
