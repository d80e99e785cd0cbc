import type { StandInHost } from '@demo/host/standInHost';
import type { Page } from 'playwright-core';
import { closeScreen, openHost, openModule } from './openModule';

const SYSTEMS = ['android', 'ios'] as const;

async function openContract(page: Page): Promise<string> {
  const shown = page.waitForEvent('popup');
  await page.getByText('contract.pdf').dblclick();
  const address = (await shown).url();
  return page.evaluate(async (blob) => (await fetch(blob)).text(), address);
}

test.each(SYSTEMS)(
  'an agreement of the day shows its points, and its contract opens on %s',
  async (os) => {
    const page = await openModule('AgreementsScreen', { os });
    await page.getByText('Mercado Azul').click();
    await page.getByText('Summer refreshment').click();
    await page.getByText('Gondola end').waitFor();
    await page.getByText('Documents of this agreement').click();
    expect(await openContract(page)).toContain('Agreement 301');

    // Back at the list, the other agreement's contract has the same file name.
    await page.getByText('Gondola end').waitFor();
    await page
      .getByTestId('modal-pressable')
      .first()
      .click({ position: { x: 5, y: 5 } });
    await page.getByText('Gondola end').waitFor({ state: 'detached' });
    await page.getByText('Shelf share all year').click();
    await page.getByText('302 - Shelf share').waitFor();
    await page.getByText('Documents of this agreement').click();
    expect(await openContract(page)).toContain('Agreement 302');
  },
);

test('on an iPhone an agreement closes before the host shows its tasks', async () => {
  const page = await openHost({ os: 'ios' });
  await page.evaluate(() => {
    const host = globalThis.mirvoHost as unknown as StandInHost & {
      open(name: string, props: string): void;
    };
    host.set('CheckInModule', 'getCheckInPos', { id: 7 });
    host.observeCalls(({ operation }) => {
      if (operation !== 'navigationToTaskGroup') return;
      document.title = `${document.querySelectorAll('[data-testid=modal-body]').length} sheets`;
    });
    host.open('AgreementsScreen', '{}');
  });
  await page.getByText('Mercado Azul').click();
  await page.getByText('Summer refreshment').click();
  await page.getByText('Audit commercial agreement').click();
  await page.waitForFunction(() => document.title === '0 sheets');
  await page.getByText('Checkout cooler').waitFor();
  await closeScreen(page);
  await page.getByText('Mercado Azul').waitFor();
});

test.each(SYSTEMS)('a survey that the host has answered leaves the tasks on %s', async (os) => {
  const page = await openModule('AgreementTaskGroupsScreen', {
    os,
    props: { surveyCategoryId: 5 },
  });
  await page.getByText('Gondola end').click();
  await page.getByText('Gondola end 1').click();
  await page.getByRole('button', { name: 'Answer' }).click();
  await page.getByText('Gondola end 1').waitFor({ state: 'detached' });
  await page.getByText('Gondola end 3').waitFor();
});
