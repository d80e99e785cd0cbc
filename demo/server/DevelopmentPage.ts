import { spawn } from 'node:child_process';
import { get, request as send, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect, createServer, type AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { Duplex } from 'node:stream';
import { text } from 'node:stream/consumers';
import { pipeline } from 'node:stream/promises';
import { stripVTControlCharacters } from 'node:util';
import type { Page } from './Page';

const PROJECT = join(__dirname, '..', '..');
const EXPO = join(PROJECT, 'node_modules', 'expo', 'bin', 'cli');
const SETTINGS = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Keeps the bundler from downloading a debugger for phones when it starts.
  EXPO_UNSTABLE_HEADLESS: '1',
  // With `CI` set, the bundler would ignore changed files.
  CI: '0',
};
/** Makes the bundler end when this process does, even after a crash. */
const END_TOGETHER = "data:text/javascript,process.on('disconnect', () => process.exit())";

/** Lines that the page wrote to its console. The browser shows them already. */
const FROM_PAGE = /^Web +(LOG|INFO|WARN|ERROR|DEBUG)/;

/** The page from the bundler's own server, which puts changed sources into the running page. */
export class DevelopmentPage implements Page {
  private port = 0;

  async start(): Promise<void> {
    console.log('Building the page …');
    this.port = await findFreePort();
    await this.startBundler();
    // The first build takes long, so it runs before anyone opens the page.
    const [, script] = /<script src="([^"]+)"/.exec(await this.getHtml()) ?? [];
    await this.read(script);
  }

  getHtml(): Promise<string> {
    return this.read('/');
  }

  answer(request: IncomingMessage, response: ServerResponse): void {
    const { method, url = '/' } = request;
    // Within one machine, sending the script of 18 MB takes less time than compressing it.
    const headers = { ...request.headers, 'accept-encoding': 'identity' };
    const forwarded = send(this.getAddress(url), { method, headers }, (answer) => {
      if (answer.statusCode === 500) return void showProblem(answer, response);
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      // Fails when a reload of the page aborts requests that are still running.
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

  /** Reads a file of the page. `fetch` would give up before the first build is done. */
  private async read(path: string): Promise<string> {
    const answer = await new Promise<IncomingMessage>((resolve, reject) => {
      get(this.getAddress(path), resolve).on('error', reject);
    });
    const content = await text(answer);
    if (answer.statusCode === 200) return content;
    throw new Error(readProblem(content));
  }

  private getAddress(path: string): string {
    return `http://localhost:${this.port}${path}`;
  }

  /** Starts the bundler and waits until it takes requests. */
  private startBundler(): Promise<void> {
    const command = ['--import', END_TOGETHER, EXPO, 'start', '--localhost', '--port'];
    const bundler = spawn(process.execPath, [...command, String(this.port)], {
      cwd: PROJECT,
      env: { ...process.env, ...SETTINGS },
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    });
    const streams = [bundler.stdout!, bundler.stderr!];
    return new Promise((resolve) => {
      let output = '';
      let isReady = false;
      const read = (chunk: Buffer) => {
        const news = stripVTControlCharacters(String(chunk));
        if (isReady && !FROM_PAGE.test(news)) process.stdout.write(news);
        if (isReady) return;
        output += news;
        isReady = output.includes('Waiting on');
        if (isReady) resolve();
      };
      streams.forEach((stream) => stream.on('data', read));
      bundler.on('exit', () => {
        console.error(`The bundler has ended.\n${output}`);
        process.exit(1);
      });
    });
  }
}

function readProblem(answer: string): string {
  // The bundler describes failed builds in JSON and all other problems as plain text.
  const problem = answer.startsWith('{')
    ? (JSON.parse(answer) as { message: string }).message
    : answer;
  return stripVTControlCharacters(problem);
}

/** Answers with a script that shows why the build failed, since the page would stay blank. */
async function showProblem(answer: IncomingMessage, response: ServerResponse): Promise<void> {
  const problem = JSON.stringify(readProblem(await text(answer)));
  response.writeHead(200, { 'Content-Type': 'text/javascript; charset=utf-8' });
  response.end(`document.body.style = 'margin: 16px; overflow: auto; font: 13px monospace; white-space: pre';
    document.body.textContent = ${problem};`);
}

async function findFreePort(): Promise<number> {
  const server = createServer();
  await new Promise<void>((resolve) => server.listen(0, 'localhost', resolve));
  const { port } = server.address() as AddressInfo;
  await new Promise((resolve) => server.close(resolve));
  return port;
}
