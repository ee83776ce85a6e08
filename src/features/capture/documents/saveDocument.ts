import { observable, runInAction } from 'mobx';
import { type Trouble, troubleOf } from '../uploadImageWithLocation';
import type { Documents, SavedDocument } from './Documents';

/** Rises with each document that the server has taken, so that a list on screen hears of one that arrived late. */
export const saved = observable({ count: 0 });

/** Tells the server about a document whose file it has. Gives what went wrong. */
export async function saveDocument(documents: Documents, document: SavedDocument): Promise<Trouble | undefined> {
  const trouble = troubleOf(await documents.save(document));
  if (!trouble) {
    runInAction(() => {
      saved.count++;
    });
  }
  return trouble;
}
