import { modalStore } from '../stores/modalStore';

let running = 0;

/** Shows the loading screen as long as the work runs; with several works at once, until the last has ended. */
export async function whileLoading<Result>(work: Promise<Result>): Promise<Result> {
  running += 1;
  modalStore.loadingScreen = true;
  try {
    return await work;
  } finally {
    running -= 1;
    modalStore.loadingScreen = running > 0;
  }
}
