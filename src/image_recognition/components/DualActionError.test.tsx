import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import '@/i18n/i18n';
import { DualActionError } from '@/image_recognition/components/DualActionError';

jest.useFakeTimers();

const texts = { title: 'Offline', description: '', retryMessage: 'Retry', abortMessage: 'Leave' };
const show = (props: Partial<ComponentProps<typeof DualActionError>>) =>
  render(<DualActionError {...texts} onRetry={() => {}} onAbort={() => {}} {...props} />);

test.each([
  [{}, ['Leave', 'Retry']],
  [{ showButtons: false }, []],
  [{ showAbortButton: false }, ['Retry']],
  [{ showTryAgainButton: false }, ['Leave']],
  [{ customRetryConfig: { text: '' } }, ['Leave', 'Retry']],
  [{ customRetryConfig: { text: 'Wait' } }, ['Leave', 'Wait']],
])('%j shows the buttons %j', (props, labels) => {
  show(props);
  expect(screen.queryAllByText(/Leave|Retry|Wait/).map((text) => text.props.children)).toEqual(
    labels,
  );
});

test('the disabled retry button tells why, until the next touch or the end of the reason', () => {
  const onRetry = jest.fn();
  const getConfig = (disabled: boolean) => ({
    customRetryConfig: { disabled, disabledTooltipMessage: 'No network' },
  });
  const { rerender } = show({ onRetry, ...getConfig(true) });
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('No network')).toBeTruthy();
  fireEvent.press(screen.getByTestId('mask'));
  expect(screen.queryByText('No network')).toBeNull();
  expect(onRetry).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Retry'));
  rerender(
    <DualActionError {...texts} onRetry={onRetry} onAbort={() => {}} {...getConfig(false)} />,
  );
  expect(screen.queryByText('No network')).toBeNull();
});

test('a disabled retry button without a reason opens nothing', () => {
  show({ customRetryConfig: { disabled: true } });
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByTestId('mask')).toBeNull();
});
