import type { ComponentType } from 'react';
import { type Area, type RouteName, routes } from '../core/navigation/screens';
import { keepLoaded } from './useLoaded';

const loadTable = () => import('./routeTable');

/** Brings an area's code. What a screen needs of it runs when that is first opened. */
async function loadArea(area: Area): Promise<void> {
  const { areas } = await loadTable();
  const screens: { [R in RouteName]?: ComponentType<never> } = await areas[area]();
  for (const name of Object.keys(routes) as RouteName[]) {
    const { area: place, screen } = routes[name];
    // The type of the table has seen to it that it is there.
    if (place === area) keepLoaded(name, () => screens[screen] as ComponentType<never>);
  }
}

/**
 * The app's own screens come with the table, and so with every other: the page that follows a submit is there at once,
 * with no stand-in that has a way back to the form.
 */
export async function loadScreen(name: RouteName): Promise<void> {
  await Promise.all([loadArea('shell'), loadArea(routes[name].area)]);
}

const PAUSE = 1000;
const pause = () => new Promise(done => setTimeout(done, PAUSE));

/** Brings the screens' code while the borrower looks at the first one, so that his first tap needn't wait for it. */
export async function fetchScreensAhead(): Promise<void> {
  try {
    await pause();
    // The homes first, then one area after the other: what a screen asks the server for has the line to itself meanwhile.
    const { lateAreas } = await loadTable();
    for (const area of Object.keys(lateAreas) as (keyof typeof lateAreas)[]) {
      await pause();
      await loadArea(area);
    }
  } catch {
    // Met again, and told, when a screen is opened.
  }
}
