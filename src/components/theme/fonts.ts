import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import type { TextStyle } from 'react-native';

/** For the app's root to load. */
export const fontFiles = {
  Roboto: Roboto_400Regular,
  'Roboto-Medium': Roboto_500Medium,
  'Roboto-Bold': Roboto_700Bold,
};

/** One file a weight, as phones can't thicken a loaded font by themselves. */
export function roboto(weight: TextStyle['fontWeight'] = 'normal'): keyof typeof fontFiles {
  if (weight === 'bold' || Number(weight) >= 600) return 'Roboto-Bold';
  return Number(weight) === 500 ? 'Roboto-Medium' : 'Roboto';
}
