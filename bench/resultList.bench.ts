import type { Browser, Page } from 'playwright-core';
import { toSearch } from '@demo/host/launch';
import { DEFAULT_DEBOUNCE_DELAY } from '@/services/DEFAULT_DEBOUNCE_DELAY';
import { startHost, stopHosts } from '../e2e/startHost';
import { launchBrowser } from '../scripts/launchBrowser';
import { report } from './report';

const PRODUCTS = 1_000;
const ROUNDS = 21;
/** Search texts, each of which finds another hundred products. */
const TEXTS = ['Orange juice', 'Grape juice', 'Still water 500'];

async function open(browser: Browser, host: string, props: object): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 360, height: 800 } });
  // The functions sent to the page contain calls to this helper of the compiler.
  await page.addInitScript('globalThis.__name = (marked) => marked');
  const search = toSearch({
    open: 'Results',
    os: 'android',
    languages: ['en-US'],
    props: JSON.stringify({ count: PRODUCTS, ...props }),
  });
  await page.goto(host + search);
  await page
    .getByTestId(/^result-card-item-/)
    .first()
    .waitFor();
  return page;
}

/** Types a text and measures, without the field's own pause, how soon only matches are shown. */
const search = (page: Page, text: string): Promise<number> =>
  page.evaluate(
    ({ text, pause }) =>
      new Promise<number>((resolve) => {
        let start = performance.now();
        const { setTimeout } = globalThis;
        globalThis.setTimeout = ((work: () => void, delay?: number) =>
          setTimeout(() => {
            if (delay === pause) start = performance.now();
            work();
          }, delay)) as typeof setTimeout;

        const isDrawn = () => {
          const cards = document.querySelectorAll('[data-testid^="result-card-item-"]');
          return (
            cards.length > 0 && Array.from(cards).every((card) => card.textContent!.includes(text))
          );
        };
        new MutationObserver((_, observer) => {
          if (!isDrawn()) return;
          observer.disconnect();
          globalThis.setTimeout = setTimeout;
          resolve(performance.now() - start);
        }).observe(document.body, { childList: true, subtree: true, characterData: true });

        const input = document.querySelector('input')!;
        const write = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
        write.call(input, text);
        input.dispatchEvent(new Event('input', { bubbles: true }));
      }),
    { text, pause: DEFAULT_DEBOUNCE_DELAY },
  );

/** Compares a search among many products with simply filtering and rendering them once. */
export async function run(): Promise<void> {
  const host = await startHost();
  const browser = await launchBrowser();
  const bareList = await open(browser, host, { isBare: true });
  const resultList = await open(browser, host, {});

  let [ours, floor] = [Infinity, Infinity];
  for (let round = 0; round < ROUNDS; round += 1) {
    const text = TEXTS[round % TEXTS.length];
    floor = Math.min(floor, await search(bareList, text));
    ours = Math.min(ours, await search(resultList, text));
  }
  await browser.close();
  await stopHosts();
  report({ name: 'result-list-search-1000', limit: 1.5, ours, floor });
}
