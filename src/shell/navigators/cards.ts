import type { ReactNode } from 'react';
import { Animated } from 'react-native';

/** A screen of the stack; `slides` says whether it comes and goes over the right edge, or in one frame. */
export interface Screen {
  key: string;
  content: ReactNode;
  slides: boolean;
}

export interface StackCard extends Screen {
  /** How far it is from its place, in widths of the stack. */
  shift: Animated.Value;
  /** It has left the stack, and is drawn until the move is over. */
  isGone: boolean;
  /** Others fill the stack above it. */
  isCovered: boolean;
}

export interface Cards {
  /** The lowest first. */
  all: StackCard[];
  /** The one that slides in or out. */
  moving?: StackCard;
}

/** No move goes on: only the top screen is to be seen. */
export function settle({ all }: Cards): Cards {
  const kept = all.filter(card => !card.isGone);
  return { all: kept.map((card, index) => ({ ...card, isCovered: index < kept.length - 1 })) };
}

/** What is drawn for the screens that are on the stack now, the lowest first, after what was drawn before. */
export function arrange(before: Cards, screens: Screen[]): Cards {
  const cards = screens.map(screen => {
    const known = before.all.find(card => card.key === screen.key);
    return { shift: new Animated.Value(0), isCovered: false, ...known, ...screen, isGone: false };
  });
  const oldTop = before.all.findLast(card => !card.isGone);
  const top = oldTop && cards.pop();
  if (!top) return settle({ all: cards });

  const isStill = top.key === oldTop.key;
  const oldPlace = before.all.findIndex(card => card.key === top.key);
  const isNew = oldPlace < 0;
  if (!isStill) Object.assign(top, { isCovered: false, shift: new Animated.Value(isNew && top.slides ? 1 : 0) });
  const leave = (left: StackCard[]) =>
    left
      .filter(({ key, isCovered }) => !isCovered && !screens.some(screen => screen.key === key))
      .map(card => ({ ...card, isGone: true }));
  const place = isNew ? before.all.length : oldPlace;
  const all = [...cards, ...leave(before.all.slice(0, place)), top, ...leave(before.all.slice(place + 1))];
  const moved = isStill ? before.moving : isNew ? top : oldTop;
  const moving = all.find(card => card.key === moved?.key);
  return moving?.slides ? { all, moving } : settle({ all });
}
