import type { Page } from 'playwright-core';
import type { mirvoPhone as MirvoPhone } from '@demo/host/mirvoPhone';
import type { StandInHost } from '@demo/host/standInHost';
import { getCalls, openHost } from './openModule';

declare const mirvoPhone: typeof MirvoPhone;

type PageHost = StandInHost & { open(name: string, props: string): void };

const press = (page: Page, id: string) => page.getByTestId(id).last().click();
const pressText = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).last().click();
const see = (page: Page, text: string) => page.getByText(text, { exact: true }).last().waitFor();

/** Opens the products of the shop at which the promoter is checked in. */
async function openProducts(posId: number, os?: 'ios'): Promise<Page> {
  const page = await openHost({ os });
  await page.evaluate((id) => {
    const host = globalThis.mirvoHost as unknown as PageHost;
    host.set('CheckInModule', 'getCheckInPos', { id });
    host.open('ProductsScreen', '{}');
  }, posId);
  await page.getByTestId('group-by-button').waitFor();
  return page;
}

test('a promoter looks up a product, sees its history and answers its alerts', async () => {
  const page = await openProducts(7, 'ios');
  const search = page.getByPlaceholder('Search product or EAN');
  await search.fill('water');
  await page.getByText('Orange juice 1 l').waitFor({ state: 'detached' });
  await see(page, 'Coconut water 330 ml');

  await press(page, 'code-scanner-button');
  await page.evaluate(() =>
    mirvoPhone.change({ shownCode: { type: 'ean-13', value: '7891000100103' } }),
  );
  await see(page, 'Orange juice 1 l');
  expect(await search.inputValue()).toBe('7891000100103');
  expect(await page.getByText('Coconut water 330 ml').count()).toBe(0);
  await search.fill('');

  await press(page, 'group-by-button');
  await pressText(page, 'Brand');
  await pressText(page, 'Table');
  await page.getByTestId('group-by-confirm-button').dblclick();
  await see(page, 'Serra Clara');
  await press(page, 'product-button');
  const sparkling = page.getByTestId('product-title');
  expect(await sparkling.textContent()).toMatch(/^SPARKLING WATER/);
  await page.getByTestId('SelectorItem').getByText('Stock').click();
  await page.getByTestId('SingleIndicatorChart').locator('circle').first().waitFor();
  await page.getByTestId('header-left-icon').last().click();

  await page.getByTestId('product-button').first().click();
  await pressText(page, 'Stock issues');
  await pressText(page, 'Answer');
  await page.getByTestId('alert-Stock-701').waitFor({ state: 'detached' });
  await page.getByTestId('alert-Lost Sale-702').waitFor();
  const opened = (await getCalls(page)).filter((call) => call.operation === 'navigateToSurvey');
  expect(opened.map(({ args }) => args)).toEqual([[701]]);
});

test('in a low window the sheets scroll to their last buttons', async () => {
  const page = await openProducts(7);
  await page.setViewportSize({ width: 640, height: 300 });
  // Playwright's own click also reaches what no finger can scroll to.
  const scrollAndPress = async (id: string) => {
    const button = page.getByTestId(id);
    const isOutOfView = () =>
      button.evaluate((element) => element.getBoundingClientRect().bottom > innerHeight);
    await page.mouse.move(320, 200);
    while (await isOutOfView()) await page.mouse.wheel(0, 100);
    await button.click();
  };

  await press(page, 'group-by-button');
  await pressText(page, 'Table');
  await scrollAndPress('group-by-confirm-button');
  await page.getByTestId('product-button').first().click();
  await scrollAndPress('details-press');
  await page.getByTestId('product-title').waitFor();
});

/** Measures, in milliseconds, how long after a press the table's first rows change. */
const timePress = (page: Page, testId: string) =>
  page.evaluate(async (id) => {
    const read = () => {
      const row = document.querySelector<HTMLElement>('[data-testid=table-row-0]');
      const name = document.querySelector('[data-testid=product-name]');
      return row?.style.opacity === '0' ? undefined : row && name?.textContent;
    };
    const before = read();
    const start = performance.now();
    document.querySelector<HTMLElement>(`[data-testid=${id}]`)!.click();
    while (!read() || read() === before) await new Promise(requestAnimationFrame);
    return performance.now() - start;
  }, testId);

test('a thousand products: sorted as fast as drawn, and never a blank row', async () => {
  const page = await openProducts(8);
  await press(page, 'group-by-button');
  await pressText(page, 'Table');
  const drawing = await timePress(page, 'group-by-confirm-button');
  await page.getByTestId('modal-body').waitFor({ state: 'detached' });
  const sortings: number[] = [];
  for (let round = 0; round < 3; round++) sortings.push(await timePress(page, 'table-header-0'));
  const sorting = Math.min(...sortings);
  expect(sorting / drawing).toBeLessThan(1.5);

  const letter = await page.evaluate(async () => {
    const field = document.querySelector('input')!;
    const typed = new Promise<number>((resolve) =>
      field.addEventListener('input', () => {
        const start = performance.now();
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
      }),
    );
    field.focus();
    document.execCommand('insertText', false, 'w');
    return typed;
  });
  expect(letter).toBeLessThan(drawing);
  await page.getByText('Orange juice 1 l 1', { exact: true }).waitFor({ state: 'detached' });
  await page.waitForFunction(() => {
    const rows = Array.from(document.querySelectorAll<HTMLElement>('[data-testid^=table-row]'));
    return rows.length > 10 && rows.every(({ style }) => style.opacity !== '0');
  });

  const blanks = await page.evaluate(async () => {
    const tables = document.querySelector<HTMLElement>('[data-testid=products-table-scroll]')!;
    const sideways = document.querySelector<HTMLElement>(
      '[data-testid=table-horizontal-scroll-view]',
    )!;
    sideways.scrollLeft = sideways.scrollWidth;
    const { top, height, left, width } = tables.getBoundingClientRect();
    const isBlank = (x: number, y: number) =>
      !document
        .elementsFromPoint(x, y)
        .some((element) => /^table-cell/.test(element.getAttribute('data-testid') ?? ''));
    let found = 0;
    for (let frame = 0; frame < 200; frame++) {
      tables.scrollTop += 100;
      await new Promise(requestAnimationFrame);
      for (const y of [top + 80, top + height / 2, top + height - 10]) {
        if (isBlank(left + 60, y) || isBlank(left + width - 40, y)) found++;
      }
    }
    return { found, scrolled: tables.scrollTop };
  });
  expect(blanks).toEqual({ found: 0, scrolled: 20_000 });
});
