import type { Browser, Page } from 'playwright-core';
import { toSearch } from '@demo/host/launch';
import type { HostCall } from '@demo/host/standInHost';
import { launchBrowser } from '../scripts/launchBrowser';

interface PhoneOptions {
  os?: 'android' | 'ios';
  /** The device's languages, best first. */
  lang?: string;
  width?: number;
  height?: number;
}

/** The browser's own message about a request that fails without a network. */
const NETWORK_REPORT = /^(Failed to load resource|WebSocket connection to)/;

let browser: Browser;
let errors: string[] = [];

beforeAll(async () => {
  browser = await launchBrowser();
});

afterEach(async () => {
  await Promise.all(browser.contexts().map((context) => context.close()));
  const found = errors;
  errors = [];
  expect(found).toEqual([]);
});

afterAll(() => browser?.close());

/**
 * Opens one of the module's root components. The test fails if the page reports an error before the
 * test ends.
 */
export function openModule(
  name: string,
  { props = {}, ...phone }: PhoneOptions & { props?: object } = {},
): Promise<Page> {
  return openPage(name, props, phone);
}

/** Opens the stand-in host with nothing open, for a test that changes the host's answers first. */
export const openHost = (phone: PhoneOptions = {}): Promise<Page> => openPage(null, {}, phone);

async function openPage(
  open: string | null,
  props: object,
  { os = 'android', lang = 'en-US', width = 360, height = 800 }: PhoneOptions,
): Promise<Page> {
  const page = await browser.newPage({ viewport: { width, height } });
  page.setDefaultTimeout(60_000);
  page.on('pageerror', (error) => errors.push(String(error.stack)));
  page.on('console', (message) => {
    if (message.type() === 'error' && !NETWORK_REPORT.test(message.text())) {
      errors.push(message.text());
    }
  });
  const search = toSearch({ open, props: JSON.stringify(props), os, languages: lang.split(',') });
  await page.goto(process.env.MIRVO_HOST + search, { timeout: 60_000 });
  return page;
}

/** Replaces a field's text as a person does, so that it fails if the field loses the focus. */
export async function typeOver(page: Page, testId: string, text: string): Promise<void> {
  await page.getByTestId(testId).click({ clickCount: 3 });
  await page.keyboard.type(text);
}

/** Presses Android's back button. */
export const pressBack = (page: Page): Promise<void> =>
  page.evaluate(() => (globalThis.mirvoHost as unknown as { back(): void }).back());

/** Closes the open screen, as the host does when the user leaves it. */
export const closeScreen = (page: Page): Promise<void> =>
  page.evaluate(() => (globalThis.mirvoHost as unknown as { close(): void }).close());

/** The module's calls to the host so far. */
export const getCalls = (page: Page): Promise<HostCall[]> =>
  page.evaluate(() => (globalThis.mirvoHost as unknown as { calls: HostCall[] }).calls);

/** Waits until the module reports this route as visible. */
export async function waitForView(page: Page, route: string): Promise<void> {
  const isInView = (wanted: string) => {
    const { calls } = globalThis.mirvoHost as unknown as { calls: HostCall[] };
    const view = calls.findLast(({ operation }) => operation === 'setView');
    return view?.args[0] === wanted;
  };
  await page.waitForFunction(isInView, route).catch(async () => {
    const views = (await getCalls(page)).filter(({ operation }) => operation === 'setView');
    throw new Error(`${route} didn't open; opened: ${views.map(({ args }) => args[0]).join(', ')}`);
  });
}
