import { registerRootComponent } from 'expo';
import { AppRoot } from './src/app/AppRoot';
import { onBackgroundMessageReceived } from './src/features/push/pushMessages';
import { loadSharedCode } from './src/platform/loadSharedCode';
import { push } from './src/platform/push';

loadSharedCode();
push.registerBackgroundTasks(onBackgroundMessageReceived);
registerRootComponent(AppRoot);
