import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';
import { netInfoStore } from '../core/stores/netInfoStore';
import { offlineBar } from './overlays/offlineBar';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Ends where the keyboard begins, on every phone: windows that reach behind the bars aren't made smaller for it. */
export const AboveKeyboard = observer(function AboveKeyboard({ style, children }: Props) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // It measures from the top of the page, which the offline bar pushes down.
      keyboardVerticalOffset={netInfoStore.isOnline ? 0 : offlineBar.height}
      style={style}
    >
      {children}
    </KeyboardAvoidingView>
  );
});
