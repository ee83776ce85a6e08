import { keep, read } from '../../core/storage';
import { tutorialStore } from '../../core/stores/tutorialStore';
import { asNumber } from '../../network/readAnswer';
import { bannerStore } from './bannerStore';
import { popUpStore } from './popUpStore';

const KEYS = ['popUpTime', 'popUpIndex', 'currentIndex', 'mobilePopUpTime'] as const;

/**
 * The slide with which the pop-up opens now, one further than the last time; undefined while it isn't due.
 * `openedAt`: when the home was opened.
 */
export async function popUpTurn(openedAt: number, slides: number): Promise<number | undefined> {
  const kept = (await Promise.all(KEYS.map(key => read(key)))).map(asNumber);
  const [closedAt = 0, shownSlides = 0, next = 0, keptPause = 0] = kept;
  const pause = bannerStore.popUpTime ?? keptPause;
  if (!popUpStore.popUp || tutorialStore.onTutorial || slides === 0 || !(openedAt - closedAt > pause)) return undefined;
  return next < Math.min(shownSlides, slides) ? next : 0;
}

/** Remembers that the pop-up was closed, and where its next turn begins. */
export async function closePopUp(openedWith: number, slides: number): Promise<void> {
  popUpStore.popUp = false;
  const pause = bannerStore.popUpTime;
  await keep('popUpTime', Date.now());
  await keep('popUpIndex', slides);
  await keep('currentIndex', openedWith + 1);
  // Without a new list the time of the last one stays in force.
  if (pause !== undefined) await keep('mobilePopUpTime', pause);
}
