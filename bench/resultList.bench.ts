import type { Page } from 'playwright-core';
import { toSearch } from '@demo/host/launch';
import { DEFAULT_DEBOUNCE_DELAY } from '@/services/DEFAULT_DEBOUNCE_DELAY';
import startHost from '../e2e/startHost';
import stopHost from '../e2e/stopHost';
import { launchBrowser } from '../scripts/launchBrowser';
import { report } from './report';

const PRODUCTS = 1_000;
const ROUNDS = 12;
/** Each finds another fifty or so of the products. */
const TEXTS = ['Orange juice', 'Grape juice', 'Still water 500'];

async function open(page: Page, props: object): Promise<void> {
  const search = toSearch({
    ...{ open: 'Results', os: 'android', languages: ['en-US'] },
    props: JSON.stringify({ count: PRODUCTS, ...props }),
  });
  await page.goto(process.env.MIRVO_HOST + search);
  await page
    .getByTestId(/^result-card-item-/)
    .first()
    .waitFor();
}

/**
 * Types a text and answers how long after the field's pause the list shows only products with that
 * name.
 */
const search = (page: Page, field: string, text: string, pause: number): Promise<number> =>
  page.evaluate(
    ({ field, text, pause }) =>
      new Promise<number>((resolve) => {
        const input = document.querySelector<HTMLInputElement>(`[data-testid="${field}"]`)!;
        const write = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
        const isDrawn = () => {
          const cards = Array.from(document.querySelectorAll('[data-testid^="result-card-item-"]'));
          return cards.length > 0 && cards.every((card) => card.textContent!.includes(text));
        };
        const start = performance.now() + pause;
        new MutationObserver((_, observer) => {
          if (!isDrawn()) return;
          observer.disconnect();
          resolve(performance.now() - start);
        }).observe(document.body, { childList: true, subtree: true, characterData: true });
        write.call(input, text);
        input.dispatchEvent(new Event('input', { bubbles: true }));
      }),
    { field, text, pause },
  );

async function measure(page: Page, field: string, pause: number): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    times.push(await search(page, field, TEXTS[round % TEXTS.length], pause));
    await page.waitForTimeout(200);
  }
  // The first ones compile the code.
  return Math.min(...times.slice(TEXTS.length));
}

/** A search among many products, against the bare filter with one drawing of the list. */
export async function run(): Promise<void> {
  await startHost();
  const browser = await launchBrowser();
  const page = await browser.newPage({ viewport: { width: 360, height: 800 } });

  // The runner marks functions with it, also those that run in the page.
  await page.addInitScript('globalThis.__name = (marked) => marked');

  await open(page, { isBare: true });
  const floor = await measure(page, 'bare-search', 0);
  await open(page, {});
  const ours = await measure(page, 'result-name-input', DEFAULT_DEBOUNCE_DELAY);
  await browser.close();
  stopHost();
  report({ name: 'result-list-search-1000', limit: 1.5, ours, floor });
}
