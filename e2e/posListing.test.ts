import type { Page } from 'playwright-core';
import { shops } from '@demo/data/shops';
import { waitForAnswer } from '../scripts/waitForAnswer';
import { getCalls, openModule } from './openModule';

const switchServers = (action: 'stop' | 'start') =>
  fetch(`${process.env.MIRVO_HOST}/servers/${action}`, { method: 'POST' });

afterEach(() => switchServers('start'));

/** Waits for the first shops only, since the list draws no more rows than the phone can show. */
async function waitForFirstShops(page: Page): Promise<void> {
  for (const { name } of shops.slice(0, 8)) await page.getByText(name, { exact: true }).waitFor();
}

/**
 * Runs in the page. A browser saves the store's file some time after a series of changes, the last
 * of which is the sync's date.
 */
const hasStoredSync = () =>
  new Promise<boolean>((resolve) => {
    const opening = indexedDB.open('mirvo');
    opening.onsuccess = () => {
      const reading = opening.result.transaction('files').objectStore('files').get('default.db');
      reading.onsuccess = () => {
        opening.result.close();
        resolve(new TextDecoder('latin1').decode(reading.result).includes('POINT_OF_SALE_SYNC'));
      };
    };
  });

async function waitForOnlyShop(page: Page, name: string): Promise<void> {
  await page.getByText(shops[2].name, { exact: true }).waitFor({ state: 'detached' });
  await page.getByText(name, { exact: true }).waitFor();
  expect(await page.getByTestId('pos-row-wrapper').count()).toBe(1);
}

test('shops come in by a sync, and without reception the list still serves', async () => {
  const page = await openModule('PosListingScreen', { os: 'ios' });
  await page.getByTestId('sync-button').click();
  await waitForFirstShops(page);
  await waitForAnswer(page, hasStoredSync, null);

  await switchServers('stop');
  await page.reload();
  await waitForFirstShops(page);
  const notice = page.getByText("Your POSs couldn't be updated");
  for (let attempt = 0; attempt < 2; attempt += 1) {
    await page.getByTestId('sync-button').click();
    await notice.waitFor();
  }
  await notice.click();
  const search = page.getByTestId('search-input');
  for (const [text, name] of [
    ['azul', 'Mercado Azul'],
    [shops.at(-1)!.name, shops.at(-1)!.name],
  ]) {
    await search.fill(text);
    await waitForOnlyShop(page, name);
  }
  await search.fill('');

  const filterButton = page.getByTestId('filter-button');
  await filterButton.click();
  await page.getByText('Geographic').click();
  await page.getByText('View more').filter({ visible: true }).first().dblclick();
  await page.getByText("Santa Bárbara d'Oeste", { exact: true }).click();
  await page.getByText('See results').click();
  await waitForOnlyShop(page, 'Empório da Praça');
  expect(await filterButton.textContent()).toBe('1');

  await page.getByTestId('header-left-icon').click();
  await filterButton.waitFor({ state: 'detached' });
  const calls = await getCalls(page);
  expect(calls.filter(({ operation }) => operation === 'closeScreen')).toHaveLength(1);
});
