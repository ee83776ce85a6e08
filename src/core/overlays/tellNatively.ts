import { nativeDialog } from '../../platform/nativeDialog';
import { modalStore } from '../stores/modalStore';
import { toggleLoading } from './toggleLoading';

type Answer = { label: string; cancel?: boolean; action?: () => void };

/** The platform's own dialog. Any answer also ends a loading screen that was up when the dialog came. */
export async function tellNatively(title: string, message: string, buttons: Answer[]): Promise<void> {
  const wasLoading = modalStore.loadingScreen;
  const pressed = await nativeDialog({ title, message, buttons });
  buttons[pressed]?.action?.();
  if (wasLoading) toggleLoading(false);
}
