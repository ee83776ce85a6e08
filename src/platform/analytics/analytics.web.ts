import { isDevelopmentPage } from '../device/developmentPage';
import { recordedAnalytics } from './recordedAnalytics';

const { calls, attribution, marketing } = recordedAnalytics();

export { attribution, marketing };

// Browser tests read the list from the page.
if (isDevelopmentPage()) Object.assign(globalThis, { recordedAnalytics: calls });
