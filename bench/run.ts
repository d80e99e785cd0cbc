import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Runs every other file of this folder; each sets the exit code when one of its limits is broken. */
async function run() {
  for (const file of readdirSync(__dirname).sort()) {
    if (file !== 'run.ts' && file.endsWith('.bench.ts')) await import(join(__dirname, file));
  }
}

void run();
