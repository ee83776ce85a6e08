import { registerRootComponent } from 'expo';
import { AppRoot } from './src/app/AppRoot';
import { onBackgroundMessageReceived } from './src/features/push/pushMessages';
import { push } from './src/platform/push/push';

push.registerBackgroundTasks(onBackgroundMessageReceived);
registerRootComponent(AppRoot);
