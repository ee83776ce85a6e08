import { createContext } from 'react';

/** Whether the drawer around or below is open. */
export const DrawerIsOpen = createContext(false);
