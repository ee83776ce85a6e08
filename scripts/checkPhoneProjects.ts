// Writes both phone projects into a temporary folder and checks what can be known of them without an SDK.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { androidFaults } from './phoneProjects/androidFaults';
import { iosFaults } from './phoneProjects/iosFaults';
import { writeProjects } from './phoneProjects/write';

const folder = mkdtempSync(join(tmpdir(), 'kelvora-phones-'));
try {
  const projects = writeProjects(folder);
  const faults = [...projects.faults, ...androidFaults(projects), ...iosFaults(projects)];
  for (const fault of faults) console.error(fault);
  process.exitCode = faults.length ? 1 : 0;
} finally {
  rmSync(folder, { recursive: true, force: true });
}
