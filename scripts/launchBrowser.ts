import { chromium, type Browser } from 'playwright-core';
import { findBrowser } from './findBrowser';

/** Launches a browser whose camera shows a test picture and needs no permission. */
export function launchBrowser(): Promise<Browser> {
  const args = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];
  // Chromium refuses to run as root inside its sandbox.
  if (process.getuid?.() === 0) args.push('--no-sandbox');
  return chromium.launch({ executablePath: findBrowser(), args });
}
