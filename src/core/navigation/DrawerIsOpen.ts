import { createContext } from 'react';

/** Whether the drawer around is open; nothing outside of one. */
export const DrawerIsOpen = createContext<boolean | undefined>(undefined);
