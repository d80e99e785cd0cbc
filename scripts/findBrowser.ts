import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
];
const HOW_TO_GET_ONE =
  'Install Chromium or Chrome, or set CHROMIUM to the path of its program (for example CHROMIUM=/opt/chrome/chrome).';

/** The path of a Chromium browser, which is installed first if there is none and we may do that. */
export function findBrowser(): string {
  const chosen = process.env.CHROMIUM;
  if (chosen) {
    if (isProgram(chosen)) return chosen;
    throw new Error(`CHROMIUM names ${chosen}, which is no program. ${HOW_TO_GET_ONE}`);
  }
  const found = findOnPath(NAMES);
  if (found) return found;

  if (process.getuid?.() === 0 && findOnPath(['apt-get'])) {
    console.log('No browser found: installing Chromium with apt-get …');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    try {
      execFileSync('apt-get', ['update', '-q'], { stdio: 'inherit', env });
      execFileSync('apt-get', ['install', '-yq', 'chromium'], { stdio: 'inherit', env });
    } catch {
      // apt-get has already printed the reason. Some systems have no package for Chromium.
    }
    const installed = findOnPath(NAMES);
    if (installed) return installed;
  }
  throw new Error(`No browser found. ${HOW_TO_GET_ONE}`);
}

function findOnPath(names: string[]): string | undefined {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
