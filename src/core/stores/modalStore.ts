import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '../../i18n/texts';
import { createStore } from '../createStore';
import { onForget } from '../personalData';

/** A piece of a confirmation's message; `title` stands out. */
interface StyledText {
  text: string;
  title?: boolean;
}

/** State of every overlay of the app; the root draws them from it. */
export const modalStore = createStore(() => ({
  /** Something is under way; `whileLoading` keeps it. */
  loadingScreen: false,
  /** What is being waited for, if it was said. */
  loadingText: null as TextKey | null,
  /** false while the phone itself works. */
  loadsFromServer: true,
  /** A native two-button dialog is open. */
  customDialog: false,
  imagePopUp: false,
  imageURI: '' as ImageSourcePropType | '',
  /** A dialog has just closed; `ignoreSecondTap` tells. */
  ignoresTaps: false,
  toastOn: false,
  drawerLock: false,

  confirmationModal: false,
  /** Tells one from the next, which may take its place at once. */
  confirmationNumber: 0,
  confirmationText: 'Do you want to delete?' as string | StyledText[],
  confirmationAction: () => {},
  /** null: none yet; undefined: the caller gave none; an action: a decline button shows. */
  confirmationDeclineAction: null as (() => void) | null | undefined,
  confirmationOption: { declineAble: true },

  pinVerificationModal: false,

  alertV2Image: null as ImageSourcePropType | null,
  alertV2PopUp: false,
  alertV2Title: '',
  alertV2Description: '',
  button1Text: '',
  button1Action: () => {},
  bigIcon: false,

  bankPopUp: false,
}));

/** Takes away the pop-ups, which may hold account data. */
export function dropPopUps(): void {
  modalStore.imagePopUp = false;
  modalStore.imageURI = '';
  modalStore.alertV2PopUp = false;
  modalStore.bankPopUp = false;
  modalStore.pinVerificationModal = false;
}
onForget(dropPopUps);
