import { Platform } from 'react-native';
import type { AppPlatform } from '../abilities';

// The only place that asks the toolkit which phone this is.
const platform: AppPlatform = Platform.OS === 'ios' ? 'ios' : 'android';

export const appPlatform = (): AppPlatform => platform;
