/*
 * Draws the home once useLoaded has its lazily imported component, LateMark until then, and
 * CodeMissing as soon as the hook offers a retry.
 */
import { CodeMissing } from './CodeMissing';
import type { HomeProps } from './HomeDrawer';
import { LateMark } from './LateMark';
import { ScreenHost } from './ScreenHost';
import { useLoaded } from './useLoaded';

/**
 * Kept outside the component, so the hook is handed the same function at every render.
 */
const load = () => import('./routeTable').then(m => m.loadHomeDrawer());

/** A home with its drawer. */
export function HomeHost(props: HomeProps) {
  const { Component, retry } = useLoaded('HomeDrawer', load);
  if (retry) return <CodeMissing retry={retry} />;
  return Component ? <Component {...props} ScreenHost={ScreenHost} /> : <LateMark />;
}
