import type { ComponentType } from 'react';
import { type RouteName, routes } from '../core/navigation/screens';

const loadTable = () => import('./routeTable');

/** The component of a route, run for the first time when it is first opened. */
export async function loadScreen(name: RouteName): Promise<ComponentType<never>> {
  const { areas } = await loadTable();
  const screens: { [R in RouteName]?: ComponentType<never> } = await areas[routes[name].area]();
  // The type of the table has seen to it that it is there.
  return screens[name] as ComponentType<never>;
}

const PAUSE = 1000;
const pause = () => new Promise(done => setTimeout(done, PAUSE));

/** Brings the screens' code while the borrower looks at the first one, so that his first tap needn't wait for it. */
export async function fetchScreensAhead(): Promise<void> {
  try {
    await pause();
    // The homes first, then one area after the other: what a screen asks the server for has the line to itself meanwhile.
    const { lateAreas } = await loadTable();
    for (const load of Object.values(lateAreas)) {
      await pause();
      await load();
    }
  } catch {
    // Met again, and told, when a screen is opened.
  }
}
