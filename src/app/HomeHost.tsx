import type { HomeProps } from './HomeDrawer';
import { LoadFailed } from './LoadFailed';
import { useLoaded } from './useLoaded';

const load = () => import('./HomeDrawer').then(m => m.HomeDrawer);

/** A home with its drawer, whose code comes with the first home. */
export function HomeHost(props: HomeProps) {
  const { Component, retry } = useLoaded('HomeDrawer', load);
  if (retry) return <LoadFailed retry={retry} />;
  return Component ? <Component {...props} /> : null;
}
