import { nativeDialog } from '../../platform/nativeDialog';
import { modalStore } from '../stores/modalStore';
import { toggleLoading } from './toggleLoading';

/** The platform's own dialog with "OK" alone. It also ends a loading screen that was up when it came. */
export async function SimpleDialog(title: string, message: string, onOk?: () => void): Promise<void> {
  const wasLoading = modalStore.loadingScreen;
  await nativeDialog({ title, message, buttons: [{ label: 'OK' }] });
  onOk?.();
  if (wasLoading) toggleLoading(false);
}
