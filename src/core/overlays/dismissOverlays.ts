import { dropConfirmations } from '../dialogs';
import { dropPopUps } from '../stores/modalStore';

/** Takes away every overlay that may hold account data or a question about it. What must be seen stays. */
export function dismissOverlays(): void {
  dropPopUps();
  dropConfirmations();
}
