import { surveyItem } from '@demo/data/surveyItem';
import { testHost } from '@demo/host/testHost';
import { act, cleanup, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import {
  ImageRecognitionHomeScreenDispatcher as Dispatcher,
  PerfectStoreWidgetDispatcher,
} from '@/app/dispatchers/RootComponentDispatchers';
import { getRealm } from '@/database/getRealm';
import '@/i18n/i18n';
import * as widgetContent from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidgetContent';
import { navigationRef } from '@/services/navigation/navigationRef';
import { queryClient } from '@/services/queryClient';

// The store is opened first, so that it answers within the act() that draws a screen.
beforeAll(() => getRealm());

// What the opened screen does later waits for `settle`, however slow the machine is.
beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // The next session opens at once only when this one has cleaned up.
  cleanup();
  await settle();
  queryClient.clear();
  jest.useRealTimers();
  jest.restoreAllMocks();
});
const settle = () => act(() => jest.advanceTimersByTimeAsync(10));

const getAuditLines = () =>
  testHost.calls
    .filter(({ operation }) => operation === 'audit')
    .map(({ args }) => String(args[0]))
    .filter((line) => line.includes('[IR_DISPATCHER]'));

/** Opens the screen and waits for the host's first answers. */
async function open(properties: object) {
  render(<Dispatcher {...properties} />);
  await settle();
}

const getRoute = () => navigationRef.getCurrentRoute()?.name;

describe('image recognition', () => {
  it.each([
    ['{bad', 'SyntaxError at position 1'],
    ['{"apiKey":"secret-key",}', 'SyntaxError at position 23'],
    [undefined, 'SyntaxError'],
  ])(
    'configs %j open the error screen with one line that gives nothing away',
    async (configs, failure) => {
      await open({ surveyId: 5, configs });
      screen.rerender(<Dispatcher surveyId={5} configs={configs} />);

      expect(getRoute()).toBe('ImageRecognitionNativeConfigsErrorScreen');
      expect(navigationRef.getCurrentRoute()?.params).toBeUndefined();
      expect(getAuditLines()).toHaveLength(1);
      expect(getAuditLines()[0]).toMatch(
        / - \[ERROR\] - .*received extras: \{\s*"surveyId": 5\s*\}/,
      );
      expect(getAuditLines()[0]).toMatch(new RegExp(`error: "${failure}"$`));
      expect(getAuditLines()[0]).not.toMatch(/\{bad|configs|secret/);
    },
  );

  it.each(['null', '5'])('configs %s open it without a line', async (configs) => {
    await open({ configs });
    expect(getRoute()).toBe('ImageRecognitionNativeConfigsErrorScreen');
    expect(getAuditLines()).toHaveLength(0);
  });

  it.each([
    [{ formId: '3' }, { canEditResults: 3 }, { formId: 3 }, { canEditResults: [3] }],
    [
      { surveyId: '12345678901234567890', id_field: '12', groupId: '05' },
      {},
      {
        surveyId: '12345678901234567890',
        id_field: 12,
        groupId: 5,
        hostIds: { id_field: '12', groupId: '05' },
      },
      {},
    ],
    [
      { tenant: 'Demo.mirvo.example', userName: 4711, appVersion: 5.12, groupId: '' },
      {},
      { tenant: 'Demo', userName: '4711', appVersion: '5.12', groupId: null },
      {},
    ],
    [
      { groupId: 0 },
      { canEditResults: '13,14', visibleFields: 'PRICE', isFreezer: 'true' },
      { groupId: 0 },
      { canEditResults: [13, 14], visibleFields: ['PRICE'], isFreezer: true },
    ],
    [
      {},
      { canViewResults: {}, canEditResults: '13,x', readOnlyFields: ['PRICE', 5, null, 'EAN'] },
      {},
      { canViewResults: [], canEditResults: [13], readOnlyFields: ['PRICE', 'EAN'] },
    ],
    [{}, { cameraModeAvailable: [] }, {}, { cameraModeAvailable: [] }],
  ])('brings %j and %j into one form', async (properties, configs, ownProperties, ownConfigs) => {
    await open({ ...surveyItem, ...properties, configs: JSON.stringify(configs) });
    expect(screen.UNSAFE_getByType(App).props.initialParams.initialParams).toMatchObject({
      ...ownProperties,
      configsParsed: ownConfigs,
    });
    const isUnreadable = 'canViewResults' in configs;
    expect(getAuditLines()).toHaveLength(isUnreadable ? 1 : 0);
  });

  it.each([
    ['surveyId', undefined],
    ['id_field', ''],
    ['formId', 'abc'],
    ['pointOfSaleId', ''],
    ['environmentId', null],
    ['userId', 3.5],
    ['tenant', ' '],
    ['userName', ''],
    ['groupTypeText', undefined],
  ])(
    'refuses %s %j before the first photo, because no survey could be sent',
    async (name, value) => {
      await open({ ...surveyItem, [name]: value });
      expect(getRoute()).toBe('ImageRecognitionNativeConfigsErrorScreen');
      expect(getAuditLines()[0]).toMatch(new RegExp(`Unreadable launch parameters: ${name}$`));
    },
  );

  it('recovers when the host gives a sound configuration', async () => {
    await open({ ...surveyItem, configs: '{bad' });
    screen.rerender(<Dispatcher {...surveyItem} />);
    await settle();
    expect(getRoute()).toBe('ImageRecognitionSplashScreen');
  });
});

it('the Perfect Store widget lets the host navigate', async () => {
  render(<PerfectStoreWidgetDispatcher posId={7} />);
  await settle();
  const widget = screen.UNSAFE_getByType(widgetContent.PerfectStoreWidgetContent);

  widget.props.onNavigateToStrategyDetails(34, 9);
  widget.props.onNavigateToStrategyList();

  expect(testHost.calls.filter((call) => call.module === 'NativeNavigation')).toEqual([
    { module: 'NativeNavigation', operation: 'navigateToStrategyDetails', args: [7, 34, 9] },
    { module: 'NativeNavigation', operation: 'navigateToStrategyList', args: [7] },
  ]);
});

it('the Perfect Store widget leaves the host’s screen whole when it can’t be drawn', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(widgetContent, 'PerfectStoreWidgetContent').mockImplementation(() => {
    throw new Error('no such score');
  });
  render(<PerfectStoreWidgetDispatcher posId={7} />);
  await settle();
  expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
});
