import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { usePressGuard } from '../buttons/usePressGuard';

/** What phones and browsers tell of an element's place; stand-ins in tests don't. */
interface Placed {
  compareDocumentPosition?: (other: unknown) => number;
}
const FOLLOWING = 4;
const isBehind = (one: Placed, other: Placed) => ((one.compareDocumentPosition?.(other) ?? 0) & FOLLOWING) !== 0;

/** The text fields of a page or dialog and its filled button, as the keyboard's "next" key sees them. */
class Fields {
  private readonly all = new Set<TextInputInstance>();
  press?: () => void;

  add(field: TextInputInstance) {
    this.all.add(field);
    return () => void this.all.delete(field);
  }

  /** To the next field on the page, past what isn't typed; from the last one the button is pressed. */
  goOn(from: TextInputInstance) {
    let next: TextInputInstance | undefined;
    for (const field of this.all) {
      if (isBehind(from as Placed, field as Placed) && (!next || isBehind(field as Placed, next as Placed)))
        next = field;
    }
    if (next) next.focus();
    else if (this.press) this.press();
    else Keyboard.dismiss();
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
