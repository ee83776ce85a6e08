import { modalStore } from '../stores/modalStore';

/** Shows or hides the loading screen: one flag for the whole app, so hide it in a `finally`. */
export function toggleLoading(show: boolean): void {
  modalStore.loadingScreen = show;
}
