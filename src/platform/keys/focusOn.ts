import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Leads who hears the screen to a text. The keyboard stays where it is. */
export const focusOn = (text: HostInstance): void => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');
