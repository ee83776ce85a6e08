import { type ComponentType, useEffect, useState } from 'react';

type Loaded = ComponentType<Record<string, unknown>>;

/** Components whose code is here; it may run only when its component is first drawn. */
const loaded = new Map<string, () => Loaded>();

export const keepLoaded = (name: string, component: () => ComponentType<never>) =>
  void loaded.set(name, component as () => Loaded);

/** A component by name; `load` brings and keeps it where it is missing. `retry` is there when that failed. */
export function useLoaded(name: string, load: () => Promise<void>) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const Component = loaded.get(name)?.();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the name alone says which code is meant.
  useEffect(() => {
    if (Component || state !== 'loading') return;
    let isShown = true;
    const settle = (result: 'loaded' | 'failed') => isShown && setState(result);
    load().then(
      () => settle('loaded'),
      () => settle('failed'),
    );
    return () => {
      isShown = false;
    };
  }, [name, Component, state]);
  return { Component, retry: state === 'failed' ? () => setState('loading') : undefined };
}
