import type { ImageSourcePropType } from 'react-native';
import { modalStore } from '../stores/modalStore';

/** Shows one picture large above everything, or hides it. */
export function toggleImage(visible: boolean, source?: ImageSourcePropType): void {
  modalStore.imageURI = source ?? '';
  modalStore.imagePopUp = visible;
}
