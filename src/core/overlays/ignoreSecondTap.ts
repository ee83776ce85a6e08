import { SECOND_TAP } from '../../platform/dialogs/secondTap';
import { modalStore } from '../stores/modalStore';

let end: ReturnType<typeof setTimeout> | undefined;

/** Something has closed over a page. The second of two quick taps on it must not press what lay below. */
export function ignoreSecondTap(): void {
  clearTimeout(end);
  modalStore.ignoresTaps = true;
  end = setTimeout(() => {
    modalStore.ignoresTaps = false;
  }, SECOND_TAP);
}
