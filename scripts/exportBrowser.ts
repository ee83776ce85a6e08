import { spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SHARED = /<script src="([^"]*\/__common-[^"]+)" defer><\/script>/;

/**
 * Builds the minified browser app into a folder. What several screens share lies in a file of its own, which the
 * exported page would load before the first screen; here the page only names it, and `loadSharedCode` brings it.
 */
export function exportBrowser(folder: string, env: Record<string, string> = {}): void {
  const build = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder, '--clear'],
    { stdio: 'inherit', env: { ...process.env, CI: '1', ...env } },
  );
  if (build.status !== 0) process.exit(build.status ?? 1);
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace(SHARED, '<link id="shared-code" rel="prefetch" as="script" href="$1">'));
}
