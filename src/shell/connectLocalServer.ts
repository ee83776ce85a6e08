import { GetCurrentScene, RouterDirector } from '../core/navigation/RouterDirector';
import { settings } from '../core/settings';
import { attribution } from '../platform/analytics/analytics';
import { isDevelopmentPage } from '../platform/device/developmentPage';
import { allowPlainHosts, isAllowedPage } from '../platform/pages/isAllowedPage';
import { push } from '../platform/push/push';

/** Development builds take push messages from the local back end, and may show its pages, which have no https. */
export function connectLocalServer(): void {
  if (settings.isRelease || isAllowedPage(settings.origin)) return;
  allowPlainHosts([new URL(settings.origin).host]);
  push.connectDevelopmentServer(`${settings.origin}/_control/events`);
  attribution.connectDevelopmentServer(`${settings.origin}/_control/analytics`);
  // Browser tests open screens, or try to, by route constant, and ask where that led.
  if (isDevelopmentPage()) Object.assign(globalThis, { openScreen: RouterDirector, currentScene: GetCurrentScene });
}
