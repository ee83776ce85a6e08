import type { App } from './app';
import { SIZE, type View } from './views';

const HEIGHT = 280;

/** The keyboard, and what stands in the fields. */
export class Keyboard {
  private field?: View;
  /** What was typed last, as the app may not have taken note of it yet, and how many changes there were. */
  private readonly typed = new Map<number, { text: string; changes: number }>();

  constructor(private readonly app: App) {}

  fields = () => this.app.views.all().filter(({ name }) => name.includes('TextInput'));
  isFor = (view: View) => this.field?.tag === view.tag;

  textIn(view: View): string {
    const { text, mostRecentEventCount = 0 } = view.props as { text?: string; mostRecentEventCount?: number };
    const typed = this.typed.get(view.tag);
    return typed && (text === undefined || typed.changes > mostRecentEventCount) ? typed.text : (text ?? '');
  }

  /** What the app asks of a field. */
  command(view: View, name: string, [, text]: unknown[]) {
    if (name === 'focus') this.open(view);
    if (name === 'blur' && this.isFor(view)) this.open(undefined);
    if (name === 'setTextAndSelection' && typeof text === 'string') {
      this.typed.set(view.tag, { text, changes: this.typed.get(view.tag)?.changes ?? 0 });
    }
  }

  private open(view: View | undefined) {
    const left = this.field;
    if (left?.tag === view?.tag) return;
    this.field = view;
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

  /** Puts this text into the field. */
  write(text: string) {
    const view = this.writing();
    const changes = (this.typed.get(view.tag)?.changes ?? 0) + 1;
    const fitting = text.slice(0, Number(view.props.maxLength ?? text.length));
    this.typed.set(view.tag, { text: fitting, changes });
    const selection = { start: fitting.length, end: fitting.length };
    this.app.views.send(view, 'topChange', { text: fitting, eventCount: changes, selection });
  }

  /** Types behind what stands in the field. */
  type(letter: string) {
    this.write(this.textIn(this.writing()) + letter);
  }

  /** The last key: "next", "done" … */
  submit() {
    const view = this.writing();
    this.app.views.send(view, 'topSubmitEditing', { text: this.textIn(view) });
    if (view.props.submitBehavior === 'blurAndSubmit' && this.isFor(view)) this.open(undefined);
  }
}
