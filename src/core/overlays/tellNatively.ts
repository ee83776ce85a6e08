/*
 * Waits for the index of the pressed button and runs its action; an index without a button runs
 * none.
 */
import { nativeDialog } from '../../platform/dialogs/nativeDialog';

type Answer = { label: string; cancel?: boolean; action?: () => void };

/** The platform's own dialog. */
export async function tellNatively(title: string, message: string, buttons: Answer[]): Promise<void> {
  const pressed = await nativeDialog({ title, message, buttons });
  buttons[pressed]?.action?.();
}
