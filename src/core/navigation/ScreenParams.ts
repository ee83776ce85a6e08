import type { Destination, RouteName, RouteOf } from './screens';

/**
 * What screens are opened with: `RouterDirector` asks for it, and a screen takes `ScreenParams['ItsName']` as its
 * properties. Each area adds its own in its `index.ts`. A screen that is in none is opened with nothing.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it.
export interface ScreenParams {}

type WithParams = keyof ScreenParams;
type MustHaveParams = { [R in WithParams]: object extends ScreenParams[R] ? never : R }[WithParams];

/** What may be opened with nothing. */
export type PlainDestination = { [D in Destination]: RouteOf<D> extends MustHaveParams ? never : D }[Destination];

/** What RouterDirector asks for beside the destination. */
export type ParamsOf<D extends Destination> = [D] extends [PlainDestination]
  ? [params?: ScreenParams[Extract<RouteOf<D>, WithParams>]]
  : [params: ScreenParams[Extract<RouteOf<D>, WithParams>]];

/** The properties that a screen gets; `openings` is for useOpening. */
export type PropertiesOf<R extends RouteName> = (R extends WithParams ? ScreenParams[R] : object) & {
  openings?: number;
};
