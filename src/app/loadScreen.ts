import type { ComponentType } from 'react';
import type { RouteName } from '../core/navigation/screens';
import { NotBuilt } from './NotBuilt';

const loadTable = () => import('./routeTable');

/** The component of a route, run for the first time when it is first opened. */
export async function loadScreen(name: RouteName): Promise<ComponentType<never>> {
  const table: { [R in RouteName]?: () => Promise<ComponentType<never>> } = (await loadTable()).routeTable;
  return table[name]?.() ?? NotBuilt;
}

const PAUSE = 1000;
const pause = () => new Promise(done => setTimeout(done, PAUSE));

/** Brings the screens' code while the borrower looks at the first one, so that his first tap needn't wait for it. */
export async function fetchScreensAhead(): Promise<void> {
  try {
    await pause();
    // The homes first, then one area after the other: what a screen asks the server for has the line to itself meanwhile.
    const { areas } = await loadTable();
    for (const load of areas) {
      await pause();
      await load();
    }
  } catch {
    // Met again, and told, when a screen is opened.
  }
}
