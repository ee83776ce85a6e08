import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import '../scripts/ownSettings.js';
import { startBackend } from '../backend/server';
import { backendAt } from './backendAt';
import type { Backend } from './story';

/** Ends a story that hangs; a busy machine plays the longest for three minutes. */
const STORY_LIMIT = 300_000;

export async function loadStories(folder: string) {
  for (const file of readdirSync(folder)) if (file.endsWith('.story.ts')) await import(join(folder, file));
}

/** Fails when the work takes longer than any story does. */
export async function inTime(work: Promise<void>) {
  let limit: NodeJS.Timeout | undefined;
  const end = new Promise<void>((_, fail) => {
    limit = setTimeout(() => fail(new Error('took too long')), STORY_LIMIT);
  });
  await Promise.race([work, end]).finally(() => clearTimeout(limit));
}

interface Play {
  name: string;
  /** Fails with all that is to be told. */
  act(backend: Backend): Promise<void>;
}

/**
 * Plays what has the words behind the command in its name, so many at a time and each with a back end of its own. Tells
 * how they went.
 */
export async function playAll(plays: Play[], players: number, appFolder?: string) {
  const wanted = process.argv.slice(2).map(word => word.toLowerCase());
  const queue = plays.filter(({ name }) => wanted.every(word => name.toLowerCase().includes(word)));
  let passed = 0;
  let failed = 0;
  const player = async () => {
    for (let next = queue.shift(); next; next = queue.shift()) {
      const start = Date.now();
      const server = await startBackend({ port: 0, appFolder });
      const trouble = await next.act(backendAt(`http://127.0.0.1:${server.port}`)).then(
        () => undefined,
        (error: Error) => error.message,
      );
      await server.close();
      const hasFailed = trouble !== undefined;
      if (hasFailed) failed++;
      else passed++;
      console.log(`${hasFailed ? '✗' : '✓'} ${next.name} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
      if (hasFailed) console.log(trouble.replace(/^/gm, '    '));
    }
  };
  await Promise.all(Array.from({ length: players }, player));
  console.log(`${passed} stories passed, ${failed} failed`);
  if (process.env.REPORT) writeFileSync(process.env.REPORT, JSON.stringify({ passed, failed }));
  process.exitCode = failed ? 1 : 0;
}
