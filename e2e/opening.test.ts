import { getCalls, openHost, openModule, pressBack, waitForView } from './openModule';

const VIEW_OF_SCREEN = {
  About: 'AboutScreen',
  StoreHub: 'StoreHubScreen',
  PointOfSaleHomeScreen: 'PointOfSaleHomeScreen',
  PosListingScreen: 'PointOfSaleListingHomeScreen',
  StrategyListScreen: 'StrategyListScreen',
  StrategyDetailScreen: 'StrategyDetailScreen',
  AgreementsScreen: 'AgreementsScreen',
  ImageRecognitionHomeScreen: 'ImageRecognitionOnboardingScreen',
  ImageRecognitionMyPerformanceScreen: 'ImageRecognitionMyPerformanceScreen',
  AgreementTaskGroupsScreen: 'AgreementTaskGroupsScreen',
  SmartTaskGroupsScreen: 'SmartTasksScreen',
  ProductsScreen: 'SelloutProductsTableScreen',
  ProductLineRegisterScreen: 'ProductLineRegisterScreen',
};

test('the host opens every screen from its list, and Android back closes it', async () => {
  const page = await openHost();

  for (const [name, view] of Object.entries(VIEW_OF_SCREEN)) {
    const listed = page.getByRole('button', { name, exact: true });
    await listed.click();
    await waitForView(page, view);
    await pressBack(page);
    await listed.waitFor();
  }
});

test('the host shows the Perfect Store widget, which has no route', async () => {
  const page = await openModule('PerfectStoreWidget', { props: { posId: 7 } });
  await page.getByText('Perfect juice shelf').dblclick();
  const calls = await getCalls(page);
  const openings = calls.filter(({ operation }) => operation === 'navigateToStrategyDetails');
  expect(openings).toHaveLength(1);
});

test('strategy details open for the shop, employee and strategy that the host passes', async () => {
  const props = { posId: 7, employeeId: 34, strategyId: 12 };
  const page = await openModule('StrategyDetailScreen', { props });

  for (const name of ['Mercado Azul', 'Ana Souza', 'Cold drinks']) {
    await page.getByText(name, { exact: true }).waitFor();
  }
});

test('a name that the module has not registered is said to be unknown', async () => {
  const page = await openModule('SelloutIndicatorsScreen');
  await page.getByText('registered nothing under the name "SelloutIndicatorsScreen"').waitFor();
});

test.each([
  { configs: '{bad', lines: 1 },
  { configs: 'null', lines: 0 },
])('image recognition with the configuration $configs explains itself', async (given) => {
  const page = await openModule('ImageRecognitionHomeScreen', {
    props: { surveyId: 1001, configs: given.configs },
  });

  await waitForView(page, 'ImageRecognitionNativeConfigsErrorScreen');
  const lines = (await getCalls(page))
    .filter(({ module, operation }) => module === 'Logger' && operation === 'audit')
    .map(({ args }) => args.join())
    .filter((line) => line.includes('[IR_DISPATCHER]'));
  expect(lines).toHaveLength(given.lines);
  expect(lines.join()).not.toMatch(/\{bad|configs/);
});

test('an open screen follows the language of the phone', async () => {
  const phone = { os: 'ios', lang: 'it-IT,pt-BR', width: 1280 } as const;
  const page = await openModule('StrategyDetailScreen', phone);
  const screen = page.getByRole('region', { name: 'Phone' });
  await screen.getByText('Strategy details').waitFor();

  await page.getByRole('combobox', { name: 'Language' }).selectOption('pt-BR');
  await screen.getByText('Detalhes da Estratégia').waitFor();
});
