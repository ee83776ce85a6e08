import { Platform } from 'react-native';
import type { AppPlatform } from '../abilities';

/** The only place that asks the toolkit which phone this is. */
export const appPlatform = (): AppPlatform => (Platform.OS === 'ios' ? 'ios' : 'android');
