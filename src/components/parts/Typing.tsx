import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { usePressGuard } from '../buttons/usePressGuard';

/** What phones and browsers tell of an element's place; stand-ins in tests don't. */
interface Placed {
  compareDocumentPosition?: (other: unknown) => number;
}
const FOLLOWING = 4;
const isBehind = (one: Placed, other: Placed) => ((one.compareDocumentPosition?.(other) ?? 0) & FOLLOWING) !== 0;

type Ways = Map<Placed, () => void>;

/** The way into the next field on the page. */
function wayAfter(from: Placed, ways: Ways): (() => void) | undefined {
  let next: Placed | undefined;
  for (const field of ways.keys()) {
    if (isBehind(from, field) && (!next || isBehind(field, next))) next = field;
  }
  return next && ways.get(next);
}

/** The fields of a page or dialog and its filled button, as the keyboard's "next" key sees them. */
class Fields {
  private readonly ways = { typed: new Map() as Ways, chosen: new Map() as Ways };
  press?: () => void;

  /** `enter` leads into a field that is typed, or to a choice that is still to be made. */
  add(kind: keyof Fields['ways'], field: object, enter: () => void) {
    this.ways[kind].set(field, enter);
    return () => void this.ways[kind].delete(field);
  }

  /** To the next field that is typed; from the last one to a choice that is left; then the button is pressed. */
  goOn(from: object) {
    const { typed, chosen } = this.ways;
    const go = wayAfter(from, typed) ?? wayAfter(from, chosen) ?? this.press ?? (() => Keyboard.dismiss());
    go();
  }
}

const FieldsHere = createContext<Fields | undefined>(undefined);
export const useFieldsHere = () => useContext(FieldsHere);

/** Around whatever has fields and a button of its own: a page, a dialog. */
export function Typing({ children }: { children: ReactNode }) {
  const [fields] = useState(() => new Fields());
  return <FieldsHere.Provider value={fields}>{children}</FieldsHere.Provider>;
}

/** Lets the keyboard press this button after the last field. */
export function useKeyboardButton({ action, spamAble }: { action?: () => void; spamAble?: boolean } = {}) {
  const fields = useFieldsHere();
  const press = usePressGuard(action, { buttonSpamAble: spamAble });
  useEffect(() => {
    if (!fields) return;
    fields.press = press;
    return () => {
      fields.press = undefined;
    };
  });
}
