import { stateOf, type World } from './world';

interface StoredFile {
  id: number;
  type: string;
  bytes: Buffer;
  /** The telephone number whose file it is; a selfie taken before the sign-up has no owner yet. */
  owner?: string;
}

const FIRST_ID = 20_001;

const filesOf = stateOf((_world: World) => new Map<number, StoredFile>());

export const fileOf = (world: World, id: unknown): StoredFile | undefined => filesOf(world).get(Number(id));

/**
 * Stores a picture or document. With the id of an earlier one of the same owner it takes that one's place; whether it also
 * gets the id is left to the real server.
 */
export function storeFile(world: World, file: Omit<StoredFile, 'id'>, replaces?: unknown): StoredFile {
  const files = filesOf(world);
  const old = fileOf(world, replaces);
  const id = old && old.owner === file.owner && !world.settings.loose ? old.id : FIRST_ID + files.size;
  const stored = { ...file, id };
  files.set(id, stored);
  return stored;
}
