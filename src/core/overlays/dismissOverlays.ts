import { dropConfirmations } from '../dialogs';
import { onForget } from '../personalData';
import { modalStore } from '../stores/modalStore';
import { toggleImage } from './toggleImage';

/** Takes away every overlay that may hold account data or a question about it. What must be seen stays. */
export function dismissOverlays(): void {
  toggleImage(false);
  modalStore.alertV2PopUp = false;
  modalStore.bankPopUp = false;
  modalStore.pinVerificationModal = false;
  dropConfirmations();
}
onForget(dismissOverlays);
