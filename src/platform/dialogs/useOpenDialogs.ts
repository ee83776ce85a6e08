/*
 * Draws a component again whenever the list of open dialogs is replaced.
 */
import { useSyncExternalStore } from 'react';
import { openDialogs } from './openDialogs';

export const useOpenDialogs = () => useSyncExternalStore(openDialogs.listen, openDialogs.list, openDialogs.list);
