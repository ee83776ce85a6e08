/*
 * Registers the handlers for background messages and opened notices, then `AppRoot` as the root
 * component.
 */
import { registerRootComponent } from 'expo';
import { onBackgroundMessageReceived, onMessageTrayOpened } from './src/features/push/pushMessages';
import { push } from './src/platform/push/push';
import { AppRoot } from './src/shell/AppRoot';

push.registerBackgroundTasks(onBackgroundMessageReceived, onMessageTrayOpened);
registerRootComponent(AppRoot);
