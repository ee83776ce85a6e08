/*
 * Answers the calls of React Native's animated module without moving anything: a node is a number
 * in `values`, and starting an animation writes its target there at once. `running` keeps each
 * start's callback by id until `end` answers it, from the timer or from `stopAnimation`.
 */
import type { App } from './app';
import { type Done, native } from './native';

/** Nothing to see. */
const UNSEEN = `connectAnimatedNodes disconnectAnimatedNodes connectAnimatedNodeToView disconnectAnimatedNodeFromView
  restoreDefaultValues dropAnimatedNode startListeningToAnimatedNodeValue stopListeningToAnimatedNodeValue
  updateAnimatedNodeConfig setAnimatedNodeOffset flattenAnimatedNodeOffset extractAnimatedNodeOffset
  addAnimatedEventToView removeAnimatedEventFromView`;

/** Animations are at their end a frame after they begin; those that go round never end. */
export function animations(app: App) {
  const values = new Map<number, number>();
  const running = new Map<number, Done>();
  // The callback leaves `running` before it is called, so when a stop comes first, the timer finds
  // nothing left to answer.
  function end(id: number, how: object) {
    const done = running.get(id);
    running.delete(id);
    done?.(how);
  }
  return native({
    ...Object.fromEntries(UNSEEN.split(/\s+/).map(name => [name, () => {}])),
    createAnimatedNode: (node: number, { value = 0 }) => void values.set(node, value),
    setAnimatedNodeValue: (node: number, value: number) => void values.set(node, value),
    getValue: (node: number, done: Done) => done(values.get(node) ?? 0),
    startAnimatingNode(id: number, node: number, { toValue = 0, iterations = 1 }, done: Done) {
      running.set(id, done);
      values.set(node, toValue);
      // With `iterations` of -1 no timer is set, and the callback waits for `stopAnimation`.
      if (iterations > 0) app.later(() => end(id, { finished: true, value: toValue }), 16);
    },
    stopAnimation: (id: number) => end(id, { finished: false }),
  });
}
