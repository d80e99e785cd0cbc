import type { Page } from 'playwright-core';
import type { HostBridge } from '@/services/host/contract';
import { getCalls, openHost } from './openModule';

/** The stand-in host as the page knows it. */
interface PageHost extends HostBridge {
  open(name: string, props: string): void;
  set(module: string, operation: string, value: unknown, argument?: string): void;
}

const open = (page: Page, name: string, props: object = {}) =>
  page.evaluate(
    ([screen, json]) => (globalThis.mirvoHost as unknown as PageHost).open(screen, json),
    [name, JSON.stringify(props)],
  );
const press = (page: Page, id: string) => page.getByTestId(id).last().click();
const pressText = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).last().click();
const see = (page: Page, text: string) => page.getByText(text, { exact: true }).last().waitFor();

const countPosInRanges = async (page: Page): Promise<number> => {
  const rows = await page.getByTestId('score-range-row').allTextContents();
  return rows.reduce((sum, text) => sum + parseInt(text, 10), 0);
};
const getTotal = async (page: Page): Promise<number> =>
  parseInt((await page.getByTestId('score-range').textContent()) ?? '', 10);

test('a manager sees the scores of all shops, looks closer, and shares what there is', async () => {
  const page = await openHost({ os: 'ios' });
  for (const posId of [7, 8, 100, 101, 102, 103]) {
    await open(page, 'PerfectStoreWidget', { posId });
    await press(page, 'toggle-pos-favorite-button');
  }
  await open(page, 'StoreHub');
  await see(page, 'Mercado Azul');
  const total = await getTotal(page);
  expect(await countPosInRanges(page)).toBe(total);

  await pressText(page, 'Worst');
  await page.getByText('Mercado Azul').waitFor({ state: 'detached' });
  await pressText(page, 'FAVORITES');
  await see(page, 'Mercado Azul');
  expect(await page.getByTestId('favorite-store-row').count()).toBe(2);

  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Share' }).click();
  const picture = await opening;
  const height = await picture.evaluate(() => document.images[0].naturalHeight);
  expect(height).toBeGreaterThan(1200);
  await picture.close();

  await pressText(page, 'Cold drinks');
  await page
    .getByText(/^\d\d\/\d\d\/20\d\d$/)
    .first()
    .click();
  await page.getByTestId('date-selection-pressable').nth(1).click();
  await see(page, 'Historical');

  await page.getByTestId('filter-button').dblclick();
  await pressText(page, 'Interior Paulista');
  await page.getByText('See results').dblclick();
  await page.getByText('Store brands').waitFor({ state: 'detached' });
  await see(page, 'Historical');
  expect(await getTotal(page)).toBeLessThan(total);

  await pressText(page, 'Worst');
  const shop = page.getByTestId('main-store-row').first();
  const name = (await shop.textContent())!.replace(/^\d+/, '');
  await shop.click();
  await page.getByTestId('header-left-icon').last().click();
  await see(page, name);
  await page.getByTestId('header-left-icon').first().click();
  const calls = await getCalls(page);
  expect(calls.map(({ operation }) => operation)).toContain('closeScreen');
  expect(calls.map(({ args }) => args[0])).toContain('StoreHub.Mobile.LP.Clicked.Share.File');
});
