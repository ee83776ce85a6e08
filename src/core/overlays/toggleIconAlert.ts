import type { ImageSourcePropType } from 'react-native';
import { modalStore } from '../stores/modalStore';

/** Shows or hides the alert with a picture; what isn't given isn't drawn. */
export function toggleIconAlert(
  visible: boolean,
  image?: ImageSourcePropType | null,
  title?: string,
  description?: string,
  buttonText?: string,
  buttonAction?: () => void,
  bigIcon?: boolean,
): void {
  modalStore.alertV2PopUp = visible;
  modalStore.alertV2Image = image ?? null;
  modalStore.alertV2Title = title ?? '';
  modalStore.alertV2Description = description ?? '';
  modalStore.button1Text = buttonText ?? '';
  modalStore.button1Action = buttonAction ?? (() => {});
  modalStore.bigIcon = bigIcon ?? false;
}
