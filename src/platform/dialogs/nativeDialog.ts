import { Alert } from 'react-native';
import type { NativeDialog } from '../abilities';

export const nativeDialog: NativeDialog = ({ title, message, buttons }) =>
  new Promise(resolve =>
    Alert.alert(
      title,
      message,
      buttons.map(({ label, cancel }, index) => ({
        text: label,
        style: cancel ? 'cancel' : 'default',
        onPress: () => resolve(index),
      })),
      { cancelable: false },
    ),
  );
