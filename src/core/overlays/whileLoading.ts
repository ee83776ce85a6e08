import { onForget } from '../personalData';
import { modalStore } from '../stores/modalStore';

const running = new Set<Promise<unknown>>();
const draw = () => {
  modalStore.loadingScreen = running.size > 0;
};
// What still hangs when an account leaves the phone must not hold up the next one.
onForget(() => {
  running.clear();
  draw();
});

/** Shows the loading screen as long as the work runs; with several works at once, until the last has ended. */
export async function whileLoading<Result>(work: Promise<Result>): Promise<Result> {
  running.add(work);
  draw();
  try {
    return await work;
  } finally {
    running.delete(work);
    draw();
  }
}
