import type { AppPlatform } from '../abilities';
import { developmentParameter } from './developmentPage';

// Read once: the address changes while the app runs. `?platform=ios` shows what an iPhone would during development.
const platform: AppPlatform = developmentParameter('platform') === 'ios' ? 'ios' : 'android';

export const appPlatform = (): AppPlatform => platform;
