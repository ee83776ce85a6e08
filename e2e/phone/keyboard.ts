import type { App } from './app';
import { SIZE, type View } from './views';

const HEIGHT = 280;
const DELETE = '\b';
const NONE = { text: '', start: 0 };

/** The keyboard, and what stands in the fields. */
export class Keyboard {
  private field?: View;
  /** What was typed last, as the app may not have taken note of it yet, and how many changes there were. */
  private readonly typed = new Map<number, { text: string; changes: number }>();
  /** The word being typed as an Android keyboard knows it, and where it began. */
  private word = NONE;

  constructor(private readonly app: App) {}

  fields = () => this.app.views.all().filter(({ name }) => name.includes('TextInput'));
  isFor = (view: View) => this.field?.tag === view.tag;

  /** What the app sets is dropped while it has yet to hear of later keys (`canUpdateWithEventCount`). */
  textIn(view: View): string {
    const { text, mostRecentEventCount = 0 } = view.props as { text?: string; mostRecentEventCount?: number };
    const typed = this.typed.get(view.tag);
    return typed && (text === undefined || typed.changes > mostRecentEventCount) ? typed.text : (text ?? '');
  }

  /** What the app asks of a field. */
  command(view: View, name: string, [heard, text]: unknown[]) {
    if (name === 'focus') this.open(view);
    if (name === 'blur' && this.isFor(view)) this.open(undefined);
    if (name === 'setTextAndSelection' && typeof text === 'string') {
      const changes = this.typed.get(view.tag)?.changes ?? 0;
      if (Number(heard) >= changes) this.typed.set(view.tag, { text, changes });
    }
  }

  private open(view: View | undefined) {
    const left = this.field;
    if (left?.tag === view?.tag) return;
    this.field = view;
    this.word = NONE;
    if (left) this.app.views.send(left, 'topBlur');
    if (view) this.app.views.send(view, 'topFocus');
    const height = view ? HEIGHT : 0;
    const endCoordinates = { screenX: 0, screenY: SIZE.height - height, width: SIZE.width, height };
    this.app.tell(view ? 'keyboardDidShow' : 'keyboardDidHide', { duration: 0, endCoordinates });
  }

  private writing(): View {
    const view = this.field && this.app.views.now(this.field);
    if (!view) throw new Error('no field has the keyboard');
    return view;
  }

  /** Changes the text; the app hears of it by what this gives back. */
  private change(text: string) {
    const view = this.writing();
    const changes = (this.typed.get(view.tag)?.changes ?? 0) + 1;
    const fitting = text.slice(0, Number(view.props.maxLength ?? text.length));
    this.typed.set(view.tag, { text: fitting, changes });
    const selection = { start: fitting.length, end: fitting.length };
    return () => this.app.views.send(view, 'topChange', { text: fitting, eventCount: changes, selection });
  }

  /** Puts this text into the field. */
  write(text: string) {
    this.word = NONE;
    this.change(text)();
  }

  /** What a key at the end of the text makes of it. */
  private after(key: string): string {
    const view = this.writing();
    const text = this.textIn(view);
    // In a field that the app has emptied the keyboard begins anew (`maybeSetText`).
    if (!text) this.word = NONE;
    const { keyboardType, secureTextEntry } = view.props;
    const hasWords = this.app.phone.os === 'android' && !secureTextEntry && !/num|dec|phone/.test(`${keyboardType}`);
    const word = key === DELETE ? this.word.text.slice(0, -1) : this.word.text + key;
    if (!hasWords || !/^[\p{L}']+$/u.test(word)) {
      this.word = NONE;
      return key === DELETE ? text.slice(0, -1) : text + key;
    }
    // The keyboard writes the whole word anew. Where the app has changed it, it comes behind that (`sameTextForSpan`).
    const { text: old, start } = this.word;
    const isThere = old !== '' && text.startsWith(old, start);
    this.word = { text: word, start: isThere ? start : text.length };
    return text.slice(0, this.word.start) + word;
  }

  /** Types behind what stands in the field. */
  type(key: string) {
    this.change(this.after(key))();
  }

  /**
   * Types while JavaScript is busy. It draws for the first key when all are there, then it hears the others in one go and
   * draws nothing between them (`EventQueueProcessor`).
   */
  async typeAtOnce(keys: string) {
    const [first, ...others] = Array.from(keys, key => this.change(this.after(key)));
    first?.();
    await new Promise(drawn => this.app.later(() => drawn(undefined)));
    for (const tell of others) tell();
  }

  /** The last key: "next", "done" … */
  submit() {
    const view = this.writing();
    this.app.views.send(view, 'topSubmitEditing', { text: this.textIn(view) });
    if (view.props.submitBehavior === 'blurAndSubmit' && this.isFor(view)) this.open(undefined);
  }
}
