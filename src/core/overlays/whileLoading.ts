import type { TextKey } from '../../i18n/texts';
import { onForget } from '../personalData';
import { modalStore } from '../stores/modalStore';

interface Work {
  /** What is being waited for. */
  text?: TextKey;
  isOnPhone: boolean;
}

const running = new Map<Promise<unknown>, Work>();
const draw = () => {
  const works = [...running.values()];
  modalStore.loadingScreen = works.length > 0;
  // The innermost says it best.
  modalStore.loadingText = works.findLast(({ text }) => text)?.text ?? null;
  modalStore.loadsFromServer = !works.some(({ isOnPhone }) => isOnPhone);
};

// What still hangs when an account leaves the phone must not hold up the next one.
onForget(() => {
  running.clear();
  draw();
});

async function follow<Result>(promise: Promise<Result>, work: Work): Promise<Result> {
  running.set(promise, work);
  draw();
  try {
    return await promise;
  } finally {
    running.delete(promise);
    draw();
  }
}

/**
 * Shows the loading screen as long as the work runs; with several works at once, until the last has ended. `text` tells
 * what is being waited for, such as "Mengirim pengajuan".
 */
export const whileLoading = <Result>(work: Promise<Result>, text?: TextKey): Promise<Result> =>
  follow(work, { text, isOnPhone: false });

/** The same for what the phone does by itself: however long it takes, the line isn't blamed. */
export const whilePhoneWorks = <Result>(work: Promise<Result>, text: TextKey): Promise<Result> =>
  follow(work, { text, isOnPhone: true });
