import { BackHandler } from 'react-native';
import type { HardwareBack } from '../abilities';

export const hardwareBack: HardwareBack = {
  listen(listener) {
    // A function of its own: React Native takes the same one once, and the end of an old window would end the new one's.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener());
    return () => subscription.remove();
  },
};

export const exitApp = () => BackHandler.exitApp();
