import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext, Script } from 'node:vm';
import { Fingers } from './fingers';
import { Keyboard } from './keyboard';
import type { Module } from './native';
import { natives } from './natives';
import type { Phone, System } from './phone';
import { timers } from './timers';
import { ROW, SIZE, type View, Views } from './views';

const scripts = new Map<System, Script>();

/** The app's code as it was built for these phones. */
function scriptFor(os: System): Script {
  const folder = `dist-phones/_expo/static/js/${os}`;
  const file = `${folder}/${readdirSync(folder)[0]}`;
  const script = scripts.get(os) ?? new Script(readFileSync(file, 'utf8'), { filename: file });
  scripts.set(os, script);
  return script;
}

/** An error of this program is one to the app, too, though it comes from another world. */
const KNOW_ERRORS = `Object.defineProperty(Error, Symbol.hasInstance, {
  value(error) {
    return Function.prototype[Symbol.hasInstance].call(this, error) || (this === Error && typeof error?.stack === 'string');
  },
})`;

/** Its own clock, as the phone's is set. */
const SET_CLOCK = `(Date = class extends Date {
  constructor(...parts) { super(...(parts.length ? parts : [Date.now()])); }
  static now() { return super.now() + ahead(); }
})`;

/** The app while it runs. Its own code does; only what lies below the libraries is made here. */
export class App {
  readonly views = new Views(this);
  readonly keyboard = new Keyboard(this);
  readonly fingers = new Fingers(this);
  private readonly world: Record<string, unknown> = {};
  private modules: Record<string, object> = {};
  private events?: () => { emit(event: string, ...payload: unknown[]): void };
  private readonly timers = timers(this);
  /** The number of the newest window. */
  private window = 1;
  isRunning = false;
  /** The phone itself asks something, in a window of its own. */
  isAsked = false;

  constructor(readonly phone: Phone) {}

  start() {
    this.isRunning = true;
    this.modules = natives(this);
    const find = (name: string) => this.modules[name] ?? null;
    const modules = new Proxy({}, { get: (_, name: string) => find(name) });
    const say = (...said: unknown[]) => void this.phone.news.emit('console', { text: () => said.join(' ') });
    const { world } = this;
    Object.assign(world, {
      global: world,
      window: world,
      // What the phones' engine has beside the language.
      ...this.timers.names,
      TextEncoder,
      TextDecoder,
      atob,
      btoa,
      console: { debug: say, log: say, info: say, warn: say, error: say },
      // The doors to the native side.
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, module: typeof this.events) => {
        if (name === 'RCTDeviceEventEmitter') this.events = module;
      },
      __turboModuleProxy: find,
      nativeModuleProxy: modules,
      nativeFabricUIManager: this.views.manager,
      expo: {
        ...globalThis.expo,
        modules,
        getViewConfig: () => ({
          validAttributes: {},
          directEventTypes: {
            topCameraReady: { registrationName: 'onCameraReady' },
            topMountError: { registrationName: 'onMountError' },
          },
        }),
      },
      // By it the app finds the back end of this test, and lets tests open screens.
      location: this.phone.server,
    });
    createContext(world);
    runInContext(KNOW_ERRORS, world);
    this.evaluate(SET_CLOCK, { ahead: () => this.phone.says('clock') ?? 0 });
    scriptFor(this.phone.os).runInContext(world);
    this.draw();
  }

  private draw() {
    const registry = this.world.RN$AppRegistry as { runApplication(name: string, root: object): void };
    registry.runApplication('main', { rootTag: this.window, initialProps: {} });
  }

  /** As Android does after a new wallpaper: the new window begins before the old one ends. */
  renewWindow() {
    const old = this.window;
    const stop = this.world.RN$stopSurface as (window: number) => void;
    // React Native numbers them so.
    this.window += 10;
    this.draw();
    this.later(() => stop(old), 100);
  }

  /** As the system ends an app: at once, whatever it is doing. */
  end() {
    this.isRunning = false;
  }

  /** Runs code inside the app, with these names. What the test runner adds to compiled functions is one of them. */
  evaluate(code: string, names: object) {
    const known = { __name: (work: unknown) => work, ...names };
    return runInContext(`((${Object.keys(known)}) => ${code})`, this.world)(...Object.values(known));
  }

  readonly later = (work: () => void, time = 0) => setTimeout(() => this.isRunning && work(), time);

  /** An answer from outside; an app that has ended meanwhile gets none. */
  hear<T>(answer: Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      answer.then(
        value => this.isRunning && resolve(value),
        error => this.isRunning && reject(error),
      );
    });
  }

  /** Tells the app an event that belongs to no view. */
  tell = (event: string, ...payload: unknown[]) => this.events?.().emit(event, ...payload);

  isInFront = () => !this.phone.isHidden && !this.isAsked;
  state = () => (this.isInFront() ? 'active' : 'background');

  /** Another window has come in front, or has gone. */
  tellState() {
    this.tell('appStateDidChange', { app_state: this.state() });
    this.tellFocus();
    if (this.isInFront()) this.timers.goOn();
  }

  /** Android tells whether the window has the focus. An alert takes it. */
  tellFocus = () => {
    if (this.phone.os === 'android') this.tell('appStateFocusChange', this.isInFront() && !this.views.alerts.length);
  };

  connection = () => {
    const { isOffline } = this.phone;
    return { isConnected: !isOffline, type: isOffline ? 'NONE' : 'WIFI' };
  };

  hearConnection() {
    const network = this.modules.ExpoNetwork as Module | undefined;
    network?.emit('onNetworkStateChanged', this.phone.says('connection') ?? this.connection());
  }

  /** The back key. An alert takes it, and stays. */
  goBack() {
    if (!this.views.alerts.length) this.tell('hardwareBackPress');
  }

  /** A finger taps a view. Whether it can is for `views.obstacle` to say. */
  tap(view: View) {
    const { onPress } = view.props;
    if (typeof onPress === 'function') return onPress();
    this.fingers.land(view);
    this.fingers.lift(view);
  }

  /** What a new view tells by itself. */
  appeared(view: View) {
    const { name, props } = view;
    const tell = (event: string, payload = {}) => this.later(() => this.views.send(view, event, payload));
    const height = name.includes('ScrollView') ? SIZE.height : Number(props.height ?? ROW);
    if (props.onLayout) tell('topLayout', { layout: { x: 0, y: 0, width: SIZE.width, height } });
    const camera = this.phone.spoiled.get('camera');
    if (name.includes('ExpoCamera') && camera !== 'hangs') tell(camera ? 'topMountError' : 'topCameraReady');
    if (props.shouldNotifyLoadEvents) tell('topLoad', { source: {} });
    if (name === 'RNCWebView') tell('topLoadingFinish', { url: '', title: '' });
  }
}
