import type { PickerItem } from '../parts/pickerItem';

/** What a field needs of its form. */
interface FormState {
  draft: object;
  errorOf(key: string): string | undefined;
  callsOf(key: string): number;
  closedOf(key: string, nameKey?: string): boolean;
  lockedOf(key: string, nameKey?: string): boolean;
  waitFor(load: Promise<unknown>, ...keys: string[]): void;
  waitForList(load: Promise<unknown>, ...keys: string[]): void;
  alike?: number;
  doubtOf(key: string): string | undefined;
  enter(key: string): void;
  leave(key: string): void;
  edit(key: string, value: unknown): void;
  fill(values: Record<string, unknown>): void;
}

/** One value of a form. It is read by its own field alone, so typing redraws that field and not the form. */
export class FormField<Value = unknown> {
  constructor(
    private readonly form: FormState,
    private readonly key: string,
    /** Where the name of a choice is kept, if it is kept. */
    private readonly nameKey?: string,
  ) {}

  get value(): Value {
    return this.read(this.key) as Value;
  }

  get error() {
    return (this.nameKey && this.form.errorOf(this.nameKey)) ?? this.form.errorOf(this.key);
  }

  get locked() {
    return this.form.lockedOf(this.key, this.nameKey);
  }

  /** Closed by the server, whether its value passes or not. */
  get closed() {
    return this.form.closedOf(this.key, this.nameKey);
  }

  /** The form's button waits for it; `empties` tells that it may take away what the field holds. */
  waitFor = (load: Promise<unknown>, empties = false) =>
    this.form[empties ? 'waitForList' : 'waitFor'](load, this.key, this.nameKey ?? this.key);

  get doubt() {
    return this.form.doubtOf(this.nameKey ?? this.key);
  }

  get alike() {
    return this.form.alike;
  }

  /** The borrower has gone into the field, and out of it. */
  enter = () => this.form.enter(this.nameKey ?? this.key);
  leave = () => this.form.leave(this.nameKey ?? this.key);

  /** Rises each time the form points at this field as the first wrong one. */
  get calls() {
    return (
      this.form.callsOf(this.key) + (this.nameKey && this.nameKey !== this.key ? this.form.callsOf(this.nameKey) : 0)
    );
  }

  change(value: Value) {
    this.form.edit(this.key, value);
  }

  /** An item without a value, such as "another city", leaves nothing chosen. */
  pick({ pickerValue, pickerName }: PickerItem) {
    const chosen = pickerValue !== undefined;
    if (this.nameKey !== this.key) this.form.edit(this.key, pickerValue ?? '');
    if (this.nameKey) this.form.edit(this.nameKey, chosen ? pickerName : '');
  }

  /** The item that the stored name or id stands for, found once the list was there. It is no choice of the borrower. */
  settle(item: PickerItem | undefined) {
    const name = item?.pickerName ?? '';
    this.form.fill({ [this.key]: item?.pickerValue ?? '', ...(this.nameKey && { [this.nameKey]: name }) });
  }

  isPicked(item: PickerItem): boolean {
    if (this.nameKey && this.read(this.nameKey) !== item.pickerName) return false;
    return this.nameKey === this.key || this.read(this.key) === item.pickerValue;
  }

  /** The name to show: the stored one, or else that of the chosen id. */
  nameAmong(items: readonly PickerItem[]): string {
    if (this.nameKey) return String(this.read(this.nameKey) ?? '');
    return items.find(item => this.isPicked(item))?.pickerName ?? '';
  }

  private read(key: string): unknown {
    return (this.form.draft as Record<string, unknown>)[key];
  }
}
