import { stateOf, type World } from './world';

/** What can go wrong with an answer, and what `value` means. */
export const faultKinds = {
  status: 'an HTTP status; value: the status, or [status, body] with a body that is sent as JSON',
  drop: 'the connection is cut before anything was done',
  cut: 'the connection is cut when half of the request has arrived',
  lost: 'the work is done, then the connection is cut',
  delay: 'the work is done, the answer waits; value: milliseconds',
  body: 'a body that is no envelope; value: its text (HTML without one)',
  noCallback: 'an answer without callback',
  answer:
    'nothing is done; value: the fields of the callback (responseStatus, responseMessage …); a `data` object is enciphered, a text is not',
} as const;

export interface Fault {
  /** An endpoint path, or "*" for every one. */
  path: string;
  times: number;
  kind: keyof typeof faultKinds;
  value?: unknown;
}

export const faultsOf = stateOf((_world: World): Fault[] => []);

export const isFaultKind = (kind: unknown): kind is Fault['kind'] =>
  typeof kind === 'string' && Object.hasOwn(faultKinds, kind);

function take(world: World, matches: (fault: Fault) => boolean): Fault | undefined {
  const fault = faultsOf(world).find(each => each.times > 0 && matches(each));
  if (fault) fault.times -= 1;
  return fault;
}

const isAt =
  (path: string) =>
  (fault: Fault): boolean =>
    fault.path === path || fault.path === '*';

/** Whether the next request to a path is to be cut on its way. */
export const takesCut = (world: World, path: string): boolean =>
  take(world, fault => fault.kind === 'cut' && isAt(path)(fault)) !== undefined;

/** The fault for the next answer at a path. A delay may come on top of another one. */
export function takeFaults(world: World, path: string): { delay: number; fault?: Fault } {
  const here = isAt(path);
  return {
    delay: Number(take(world, fault => fault.kind === 'delay' && here(fault))?.value ?? 0),
    fault: take(world, fault => fault.kind !== 'delay' && fault.kind !== 'cut' && here(fault)),
  };
}
