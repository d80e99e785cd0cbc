import { spawn, type ChildProcess } from 'node:child_process';

const processes: ChildProcess[] = [];

/** Runs "npm start" on a free port; answers the page's address once the page can be used. */
export function startHost(): Promise<string> {
  const host = spawn('npm', ['start'], {
    env: { ...process.env, PORT: '0', KEEP_PAGE: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  processes.push(host);

  return new Promise((resolve, reject) => {
    let output = '';
    host.stdout.on('data', (text) => {
      output += text;
      const address = /^Ready on (.*)$/m.exec(output)?.[1];
      if (address) resolve(address);
    });
    host.on('exit', () => reject(new Error(`The stand-in host didn't start.\n${output}`)));
  });
}

export async function stopHosts(): Promise<void> {
  const running = processes.filter(
    ({ exitCode, signalCode }) => exitCode === null && signalCode === null,
  );
  const ends = running.map((host) => new Promise((resolve) => host.on('exit', resolve)));
  running.forEach((host) => host.kill());
  await Promise.all(ends);
}
