import type { ComponentType } from 'react';
import type { RouteName } from '../core/navigation/screens';
import { NotBuilt } from './NotBuilt';

const loadTable = () => import('./routeTable');

/** The component of a route, run for the first time when it is first opened. */
export async function loadScreen(name: RouteName): Promise<ComponentType<never>> {
  const loader = (await loadTable()).routeTable[name];
  return loader ? loader() : NotBuilt;
}

/** A screen of each area that has a file of its own in a browser. */
const AREAS = ['CameraV2', 'dataBank', 'DataBankPeternak', 'PurchasePrepaidPLN'] as const;

/** Brings the screens' code while the borrower looks at the first one, so that his first tap needn't wait for it. */
export function fetchScreensAhead(): void {
  setTimeout(async () => {
    try {
      // The usual screens first, then one area after the other.
      for (const name of AREAS) await loadScreen(name);
    } catch {
      // Met again, and told, when a screen is opened.
    }
  }, 1500);
}
