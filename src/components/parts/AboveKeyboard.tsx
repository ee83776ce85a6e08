import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { offlineBar } from '../overlays/offlineBar';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Ends where the keyboard begins, on every phone: windows that reach behind the bars aren't made smaller for it. */
export const AboveKeyboard = observer(function AboveKeyboard({ style, children }: Props) {
  const belowPage = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const abovePage = netInfoStore.isOnline ? 0 : offlineBar.height;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // It measures from the top of the page; the strip that a page keeps free at its foot may lie behind the keyboard.
      keyboardVerticalOffset={abovePage - belowPage}
      style={style}
    >
      {children}
    </KeyboardAvoidingView>
  );
});
