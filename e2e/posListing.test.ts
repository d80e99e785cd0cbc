import type { Page } from 'playwright-core';
import { shops } from '@demo/data/shops';
import { getCalls, openModule } from './openModule';

const switchServers = (action: 'stop' | 'start') =>
  fetch(`${process.env.MIRVO_HOST}/servers/${action}`, { method: 'POST' });

afterEach(() => switchServers('start'));

/** Waits until the list holds exactly these shops; it draws only those that fit on the phone. */
async function waitForShops(page: Page, expected: typeof shops): Promise<void> {
  const rows = page.getByTestId('pos-row-wrapper');
  const read = () => rows.evaluateAll((all) => all.map((row) => row.firstChild!.textContent));
  const names = expected.map(({ name }) => name).sort();
  for (let attempt = 0; attempt < 50; attempt += 1) {
    if ((await read()).sort().join() === names.join()) return;
    await page.waitForTimeout(100);
  }
  expect((await read()).sort()).toEqual(names);
}

test('shops come in by a sync, and without reception the list still serves', async () => {
  const page = await openModule('PosListingScreen', { os: 'ios', height: 30_000 });
  await page.getByTestId('sync-button').click();
  await waitForShops(page, shops);

  await switchServers('stop');
  await page.reload();
  await waitForShops(page, shops);

  await page.getByTestId('search-input').fill('azul');
  await waitForShops(
    page,
    shops.filter(({ name }) => name === 'Mercado Azul'),
  );
  await page.getByTestId('search-input').fill('');

  const filterButton = page.getByTestId('filter-button');
  await filterButton.click();
  await page.getByText('Geographic').click();
  await page.getByText('Recife', { exact: true }).click();
  await page.getByText('See results').click();
  await waitForShops(
    page,
    shops.filter(({ cityName }) => cityName === 'Recife'),
  );
  expect(await filterButton.textContent()).toBe('1');

  await page.getByTestId('header-left-icon').click();
  await page.getByTestId('sync-button').waitFor({ state: 'detached' });
  const calls = await getCalls(page);
  expect(calls.filter(({ operation }) => operation === 'closeScreen')).toHaveLength(1);
});
