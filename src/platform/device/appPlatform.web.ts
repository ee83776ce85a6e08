import type { AppPlatform } from '../abilities';
import { developmentParameter } from './developmentPage';

// Read once: the address changes while the app runs. `?phone=ios` shows what an iPhone would during development.
// It can't be called `platform`: the development server takes that parameter for its own.
const platform: AppPlatform = developmentParameter('phone') === 'ios' ? 'ios' : 'android';

export const appPlatform = (): AppPlatform => platform;
