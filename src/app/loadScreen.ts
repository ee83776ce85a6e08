import type { ComponentType } from 'react';
import type { RouteName } from '../core/navigation/screens';
import { NotBuilt } from './NotBuilt';

const loadTable = () => import('./routeTable').then(m => m.routeTable);

/** The component of a route, run for the first time when it is first opened. */
export async function loadScreen(name: RouteName): Promise<ComponentType<never>> {
  const loader = (await loadTable())[name];
  return loader ? loader() : NotBuilt;
}

/** Brings the screens' code while the borrower looks at the first one, so that his first tap needn't wait for it. */
export function fetchScreensAhead(): void {
  // A failure is met again, and told, when a screen is opened.
  setTimeout(() => loadTable().catch(() => {}), 1500);
}
