import { testHost } from '@demo/host/testHost';
import { act, render, screen } from '@testing-library/react-native';
import { PerfectStoreWidgetDispatcher } from '@/app/dispatchers/RootComponentDispatchers';
import { PerfectStoreWidgetContent } from '@/point_of_sale/components/PerfectStoreWidgetContent';

it('lets the host navigate', async () => {
  render(<PerfectStoreWidgetDispatcher posId={7} />);
  await act(async () => {});
  const widget = screen.UNSAFE_getByType(PerfectStoreWidgetContent);

  widget.props.onNavigateToStrategyDetails(34, 9);
  widget.props.onNavigateToStrategyList();

  expect(testHost.calls.filter((call) => call.module === 'NativeNavigation')).toEqual([
    { module: 'NativeNavigation', operation: 'navigateToStrategyDetails', args: [7, 34, 9] },
    { module: 'NativeNavigation', operation: 'navigateToStrategyList', args: [7] },
  ]);
});
