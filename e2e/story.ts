import type { BrowserContext, Page } from 'playwright-core';
import type { Fault, Service } from './phone/services';

export interface Backend {
  url: string;
  /** Calls /_control/NAME: without a body as GET, with one as POST. */
  control<T = unknown>(name: string, body?: object): Promise<T>;
}

export interface Stage {
  page: Page;
  context: BrowserContext;
  backend: Backend;
  /** Opens the app, at an address of its own if one is given. */
  open(path?: string): Promise<void>;
  /**
   * Lets a service of the phone fail from now on, as in `spoil('push token', 'hangs')`; without a fault it works again.
   * Browsers have services of their own, and nothing happens to them.
   */
  spoil(service: Service, fault?: Fault): void;
  /** Phones alone: Android makes the app's window anew, as after a new wallpaper; on an iPhone the app starts again. */
  renewWindow?(): Promise<void>;
  /** Who has signed in and is home ends the app there, opens it again with his PIN, and goes on from that home. */
  restarts?: boolean;
}

export interface Story {
  name: string;
  act(stage: Stage): Promise<void>;
  /** It also plays on the code of both phone builds. */
  onPhones?: boolean;
}

export const stories: Story[] = [];

/** One road of a borrower through the running app, with a back end and a browser of its own. */
export function story(name: string, act: Story['act']) {
  stories.push({ name, act });
}

/** The same for a main one: it also plays on the code of the phone builds, so it uses only what `phone/page.ts` knows. */
export function phoneStory(name: string, act: Story['act']) {
  stories.push({ name, act, onPhones: true });
}
