import { ask } from '../../core/dialogs';
import { moveWaits } from '../../core/navigation/turn';
import { whileLoading } from '../../core/overlays/whileLoading';
import { rememberMoment } from '../../core/visit';
import { t } from '../../i18n/t';
import type { Section } from './createSection';

/** A section or the contacts, before they are handed in with the others of their product. */
export type HandedIn = Pick<Section<object>, 'isLeftUnsaved'>;

interface Place {
  section: HandedIn;
  /** What its page is called. */
  title: string;
  open: () => unknown;
}

/**
 * Hands in what the server has of these sections. Where that isn't what he has typed, he is told first, and may go there;
 * or it goes out as it is.
 */
export async function handIn(places: readonly Place[], send: () => unknown): Promise<void> {
  const { tellHere } = rememberMoment();
  const areUnsaved = await whileLoading(Promise.all(places.map(({ section }) => section.isLeftUnsaved())));
  const unsaved = places.filter((_, index) => areUnsaved[index]);
  const [first] = unsaved;
  if (!first) return void (await send());
  const sections = unsaved.map(({ title }) => title).join(', ');
  tellHere(() => {
    // He is on his way there already: the question would lie over that page.
    if (moveWaits()) return;
    ask(
      t('sections_unsaved', { sections }),
      () => void first.open(),
      () => void send(),
    );
  });
}
