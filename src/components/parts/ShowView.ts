import { createContext } from 'react';
import type { ViewInstance } from 'react-native';

/** Given by the page that scrolls: brings a view into sight. */
export const ShowView = createContext<((view: ViewInstance) => void) | undefined>(undefined);
