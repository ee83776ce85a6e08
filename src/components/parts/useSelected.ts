import { useRef } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';

const nothing = { start: 0, end: 0, isOpen: false };

/** Knows which part of a field's text a change has replaced. */
export function useSelected() {
  const part = useRef(nothing);
  return {
    follow({ nativeEvent }: TextInputSelectionChangeEvent) {
      const { start, end } = nativeEvent.selection;
      part.current = start < end ? { start, end, isOpen: true } : { ...part.current, isOpen: false };
    },
    /** What stood in front of the selected part, if one has given way to what now ends at the cursor. */
    before(shown: string, text: string, caret = text.length): string | undefined {
      const { start, end, isOpen } = part.current;
      part.current = nothing;
      if (start === end || shown.slice(end) !== text.slice(caret)) return undefined;
      // Phones may take the selection back just before they replace it, and so does he with a tap.
      const now = text.slice(0, caret);
      const stays = now.startsWith(shown.slice(0, end)) || shown.startsWith(now);
      return isOpen || !stays ? shown.slice(0, start) : undefined;
    },
  };
}
