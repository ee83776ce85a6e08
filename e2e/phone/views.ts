import type { App } from './app';

/** A view as the app hands it over. Styles stand among its props; a text is a view of its own, named RCTRawText. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
  /** React's own mark of the view: events go to it. */
  handle?: unknown;
  parent?: View;
}

type Listener = (handle: unknown, event: string, payload: object) => void;

/** A usual phone. No layout is computed: a view that asks for its place hears that it is as wide as this, and a row high. */
export const SIZE = { width: 360, height: 740 };
export const ROW = 60;

const SIDES = ['top', 'bottom', 'left', 'right'];

/** Reasons for which a phone gathers a view's children in it. Without any, they stand in a view further out. */
const holdsChildren = ({ props }: View) =>
  props.collapsable === false ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  /^(none|box-only)$/.test(String(props.pointerEvents)) ||
  typeof props.zIndex === 'number';

/** The tree of views: what the app draws, and where its events come from. */
export class Views {
  /** What the phone itself shows above the app. */
  readonly alerts: View[] = [];
  private drawn: View[] = [];
  private window = 0;
  private byTag = new Map<number, View>();
  private listener: Listener = () => {};
  private isSending = false;

  constructor(private readonly app: App) {}

  /** What lies at the bottom of the tree, the topmost last. */
  roots = () => [...this.drawn, ...this.alerts];
  all = () => [...this.byTag.values()];
  /** The newest state of a view, if it is still there. */
  now = ({ tag }: View) => this.byTag.get(tag);

  send(view: View, event: string, payload: object = {}) {
    this.isSending = true;
    try {
      // What a view tells after its end reaches nobody around it.
      this.listener(this.now(view) ? view.handle : null, event, { target: view.tag, ...payload });
    } finally {
      this.isSending = false;
    }
  }

  /** Beside the screen nothing is seen either: there the app for iPhones puts what is covered. */
  isShown = ({ props, parent }: View): boolean =>
    props.display !== 'none' && !(Number(props.left) >= SIZE.width) && (!parent || this.isShown(parent));

  /** Why a finger on this view would miss it; empty if it wouldn't. */
  obstacle(view: View): string {
    if (!this.now(view) || !this.isShown(view)) return 'it is not shown';
    if (this.app.isAsked) return 'the phone asks something';
    if (/^(none|box-none)$/.test(String(view.props.pointerEvents))) return 'it takes no touches';
    for (let part: View | undefined = view; part; part = part.parent) {
      const { parent } = part;
      if (!this.isTouchable(part)) return 'it has no opacity';
      if (/^(none|box-only)$/.test(String(parent?.props.pointerEvents))) return 'what lies around it takes its touches';
      const beside = parent?.children ?? this.roots();
      const height = (other: View) => Number(other.props.zIndex ?? 0) + beside.indexOf(other) / beside.length;
      const own = height(part);
      const cover = beside.find(other => height(other) > own && this.covers(other));
      if (cover) return `it is covered: ${JSON.stringify(cover.props)}`;
    }
    return '';
  }

  /** iPhones give no touch to a view that can't be seen; Android does. */
  private readonly isTouchable = ({ props }: View) =>
    this.app.phone.os === 'android' || Number(props.opacity ?? 1) >= 0.01;

  /** Lies over all that its parent drew before it, and takes the touches. */
  readonly covers = (view: View): boolean => {
    const { display, position, pointerEvents } = view.props;
    if (this.alerts.includes(view)) return true;
    if (display === 'none' || pointerEvents === 'none' || !this.isTouchable(view)) return false;
    const fills = position === 'absolute' && SIDES.every(side => view.props[side] === 0);
    return fills && (pointerEvents !== 'box-none' || view.children.some(this.covers));
  };

  /** Notes who is there now, and where. */
  arrange() {
    const before = this.byTag;
    this.byTag = new Map();
    const place = (view: View, parent?: View) => {
      view.parent = parent;
      this.byTag.set(view.tag, view);
      for (const child of view.children) place(child, view);
      const old = before.get(view.tag);
      if (!old) this.app.appeared(view);
      else if (view.name === 'RCTView' && holdsChildren(old) !== holdsChildren(view)) {
        const which = JSON.stringify(view.props);
        this.app.phone.troubles.push(`without collapsable={false}, all in this view leaves the window once: ${which}`);
      }
    };
    for (const view of this.roots()) place(view);
  }

  /** As browsers compare the places of two elements. */
  private readonly compare = (one: View, other: View) => {
    const order = this.all();
    const [first, second] = [this.now(one), this.now(other)];
    if (!first || !second) return 1;
    const isIn = (part: View | undefined, whole: View): boolean =>
      part === whole || (!!part && isIn(part.parent, whole));
    if (first === second) return 0;
    if (isIn(second, first)) return 16 + 4;
    if (isIn(first, second)) return 8 + 2;
    return order.indexOf(first) < order.indexOf(second) ? 4 : 2;
  };

  private readonly setProps = (view: View, props: object) => {
    const now = this.now(view);
    if (now) now.props = { ...now.props, ...props };
  };

  private readonly measure = (_view: View, answer: (...place: number[]) => void) => answer(0, 0, SIZE.width, ROW, 0, 0);

  /** Where a finger finds a view: each has an even share of the room around it, beside the others or below them. */
  placeOf(view: View): { left: number; top: number; width: number; height: number } {
    const parent = this.now(view)?.parent;
    if (!parent) return { left: 0, top: 0, ...SIZE };
    const room = this.placeOf(parent);
    const beside = parent.children.filter(({ props }) => props.position !== 'absolute' && props.display !== 'none');
    const place = beside.findIndex(({ tag }) => tag === view.tag);
    if (place < 0) return room;
    const [width, height] = [room.width / beside.length, room.height / beside.length];
    return parent.props.flexDirection === 'row'
      ? { ...room, width, left: room.left + place * width }
      : { ...room, height, top: room.top + place * height };
  }

  /** What React draws with. It never changes a view: it makes a new one in its place. */
  readonly manager = {
    registerEventHandler: (listener: Listener) => {
      this.listener = listener;
    },
    createNode: (tag: number, name: string, _root: number, props: View['props'] | null, handle: unknown): View => ({
      tag,
      name,
      props: props ?? {},
      children: [],
      handle,
    }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: View, props: object): View => ({ ...view, props: { ...view.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object): View => ({
      ...view,
      children: [],
      props: { ...view.props, ...props },
    }),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    appendChildToSet: (all: View[], child: View) => void all.push(child),
    completeRoot: (window: number, all: View[]) => {
      // The old one still draws after a new one has taken its place.
      if (window < this.window) return;
      this.window = window;
      this.drawn = all;
      this.arrange();
    },
    dispatchCommand: (view: View, name: string, args: unknown[]) => {
      const now = this.now(view);
      if (now) this.app.keyboard.command(now, name, args);
    },
    setNativeProps: this.setProps,
    measure: (view: View, answer: (...place: number[]) => void) => {
      const { left, top, width, height } = this.placeOf(view);
      answer(0, 0, width, height, left, top);
    },
    measureInWindow: this.measure,
    measureLayout: (view: View, _around: View, _failed: unknown, answer: (...place: number[]) => void) =>
      this.measure(view, answer),
    compareDocumentPosition: this.compare,
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    // What an event changes is drawn at once, everything else together a little later.
    unstable_DiscreteEventPriority: 1,
    unstable_getCurrentEventPriority: () => (this.isSending ? 1 : 0),
  };

  /** The same tree as a document. Events travel up in it. */
  readonly document = {
    ...this.manager,
    getParentNode: (view: View) => this.now(view)?.parent?.handle ?? null,
    isConnected: (view: View) => this.now(view) !== undefined,
    getBoundingClientRect: () => [0, 0, SIZE.width, ROW],
    linkRootNode: () => ({ tag: 0 }),
  };
}
