import { SECOND_TAP } from '../../platform/dialogs/secondTap';
import { modalStore } from '../stores/modalStore';

/** So soon after something has closed, in milliseconds, a tap is the second on its button, and none on a PIN key. */
const SAME_BUTTON = 300;

/** Between two digits of a PIN a finger rests for less than this, in milliseconds. */
const PAUSE = 900;

/** A second "Ok" and one PIN. Whoever taps on is heard again. */
const MOST = 7;

let end: ReturnType<typeof setTimeout> | undefined;
let taken = 0;
let closedAt = 0;
let pinKeys = 0;
/** When the last tap came, taken or on a PIN key. */
let last = 0;

function ignoreFor(time: number): void {
  clearTimeout(end);
  modalStore.ignoresTaps = true;
  end = setTimeout(() => {
    modalStore.ignoresTaps = false;
  }, time);
}

/** Something has closed over a page. The second of two quick taps on it must not press what lay below. */
export function ignoreSecondTap(): void {
  taken = 0;
  closedAt = performance.now();
  ignoreFor(SECOND_TAP);
}

/** Such a tap has come. */
export function takeTap(): void {
  taken += 1;
  last = performance.now();
  if (pinKeys > 0) {
    // A PIN that was begun too soon is lost whole. What comes still sooner may be a second "Ok", and the PIN follows.
    if (last - closedAt >= SAME_BUTTON) ignoreFor(taken < MOST ? PAUSE : 0);
    // It may have a third behind it. What follows that is meant, such as one swipe after the other.
  } else if (taken === 1) ignoreFor(SECOND_TAP);
}

/** Says that the keys for a PIN are in sight, until the returned function is called. */
export function showPinKeys(): () => void {
  pinKeys += 1;
  return () => {
    pinKeys -= 1;
  };
}

/**
 * Whether a digit begins the PIN anew, with so many typed of so many: it comes after a pause, and with the taps that were
 * taken those make a whole one, which was begun too soon.
 */
export function endsLostPin(typed: number, length: number): boolean {
  const now = performance.now();
  const isNew = now - last >= PAUSE && (typed === 0 || typed + taken >= length);
  last = now;
  if (isNew) taken = 0;
  return isNew;
}
