import type { Page } from 'playwright-core';
import type { HostCall } from '@demo/host/standInHost';
import { openHost, openModule, pressBack, waitForView } from './openModule';

/** Finds a text on the visible screen only; the screens below it stay in the page. */
const see = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();

const press = (page: Page, testId: string, position = 0) =>
  page.getByTestId(testId).filter({ visible: true }).nth(position).click();

/** Presses Android's back button or, on an iPhone, the one in the header. */
const goBack = (page: Page, os: string) =>
  os === 'android' ? pressBack(page) : press(page, 'header-left-icon');

test.each(['android', 'ios'] as const)(
  'from the list of strategies down to one condition and all the way back (%s)',
  async (os) => {
    const page = await openModule('StrategyListScreen', { os, props: { posId: 7 } });
    await see(page, 'Perfect juice shelf').click();
    await waitForView(page, 'StrategyDetailScreen');
    await see(page, '80% to 100% : Perfect Store').waitFor();

    await press(page, 'score-history-card');
    await press(page, 'score-history-card-touchable', 3);
    await see(page, /Back to the most recent day/).waitFor();
    // Even a short list has to scroll just far enough to fold its header.
    await page.waitForFunction(() => {
      const list = document.querySelector('[data-testid="pillar-criteria-list"]');
      return list && list.scrollHeight - list.clientHeight === 50;
    });
    await see(page, 'Juices on the shelf').click();
    await see(page, 'Mango juice 1 l').waitFor();
    expect(await see(page, 'Orange juice 1 l').count()).toBe(0);
    await see(page, 'View all').click();
    await see(page, 'Juices on the shelf').click();
    await see(page, 'Orange juice 1 l').waitFor();

    for (const route of ['ScoreHistoryScreen', 'StrategyDetailScreen', 'StrategyListScreen']) {
      await goBack(page, os);
      await waitForView(page, route);
    }
    await goBack(page, os);
    await page.waitForFunction(
      (operation) => {
        const { calls } = globalThis.mirvoHost as unknown as { calls: HostCall[] };
        return calls.some((call) => call.operation === operation);
      },
      os === 'android' ? 'leaveCurrentScreen' : 'closeScreen',
    );
  },
  90_000,
);

/** Runs `open` and cuts the network while the answer to this request is on its way. */
async function loseNetworkDuring(page: Page, answer: string, open: () => Promise<unknown>) {
  const address = `**/${answer}?*`;
  await page.route(address, (route) => route.abort());
  await open();
  await page.context().setOffline(true);
  await see(page, 'An unexpected error occurred').waitFor();
  await page.unroute(address);
  await page.context().setOffline(false);
}

test('without network each screen says so, and loads by itself once it is back', async () => {
  const page = await openModule('StrategyDetailScreen', {
    props: { posId: 7, employeeId: 34, strategyId: 9 },
  });
  await see(page, 'Perfect juice shelf').waitFor();
  await page.context().setOffline(true);
  await see(page, 'Offline').waitFor();
  await page.context().setOffline(false);
  await see(page, 'Perfect juice shelf').waitFor();

  await loseNetworkDuring(page, 'history', () => press(page, 'score-history-card'));
  const scores = page.getByTestId('score-history-card-touchable');
  await scores.first().waitFor();

  await loseNetworkDuring(page, 'pillar-performance-all', () => scores.first().click());
  await see(page, 'Juices on the shelf').waitFor();
});

test('the list of strategies outlives a lost network too', async () => {
  const page = await openHost();
  await loseNetworkDuring(page, 'individual-and-consolidated-scores', () =>
    page.getByRole('button', { name: 'StrategyListScreen', exact: true }).click(),
  );
  await see(page, 'Perfect juice shelf').waitFor();
});
