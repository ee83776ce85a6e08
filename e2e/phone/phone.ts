import { EventEmitter } from 'node:events';
import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { App } from './app';
import type { Fault, Service } from './services';

// The classes of native modules, also for the stand-in of the files.
installExpoGlobalPolyfill();

export type System = 'android' | 'ios';

interface File {
  exists: boolean;
  create(options: { intermediates: boolean; overwrite: boolean }): void;
  text(): Promise<string>;
  writeSync(content: string | Uint8Array): void;
}
interface Files {
  FileSystemFile: new (uri: string) => File;
  FileSystemDirectory: new (uri: string) => { listAsRecords(): { uri: string }[] };
  documentDirectory: string;
  cacheDirectory: string;
}

/** An empty store of files. The library's own stand-in keeps them in its module. */
function newFiles(): Files {
  const module = require.resolve('../../node_modules/expo-file-system/mocks/FileSystem');
  delete require.cache[module];
  return require(module);
}

/** A phone without a screen: what outlives the app that runs on it. */
export class Phone {
  readonly texts = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  readonly files = newFiles();
  readonly pushToken = `token-${Math.random()}`;
  clipboard = '';
  /** Asked once, he allows it for good. */
  showsMessages = false;
  /** What he has tapped to open the app, if it was a link. */
  link: string | null = null;
  isOffline = false;
  /** Another app is in front. */
  isHidden = false;
  readonly spoiled = new Map<Service, Fault>();
  /** What the app writes to the console, and whom it calls. */
  readonly news = new EventEmitter();
  /** Errors that the app has reported. */
  readonly troubles: string[] = [];
  /** What a story does about a dialog in its way, whenever it looks for something. */
  meanwhile = () => {};
  app = new App(this);

  constructor(
    readonly os: System,
    /** The back end of this test. */
    readonly server: URL,
  ) {}

  /** Opens the app. One that runs already ends as if the system had killed it. */
  open(link: string | null = null) {
    this.link = link;
    this.app.end();
    this.app = new App(this);
    this.app.start();
  }

  /** See `Stage`. A service stays spoiled when the app ends. */
  readonly spoil = (service: Service, fault?: Fault) => {
    if (fault) this.spoiled.set(service, fault);
    else this.spoiled.delete(service);
    if (fault && service === 'connection') this.app.hearConnection();
  };

  /** What a service says that lies. */
  says(service: Service) {
    const fault = this.spoiled.get(service);
    return typeof fault === 'object' ? fault.says : undefined;
  }

  setOffline(isOffline: boolean) {
    this.isOffline = isOffline;
    this.app.hearConnection();
  }
}
