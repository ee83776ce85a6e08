import { browserNames } from './browserNames';
import type { Phone } from './phone';
import type { View } from './views';

type Words = string | RegExp;
type Exactly = { exact?: boolean };
type Patience = { timeout?: number };

const PATIENCE = 30_000;
const pause = (time: number) => new Promise(done => setTimeout(done, time));

/** Looks again and again, until this gives something. */
async function until<T>(look: () => T | undefined | false, why: () => string, timeout = PATIENCE): Promise<T> {
  for (const end = performance.now() + timeout; ; await pause(20)) {
    const found = look();
    if (found) return found;
    if (performance.now() > end) throw new Error(why());
  }
}

/** As the browser's tests compare texts: a part will do, in letters of any size, unless it must be exact. */
function fits(found: string, wanted: Words, exact = false) {
  const text = found.replace(/\s+/g, ' ').trim();
  if (wanted instanceof RegExp) return wanted.test(text);
  return exact ? text === wanted : text.toLowerCase().includes(wanted.toLowerCase());
}

const isText = ({ name }: View) => /^RCT(Virtual)?Text$/.test(name);

/** Screen readers pass it by. */
const isSilent = ({ props }: View) =>
  props.accessibilityElementsHidden === true || props.importantForAccessibility === 'no-hide-descendants';

/** What a view says: its label, else the texts in it. */
function wordsOf(view: View): string {
  const { text, accessibilityLabel, display } = view.props as Record<string, string | undefined>;
  if (display === 'none' || isSilent(view)) return '';
  if (view.name === 'RCTRawText') return text ?? '';
  return accessibilityLabel ?? view.children.map(wordsOf).join(isText(view) ? '' : ' ');
}

const roleOf = ({ name, props }: View) =>
  props.role ?? props.accessibilityRole ?? (name.includes('TextInput') ? 'textbox' : undefined);
const around = (view: View): View[] => [view, ...(view.parent ? around(view.parent) : [])];
const within = (view: View): View[] => [view, ...view.children.flatMap(within)];

/** A place on the phone's screen, found anew at each use. It knows the words of the browser's that the main stories use. */
export class Place {
  constructor(
    protected readonly phone: Phone,
    private readonly find: () => View[],
    private readonly name: string,
  ) {}

  private narrow = (name: string, choose: (found: View[]) => View[]) =>
    new Place(this.phone, () => choose(this.find()), `${this.name}, ${name}`);
  protected inside = (name: string, isWanted: (view: View) => boolean) =>
    this.narrow(name, found => found.flatMap(view => view.children.flatMap(within)).filter(isWanted));

  first = () => this.narrow('first', found => found.slice(0, 1));
  last = () => this.narrow('last', found => found.slice(-1));
  nth = (index: number) => this.narrow(`number ${index}`, found => found.slice(index, index + 1));
  getByTestId = (id: string) => this.inside(`test id ${id}`, ({ props }) => props.testID === id);
  getByLabel = (label: Words, { exact }: Exactly = {}) =>
    this.inside(`label ${label}`, ({ props: { accessibilityLabel: own } }) => !!own && fits(`${own}`, label, exact));
  getByText(text: Words, { exact }: Exactly = {}) {
    const says = (view: View) => isText(view) && fits(wordsOf(view), text, exact);
    return this.inside(`text ${text}`, view => says(view) && !view.children.some(says));
  }
  getByRole = (role: string, { name, exact }: Exactly & { name?: Words } = {}) =>
    this.inside(
      `${role} ${name ?? ''}`,
      view =>
        roleOf(view) === role &&
        (name === undefined || fits(wordsOf(view), name, exact)) &&
        this.phone.app.views.isShown(view) &&
        !around(view).some(isSilent),
    );

  private one(): View | undefined {
    const found = this.find();
    if (found.length > 1) throw new Error(`${this.name}: there are ${found.length}`);
    return found[0];
  }

  private until<T>(look: () => T | undefined | false, why: () => string, timeout?: number) {
    const lookAround = () => {
      this.phone.meanwhile();
      if (this.phone.troubles.length) throw new Error(`${this.name}: the app has told errors`);
      return look();
    };
    return until(lookAround, () => `${this.name}: ${why()}`, timeout);
  }

  /** The view, once a finger can reach it. */
  private touchable({ timeout }: Patience = {}): Promise<View> {
    let obstacle = '';
    const look = () => {
      const view = this.one();
      const { disabled } = (view?.props.accessibilityState ?? {}) as { disabled?: boolean };
      if (!view) obstacle = 'there is none';
      else obstacle = disabled ? 'it is disabled' : this.phone.app.views.obstacle(view);
      return !obstacle && view;
    };
    return this.until(look, () => obstacle, timeout);
  }

  count = async () => this.find().length;
  isVisible = async () => this.isShown();
  private isShown() {
    const view = this.one();
    return view !== undefined && this.phone.app.views.isShown(view);
  }
  async waitFor({ state = 'visible', timeout }: Patience & { state?: 'visible' | 'hidden' | 'detached' } = {}) {
    const isThere = () => (state === 'detached' ? this.find().length > 0 : this.isShown());
    await this.until(
      () => isThere() === (state === 'visible'),
      () => `is not ${state}`,
      timeout,
    );
  }
  async click(patience?: Patience) {
    this.phone.app.tap(await this.touchable(patience));
  }
  async dblclick() {
    const view = await this.touchable();
    this.phone.app.tap(view);
    this.phone.app.tap(view);
  }
  /** A finger that lands, rolls or lifts, beside others; and a click past everything that would stop one. */
  async dispatchEvent(event: string) {
    if (event === 'touchstart') return this.phone.app.fingers.land(await this.touchable());
    const view = this.one();
    if (!view) return;
    if (event === 'touchend') this.phone.app.fingers.lift(view);
    else if (event === 'touchmove') this.phone.app.fingers.roll(view);
    else this.phone.app.tap(view);
  }
  async fill(text: string) {
    await this.click();
    this.phone.app.keyboard.write(text);
  }
  async inputValue() {
    const field = await this.until(
      () => this.one(),
      () => 'there is none',
    );
    return this.phone.app.keyboard.textIn(field);
  }
}

/** The phone as a story sees it that was written for the browser. */
export class Page extends Place {
  constructor(phone: Phone) {
    super(phone, () => [{ tag: 0, name: '', props: {}, children: phone.app.views.roots() }], 'the screen');
  }

  /** Nobody is as quick as a test: what the last tap has set off may happen first. */
  async reload() {
    await pause(100);
    this.phone.open();
  }
  close = async () => this.phone.app.end();
  waitForTimeout = pause;
  on = (event: string, listener: (news: unknown) => void) => void this.phone.news.on(event, listener);

  /** Does something about a dialog whenever it is in the way. */
  async addLocatorHandler(dialog: Place, putAway: (dialog: Place) => unknown) {
    this.phone.meanwhile = () => void dialog.count().then(count => count && putAway(dialog));
  }
  async removeLocatorHandler(_dialog: Place) {
    this.phone.meanwhile = () => {};
  }

  keyboard = {
    /** "\b" deletes. Without any delay the keys come while the app is busy. */
    type: async (text: string, { delay = 5 } = {}) => {
      if (!delay) return this.phone.app.keyboard.typeAtOnce(text);
      for (const letter of text) {
        this.phone.app.keyboard.type(letter);
        // The app sees each letter before the next comes.
        await pause(delay);
      }
    },
    press: async (key: 'Enter' | 'Escape') => (key === 'Enter' ? this.phone.app.keyboard.submit() : this.goBack()),
  };

  /** iPhones have no key for it, only the button of a page that has one. */
  private async goBack() {
    const button = this.getByRole('button', { name: 'Kembali', exact: true }).last();
    if (this.phone.os === 'android') this.phone.app.goBack();
    else if (await button.count()) await button.click();
  }

  /** The web pages inside the app. */
  frameLocator = (_frame: string) => ({
    getByText: (text: string) =>
      this.inside(`web page with ${text}`, ({ props }) => JSON.stringify(props.newSource)?.includes(text)),
  });
  /** Of all fields, covered ones too. */
  locator = (_input: string) => ({
    evaluateAll: async <T>(work: (fields: object[]) => T) =>
      work(browserNames(this.phone).document.querySelectorAll('')),
  });

  /** Runs a function of the story inside the app. */
  async evaluate(work: unknown, input?: unknown) {
    const code = typeof work === 'string' ? work : `(${work})(${JSON.stringify(input)})`;
    return this.phone.app.evaluate(code, browserNames(this.phone));
  }
  async waitForFunction(work: unknown, input?: unknown) {
    for (const end = performance.now() + PATIENCE; !(await this.evaluate(work, input)); await pause(20)) {
      if (performance.now() > end) throw new Error(`never true: ${work} ${JSON.stringify(input)}`);
    }
  }

  /** What can be read on the screen, and what stands in its fields. */
  text() {
    const { views, keyboard } = this.phone.app;
    const fields = keyboard.fields().filter(views.isShown);
    return [...views.roots().map(wordsOf), ...fields.map(field => `${wordsOf(field)}: ${keyboard.textIn(field)}`)].join(
      '\n',
    );
  }
}
