import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native';

/** Leads who hears the screen to a text, unless he is in a field: the keyboard stays where it is. */
export function focusOn(text: HostInstance): void {
  if (!TextInput.State.currentlyFocusedInput()) AccessibilityInfo.sendAccessibilityEvent(text, 'focus');
}
