import { AccessibilityInfo, type ViewInstance } from 'react-native';

/** Leads who hears the screen to what stands in a view. The keyboard stays where it is. */
export const focusInside = (view: ViewInstance): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
