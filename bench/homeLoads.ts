import type { Browser } from 'playwright-core';
import { signInToHome } from '../e2e/journey';
import { Endpoints } from '../src/network/endpoints';
import { newStage } from './pages';

/** What the home asks the server for after the PIN, and what of it more than once. */
export async function homeLoads(browser: Browser, url: string) {
  const stage = await newStage(browser, url);
  await signInToHome(stage);
  await stage.page.waitForTimeout(2000);
  const paths = (await stage.backend.control<{ path: string }[]>('requests')).map(({ path }) => path);
  await stage.context.close();
  const asked = paths.slice(paths.lastIndexOf(Endpoints.SESSION));
  return { asked: asked.length, twice: asked.filter((path, place) => asked.indexOf(path) !== place) };
}
