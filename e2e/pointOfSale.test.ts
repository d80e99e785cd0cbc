import type { Page } from 'playwright-core';
import type { StandInHost } from '@demo/host/standInHost';
import { closeScreen, getCalls, openHost, openModule, pressBack, waitForView } from './openModule';

declare const mirvoServers: string;

const HOME = 'PointOfSaleHomeScreen';
const LAST_VISIT = 'LastVisitInformationScreen';
const TOKEN = 'a.b-c"d\\e';

const pressButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click();
/** Closes the host's own screen, which covers the module. */
const leaveHostScreen = (page: Page) =>
  page.locator('.host-screen').getByRole('button', { name: 'Back' }).click();
const getOperations = async (page: Page) => (await getCalls(page)).map((call) => call.operation);

describe.each(['android', 'ios'] as const)("a promoter's visit on %s", (os) => {
  test('checks in, works and checks out', async () => {
    const props = { posId: 7, itineraryDateISO8601: new Date().toISOString() };
    const page = await openModule(HOME, { os, props });
    await pressButton(page, 'Do check-in');
    await page.getByText('0/3').waitFor();
    await page.getByText('0/3').click();
    await page.getByRole('button', { name: 'Photos of a shelf' }).click();
    await waitForView(page, 'ImageRecognitionOnboardingScreen');
    await closeScreen(page);
    await waitForView(page, HOME);
    const report = os === 'ios' ? 'Inform' : 'Report';
    for (const name of [report, 'Library', 'Survey history', 'See product sets', 'Orders']) {
      await pressButton(page, name);
      await leaveHostScreen(page);
    }
    expect(await getOperations(page)).toEqual(
      expect.arrayContaining([
        'navigateToLibrary',
        'navigateToSurveyHistory',
        'navigateToAssortmentInformation',
        'startOneClick',
      ]),
    );
    for (const [name, route] of [
      ['Products', 'SelloutProductsTableScreen'],
      ['Last Visits', LAST_VISIT],
      ['Commercial Agreements', 'AgreementsScreen'],
    ]) {
      await pressButton(page, name);
      await waitForView(page, route);
      await pressBack(page);
      await waitForView(page, HOME);
    }

    await page.getByTestId('checkout-button').click();
    await page.getByRole('button', { name: 'Do check-in' }).waitFor();
    expect(await getOperations(page)).toEqual(
      expect.arrayContaining([
        'navigateToReport',
        ...(os === 'ios' ? ['toggleCheckIn', 'toggleCheckIn'] : ['checkIn', 'checkOut']),
      ]),
    );
  });
});

test('the labels of the check-in row stay on one line of a narrow phone', async () => {
  const props = { posId: 7, itineraryDateISO8601: new Date().toISOString() };
  const page = await openModule(HOME, { lang: 'pt-BR', width: 320, props });
  for (const name of ['Justificar falta', 'Fazer check-in']) {
    const label = page.getByText(name, { exact: true });
    await label.waitFor();
    const fits = await label.evaluate((element) => {
      const range = document.createRange();
      range.selectNodeContents(element);
      const { clientWidth, scrollWidth } = element;
      return [range.getClientRects().length, scrollWidth <= clientWidth];
    });
    expect(fits).toEqual([1, true]);
  }
});

test('on a phone held sideways the name and the tabs make room for the panels', async () => {
  const props = { posId: 7, itineraryDateISO8601: new Date().toISOString() };
  const page = await openModule(HOME, { width: 640, height: 360, props });
  await pressButton(page, 'Do check-in');
  await page.getByTestId('checkout-button').waitFor();
  const getVisible = async () => {
    await page.getByText('not visited').scrollIntoViewIfNeeded();
    const isVisible = async (text: string) =>
      (await page.getByText(text, { exact: true }).boundingBox())!.y > 0;
    return [await isVisible('Mercado Azul'), await isVisible('POS Data')];
  };
  expect(await getVisible()).toEqual([false, false]);
  await page.setViewportSize({ width: 360, height: 640 });
  expect(await getVisible()).toEqual([true, true]);
  const operations = await getOperations(page);
  expect(operations.filter((name) => name === 'getAddressInfo')).toHaveLength(1);
});

describe('the page of the last visits', () => {
  const setToken = (page: Page, accessToken: string) =>
    page.evaluate(async (token) => {
      const host = globalThis.mirvoHost as StandInHost;
      const access = await host.getModule('AccessInfo')?.currentAccess();
      host.set('AccessInfo', 'currentAccess', { ...access, accessToken: token });
    }, accessToken);

  /** Opens the last-visit page, or another path of its server. */
  async function openLastVisit(path = ''): Promise<Page> {
    const page = await openHost();
    await setToken(page, TOKEN);
    await page.evaluate((ending) => {
      const host = globalThis.mirvoHost as StandInHost;
      // Without the panels, no request is sent with the test's invalid token.
      host.set('FeatureToggle', 'getAccesProfileConfigValue', false);
      host.set('FeatureToggle', 'getValue', 'false', 'mobile.smart.tasks.master.enabled');
      const address = `http://${mirvoServers}/last-visit${ending}`;
      host.set('FeatureToggle', 'getValue', address, 'mobile.druma.last.visit.info.url');
    }, path);
    await pressButton(page, HOME);
    await pressButton(page, 'Last Visits');
    await waitForView(page, LAST_VISIT);
    return page;
  }
  const getPage = (page: Page) => page.frameLocator('iframe');
  // Sends the click directly, since the mouse doesn't reach a frame of another origin.
  const pressInPage = (page: Page, text: string) =>
    getPage(page).getByText(text).dispatchEvent('click');
  const showToken = async (page: Page) => {
    await pressInPage(page, 'Show the access token');
    return getPage(page).locator('#token').textContent();
  };

  test('has the access token, and a new one after a renewal', async () => {
    const page = await openLastVisit();
    await getPage(page).getByText('Point of sale 7').waitFor();
    expect(await showToken(page)).toBe(TOKEN);

    await setToken(page, 'new-token');
    await pressInPage(page, 'Renew the access token');
    let token = await showToken(page);
    while (token === TOKEN) token = await showToken(page);
    expect(token).toBe('new-token');
    expect(await getCalls(page)).toContainEqual({
      module: 'Logger',
      operation: 'audit',
      args: ['handleRenewAccessToken iniciado', 'Last Visit Information Screen'],
    });

    await pressInPage(page, 'Back');
    await waitForView(page, HOME);
  });

  test('has to be the one that the host named: after a redirect there is no token', async () => {
    const page = await openLastVisit('/elsewhere');
    expect(await showToken(page)).toBe('No access');
    await pressInPage(page, 'Renew the access token');
    expect(await showToken(page)).toBe('No access');
    expect(await getOperations(page)).not.toContain('handleRenewAccessToken');
  });

  test('stays when its server stumbles; a missing one says so and leads back', async () => {
    const stumbling = await openLastVisit('/status/500');
    expect(await showToken(stumbling)).toBe(TOKEN);

    const missing = await openLastVisit('/status/404');
    await missing.getByText('Click here to go back to the previous page.').click();
    await waitForView(missing, HOME);
  });
});
