import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, stat, utimes } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify, stripVTControlCharacters } from 'node:util';

const PROJECT = join(__dirname, '..', '..');
const BUILDS = join(PROJECT, 'build', 'web');
const SOURCES = ['src', 'demo'];
const SETTINGS = ['index.web.ts', 'app.json', 'babel.config.js', 'metro.config.js', 'package.json'];
const KEPT_BUILDS = 5;

/** The page's files by their path in its address. */
export type WebBundle = Map<string, Buffer>;

/**
 * The page as the sources are now. Every state of the sources has its own folder, so that nothing
 * is built twice and two running hosts don't overwrite each other's page.
 */
export const getWebBundle = async (): Promise<WebBundle> => readFiles(await findOrBuild());

async function findOrBuild(): Promise<string> {
  const folder = join(BUILDS, await getSourceState());
  if (existsSync(folder)) {
    const now = new Date();
    await utimes(folder, now, now);
    return folder;
  }

  const unfinished = join(BUILDS, `unfinished-${process.pid}`);
  await mkdir(BUILDS, { recursive: true });
  console.log('Building the page …');
  await exportPage(unfinished);
  await rename(unfinished, folder).catch(async (error) => {
    if (!existsSync(folder)) throw error;
    await rm(unfinished, { recursive: true });
  });
  await removeOldBuilds();
  return folder;
}

/** Whether to build the page as phones get it, without development checks, for measurements. */
const isAsShipped = () => Boolean(process.env.PAGE_AS_SHIPPED);

async function exportPage(folder: string): Promise<void> {
  const expo = join(PROJECT, 'node_modules', '.bin', 'expo');
  // Minified components have no names, which makes some libraries print warnings.
  const options = ['export', '--platform', 'web', '--no-minify', '--output-dir', folder];
  if (!isAsShipped()) options.push('--dev');
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
  try {
    await promisify(execFile)(expo, options, { cwd: PROJECT, env, maxBuffer: 1e8 });
  } catch (error) {
    await rm(folder, { recursive: true, force: true });
    const { stdout = '', stderr = '' } = error as { stdout?: string; stderr?: string };
    const reason = stripVTControlCharacters(stderr.trim() || stdout.trim() || String(error));
    throw new Error(`The page can't be built.\n${reason}`);
  }
}

async function getSourceState(): Promise<string> {
  const hash = createHash('sha1');
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  hash.update(JSON.stringify([settings.sort(), isAsShipped()]));

  for (const source of SOURCES) {
    const entries = await readdir(join(PROJECT, source), { recursive: true }).catch(() => []);
    for (const entry of entries.sort()) await addFile(join(source, entry));
  }
  for (const file of SETTINGS) await addFile(file);
  return hash.digest('hex').slice(0, 16);

  async function addFile(file: string): Promise<void> {
    if (/\.test\.tsx?$/.test(file)) return;
    const found = await stat(join(PROJECT, file)).catch(() => undefined);
    if (found?.isFile()) hash.update(`${file}:${found.size}:${found.mtimeMs}\n`);
  }
}

async function removeOldBuilds(): Promise<void> {
  const lastUsedFirst = readdirSync(BUILDS)
    .map((name) => join(BUILDS, name))
    // Another running host may be removing the same builds.
    .map((build) => ({ build, usedAt: statSync(build, { throwIfNoEntry: false })?.mtimeMs ?? 0 }))
    .sort((one, other) => other.usedAt - one.usedAt);
  for (const { build } of lastUsedFirst.slice(KEPT_BUILDS)) {
    await rm(build, { recursive: true, force: true });
  }
}

async function readFiles(folder: string): Promise<WebBundle> {
  const files: WebBundle = new Map();
  for (const entry of await readdir(folder, { recursive: true })) {
    const file = join(folder, entry);
    if ((await stat(file)).isFile()) files.set(`/${entry}`, await readFile(file));
  }
  return files;
}
