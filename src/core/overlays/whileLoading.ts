import { reaction } from 'mobx';
import type { TextKey } from '../../i18n/texts';
import { isSignedIn } from '../isSignedIn';
import { modalStore } from '../stores/modalStore';
import { isUnlocked } from '../stores/statusUserStore';
import { type Moment, rememberMoment } from '../visit';

interface Work {
  /** What is being waited for. */
  text?: TextKey;
  isOnPhone: boolean;
  began: Moment;
}

const running = new Map<Promise<unknown>, Work>();
const draw = () => {
  // What still hangs must not hold up the PIN lock, nor whoever comes next.
  const works = [...running.values()].filter(({ began }) => began.isSameVisit() && !began.isCovered());
  modalStore.loadingScreen = works.length > 0;
  // The innermost says it best.
  modalStore.loadingText = works.findLast(({ text }) => text)?.text ?? null;
  modalStore.loadsFromServer = !works.some(({ isOnPhone }) => isOnPhone);
};
reaction(() => [isSignedIn(), isUnlocked()], draw);

async function follow<Result>(promise: Promise<Result>, work: Omit<Work, 'began'>): Promise<Result> {
  const began = rememberMoment();
  running.set(promise, { ...work, began });
  draw();
  try {
    return await promise;
  } finally {
    running.delete(promise);
    draw();
    // A message or a move follows, for whoever has waited: it never ends for somebody who has left behind the lock.
    if (began.isCovered()) await new Promise<void>(began.tell);
  }
}

/**
 * Shows the loading screen as long as the work runs; with several works at once, until the last has ended. `text` tells
 * what is being waited for, such as "Mengirim pengajuan". When the app locks meanwhile, it ends after the PIN.
 */
export const whileLoading = <Result>(work: Promise<Result>, text?: TextKey): Promise<Result> =>
  follow(work, { text, isOnPhone: false });

/** The same for what the phone does by itself: however long it takes, the line isn't blamed. */
export const whilePhoneWorks = <Result>(work: Promise<Result>, text: TextKey): Promise<Result> =>
  follow(work, { text, isOnPhone: true });
