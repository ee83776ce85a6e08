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
/** When the last tap came of a row that began too soon. */
let last = Number.NEGATIVE_INFINITY;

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
  const now = performance.now();
  if (pinKeys > 0 && now - closedAt < SAME_BUTTON) {
    // Unless the next one follows as quickly: then it was the first digit of a row.
    last = now - PAUSE + SAME_BUTTON;
    return;
  }
  taken += 1;
  if (pinKeys > 0) {
    // A PIN that was begun too soon is lost whole: its last digits alone would spoil the next try.
    last = now;
    ignoreFor(taken < MOST ? PAUSE : 0);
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

/** Whether this digit is the first after a pause that ended such a row. What is left of that one belongs to no PIN. */
export function endsLostPin(): boolean {
  if (last === Number.NEGATIVE_INFINITY) return false;
  const now = performance.now();
  const goesOn = now - last < PAUSE;
  last = goesOn ? now : Number.NEGATIVE_INFINITY;
  return !goesOn;
}
