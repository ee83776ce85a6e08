import { modalStore } from '../../core/stores/modalStore';

/** The back key closes whatever pop-ups are up, in one press. */
export function closePopUps(): void {
  modalStore.imagePopUp = false;
  modalStore.alertV2PopUp = false;
}
