import { verificationStore } from '../core/stores/verificationStore';
import { onMessageReceived } from '../features/push/pushMessages';
import { ensureToken, refreshToken } from '../features/push/pushToken';
import { startSession } from '../features/session/startSession';
import { keptSignUp } from '../features/signUp/keptSignUp';
import { addNetInfoListener } from '../network/connectivity';
import { onForeground } from '../platform/device/appState';
import { checkScriptUpdate } from '../platform/device/scriptUpdates';
import { connectLocalServer } from './connectLocalServer';
import { followLinks } from './entry/openLaunchLink';

/** What the app listens to for as long as it runs. */
export function startListening(): void {
  connectLocalServer();
  startSession();
  addNetInfoListener();
  onMessageReceived();
  refreshToken();
  followLinks();
  void checkScriptUpdate();
  onForeground(() => {
    // The next gated menu asks the server again.
    verificationStore.verificationUpdateData = [];
    addNetInfoListener();
    void checkScriptUpdate();
    // Without it nobody can sign in.
    void ensureToken();
    // It forgets one that is too old.
    void keptSignUp();
  });
}
