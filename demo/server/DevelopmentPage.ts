import { spawn } from 'node:child_process';
import { request as send, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect, createServer, type AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { Duplex } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { stripVTControlCharacters } from 'node:util';
import type { Page } from './Page';

const PROJECT = join(__dirname, '..', '..');
const EXPO = join(PROJECT, 'node_modules', 'expo', 'bin', 'cli');
const SETTINGS = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Otherwise the bundler downloads a debugger for phones when it starts.
  EXPO_UNSTABLE_HEADLESS: '1',
};
/** The bundler ends with this process, however this one ends. */
const END_TOGETHER = "data:text/javascript,process.on('disconnect', () => process.exit())";

/** The page from the bundler's own server, which puts changed sources into the running page. */
export class DevelopmentPage implements Page {
  private port = 0;

  async start(): Promise<void> {
    console.log('Building the page …');
    this.port = await findFreePort();
    await this.startBundler();
    // The first build takes long, and whoever opens the page shouldn't wait for it.
    const [, script] = /<script src="([^"]+)"/.exec(await this.getHtml()) ?? [];
    const answer = await fetch(this.getAddress(script));
    const text = await answer.text();
    if (!answer.ok) throw new Error(stripVTControlCharacters(JSON.parse(text).message));
  }

  async getHtml(): Promise<string> {
    const answer = await fetch(this.getAddress('/'));
    return answer.text();
  }

  answer(request: IncomingMessage, response: ServerResponse): void {
    const { method, headers, url = '/' } = request;
    const forwarded = send(this.getAddress(url), { method, headers }, (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      // A reload breaks off what the page was still loading.
      pipeline(answer, response).catch(() => {});
    });
    forwarded.on('error', () => response.destroy());
    request.pipe(forwarded);
  }

  upgrade({ method, url, rawHeaders }: IncomingMessage, socket: Duplex, head: Buffer): void {
    const bundler = connect(this.port, 'localhost', () => {
      const lines = [`${method} ${url} HTTP/1.1`];
      for (let index = 0; index < rawHeaders.length; index += 2) {
        lines.push(`${rawHeaders[index]}: ${rawHeaders[index + 1]}`);
      }
      bundler.write(`${lines.join('\r\n')}\r\n\r\n`);
      bundler.write(head);
      socket.pipe(bundler).pipe(socket);
    });
    bundler.on('error', () => socket.destroy());
    socket.on('error', () => bundler.destroy());
  }

  private getAddress(path: string): string {
    return `http://localhost:${this.port}${path}`;
  }

  /** Done when the bundler answers. */
  private startBundler(): Promise<void> {
    const command = ['--import', END_TOGETHER, EXPO, 'start', '--localhost', '--port'];
    const bundler = spawn(process.execPath, [...command, String(this.port)], {
      cwd: PROJECT,
      env: { ...process.env, ...SETTINGS },
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    });
    const streams = [bundler.stdout!, bundler.stderr!];
    return new Promise((resolve, reject) => {
      let output = '';
      const read = (text: Buffer) => {
        output += text;
        if (!output.includes('Waiting on')) return;
        // Later errors show in the page, and the rest of what the bundler says is of no use.
        streams.forEach((stream) => stream.off('data', read).resume());
        resolve();
      };
      streams.forEach((stream) => stream.on('data', read));
      bundler.on('exit', () => {
        reject(new Error(`The bundler has ended.\n${stripVTControlCharacters(output)}`));
      });
    });
  }
}

async function findFreePort(): Promise<number> {
  const server = createServer();
  await new Promise<void>((resolve) => server.listen(0, 'localhost', resolve));
  const { port } = server.address() as AddressInfo;
  await new Promise((resolve) => server.close(resolve));
  return port;
}
