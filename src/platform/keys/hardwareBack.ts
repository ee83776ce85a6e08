import { BackHandler } from 'react-native';
import type { HardwareBack } from '../abilities';

export const hardwareBack: HardwareBack = {
  listen(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};

export const exitApp = () => BackHandler.exitApp();
