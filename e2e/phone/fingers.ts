import type { App } from './app';
import type { View } from './views';

interface Finger {
  identifier: number;
  /** What it lies on. */
  on: View;
  /** Who is told of it. */
  target: View;
}

/** The fingers on the screen, as React Native tells the app of them. */
export class Fingers {
  private resting: Finger[] = [];

  constructor(private readonly app: App) {}

  /** Whether a finger can land there is for `views.obstacle` to say. */
  land(on: View) {
    const ids = this.resting.map(({ identifier }) => identifier);
    const identifier = [...ids.keys(), ids.length].find(id => !ids.includes(id)) ?? 0;
    // Android tells the view of the first one what all others do, until none is left. iPhones tell each one's own.
    const [first] = this.app.phone.os === 'android' ? this.resting : [];
    const target = first?.target ?? on.children.findLast(this.app.views.covers) ?? on;
    const finger = { identifier, on, target };
    this.resting.push(finger);
    this.tell('topTouchStart', finger);
  }

  lift(on: View) {
    const finger = this.resting.find(resting => resting.on.tag === on.tag);
    if (!finger) throw new Error('no finger lies there');
    this.resting = this.resting.filter(resting => resting !== finger);
    this.tell('topTouchEnd', finger);
  }

  /** On its key. On iPhones it moves what can be dragged there, and that takes the touch (`onScrollShouldSetResponder`). */
  roll(on: View) {
    let around = this.app.phone.os === 'ios' ? on.parent : undefined;
    while (around && !around.props.alwaysBounceVertical) around = around.parent;
    if (around) this.app.views.send(around, 'topScroll', { contentOffset: { x: 0, y: 1 } });
  }

  private tell(event: string, finger: Finger) {
    const { views } = this.app;
    const touchOf = ({ identifier, on, target }: Finger) => {
      const { left, top, width, height } = views.placeOf(on);
      const [pageX, pageY] = [left + width / 2, top + height / 2];
      const around = views.placeOf(target);
      const location = { locationX: pageX - around.left, locationY: pageY - around.top };
      return { identifier, pageX, pageY, ...location, target: target.tag, timestamp: performance.now() };
    };
    const touch = touchOf(finger);
    views.send(finger.target, event, { ...touch, touches: this.resting.map(touchOf), changedTouches: [touch] });
  }
}
