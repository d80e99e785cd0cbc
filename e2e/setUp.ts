import { launchBrowser } from '../scripts/launchBrowser';
import { startHost } from './startHost';

/** Starts a host for each worker, since a test that stops its servers must not disturb the others. */
export default async function setUp({ maxWorkers }: { maxWorkers: number }): Promise<void> {
  // The first host builds the page, and the others find it built.
  const first = await startHost();
  const others = Array.from({ length: maxWorkers - 1 }, startHost);
  process.env.MIRVO_HOSTS = [first, ...(await Promise.all(others))].join();

  // The first page takes the longest to load, so that happens here and not within a test.
  const browser = await launchBrowser();
  const page = await browser.newPage();
  await page.goto(first, { timeout: 300_000 });
  await browser.close();
}
