import { useContext, useEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { Check, Form } from '../../components/form';
import { Notice } from '../../components/Notice';
import { ShowView } from '../../components/parts/ShowView';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';

/** After this long the borrower has begun to read: the page no longer moves by itself. */
const AT_ONCE = 1000;

interface Start {
  /** The field, by its place on the page. */
  index: number;
  /** The page opens there. */
  leads: boolean;
}

/** Where something is left to fill in on a page that came filled; its top when nothing is. */
export function useStart<Draft extends object>(
  form: Form<Draft>,
  fields: readonly { checks: readonly Check<Draft>[] }[],
  mayBeFilled: boolean,
): Start | undefined {
  const [start, setStart] = useState<Start>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    let isOpen = mayBeFilled;
    async function find() {
      const opened = Date.now();
      await form.loaded();
      if (!isOpen) return;
      const first = fields.findIndex(({ checks }) => checks.length > 0);
      const wrong = form.firstWrong;
      const found = wrong ? fields.findIndex(({ checks }) => checks.some(({ field }) => field === wrong)) : first;
      if (wrong && found === first) return;
      // Its heading goes with it.
      const index = fields[found - 1]?.checks.length === 0 ? found - 1 : found;
      setStart({ index, leads: !!wrong && !form.currentField && Date.now() - opened < AT_ONCE });
    }
    if (isOpen) void find();
    return () => {
      isOpen = false;
    };
  }, []);
  return start;
}

/** Tells why the page doesn't open at its top. */
export function StartNote({ text, leads }: { text: TextKey; leads: boolean }) {
  const view = useRef<ViewInstance>(null);
  const show = useContext(ShowView);
  useEffect(() => {
    if (leads && view.current) show?.(view.current);
  }, [leads, show]);
  return (
    <View ref={view} collapsable={false}>
      <Notice tone="done" text={t(text)} />
    </View>
  );
}
