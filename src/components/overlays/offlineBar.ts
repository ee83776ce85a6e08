import { createStore } from '../../core/createStore';

/** How far the offline bar pushes the screens down while it shows. */
export const offlineBar = createStore(() => ({ height: 0 }));
