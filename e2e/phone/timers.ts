import type { App } from './app';

type Work = () => void;
type Timer = NodeJS.Timeout;

const FRAME = 16;

/**
 * The app's own timers. On Android they rest while another window is in front (`JavaTimerManager`); what is due by then
 * follows a frame after the return.
 */
export function timers(app: App) {
  const due = new Map<Timer, Work>();
  const run = (timer: Timer, work: Work) => {
    if (app.phone.os === 'android' && !app.isInFront()) due.set(timer, work);
    else if (app.isRunning) work();
  };
  const wait = (work: Work, time = 0) => {
    const timer: Timer = setTimeout(() => run(timer, work), time);
    return timer;
  };
  const repeat = (work: Work, time: number) => {
    const timer: Timer = setInterval(() => run(timer, work), time);
    return timer;
  };
  const clear = (timer?: Timer) => {
    clearTimeout(timer);
    if (timer) due.delete(timer);
  };
  return {
    goOn: () =>
      app.later(() => {
        // One may have put an end to the next, or he has turned away again.
        for (const [timer, work] of [...due]) if (due.delete(timer)) run(timer, work);
      }, FRAME),
    names: {
      setTimeout: wait,
      clearTimeout: clear,
      setInterval: repeat,
      clearInterval: clear,
      requestAnimationFrame: (draw: (time: number) => void) => wait(() => draw(performance.now()), FRAME),
      cancelAnimationFrame: clear,
    },
  };
}
