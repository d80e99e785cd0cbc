import { spawn, type ChildProcess } from 'node:child_process';
import { launchBrowser } from '../scripts/launchBrowser';

declare global {
  var hostProcess: ChildProcess | undefined;
}

/** Runs "npm start" on a free port and waits until the page can be used. */
export default async function startHost(): Promise<void> {
  const host = spawn('npm', ['start'], {
    env: { ...process.env, PORT: '0', KEEP_PAGE: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  globalThis.hostProcess = host;

  process.env.MIRVO_HOST = await new Promise<string>((resolve, reject) => {
    let output = '';
    host.stdout.on('data', (text) => {
      output += text;
      const address = /^Ready on (.*)$/m.exec(output)?.[1];
      if (address) resolve(address);
    });
    host.on('exit', () => reject(new Error(`The stand-in host didn't start.\n${output}`)));
  });

  // The first page takes the longest to load, so that happens here and not within a test.
  const browser = await launchBrowser();
  const page = await browser.newPage();
  await page.goto(process.env.MIRVO_HOST, { timeout: 300_000 });
  await browser.close();
}
