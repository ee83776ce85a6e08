import { createStore } from '../../core/createStore';

/** Whether the banners may rise over a home. Closed once, they stay away until the app is started again. */
export const popUpStore = createStore(() => ({ popUp: true }));
