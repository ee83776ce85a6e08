import type { ViewInstance } from 'react-native';
import { callFocus } from './holdFocus.web';

/** Gives the focus to the first thing in a view that can take it. In the browser a view is its element. */
export const focusInside = (view: ViewInstance): void =>
  callFocus((view as unknown as HTMLElement).querySelector<HTMLElement>('input, textarea, button, [tabindex="0"]'));
