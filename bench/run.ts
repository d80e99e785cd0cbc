import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Runs the benchmarks of this folder, one after the other; a broken limit sets the exit code. */
async function runAll() {
  for (const file of readdirSync(__dirname).sort()) {
    if (!file.endsWith('.bench.ts')) continue;
    const benchmark: { run: () => Promise<void> } = await import(join(__dirname, file));
    await benchmark.run();
  }
}

// Ends the process although the stand-in host is still running.
void runAll().then(() => process.exit());
