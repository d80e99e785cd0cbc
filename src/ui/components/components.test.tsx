import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import '@/i18n/i18n';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { CardFooterButton } from '@/ui/components/cards/CardFooterButton';
import { Chip } from '@/ui/components/Chip';
import { LastStoreUpdateHeader } from '@/ui/components/LastStoreUpdateHeader';
import { ProgressBar } from '@/ui/components/ProgressBar';
import { Row } from '@/ui/components/Row';
import { Stripe } from '@/ui/components/Stripe';
import { TabItem } from '@/ui/components/Tab/TabItem';
import { Touchable } from '@/ui/components/Touchable';
import { VerticalDivider } from '@/ui/components/VerticalDivider';
import { LightTheme } from '@/ui/theme/LightTheme';

const styleOf = ({ props }: ReactTestInstance) => StyleSheet.flatten(props.style);

test.each<[string, ReactElement, object]>([
  ['row', <Row key="" style={{ flexDirection: 'column' }} />, { flexDirection: 'column' }],
  [
    'stripe',
    <Stripe key="" color="red" style={{ width: 9, backgroundColor: 'blue' }} />,
    { width: 9, backgroundColor: 'red' },
  ],
  [
    'vertical-divider',
    <VerticalDivider key="" width={2} style={{ width: 5, height: 6 }} />,
    { width: 2, height: 6, backgroundColor: LightTheme.dividerLineColor },
  ],
  [
    'custom-text',
    <Chip key="" color="danger">
      Late
    </Chip>,
    { color: LightTheme.immersiveRed900, backgroundColor: LightTheme.immersiveRed200 },
  ],
])('%s: the caller’s style and properties win in their order', (testID, element, style) => {
  render(element);
  expect(styleOf(screen.getByTestId(testID))).toMatchObject(style);
});

test.each([
  { color: 'red', fill: { backgroundColor: 'blue' }, drawn: 'red' },
  { color: undefined, fill: { backgroundColor: 'blue' }, drawn: 'blue' },
  { color: undefined, fill: { height: 3 }, drawn: LightTheme.progressBarFilledBackground },
])('a progress bar of $color and $fill is $drawn', ({ color, fill, drawn }) => {
  render(<ProgressBar value={130} color={color} style={{ fill }} />);
  const [filledArea] = screen.getByTestId('progress-bar').children as ReactTestInstance[];
  expect(styleOf(filledArea)).toMatchObject({ width: '130%', backgroundColor: drawn });
});

test('a header’s own title style replaces the usual one', () => {
  const { rerender } = render(<LastStoreUpdateHeader title="Score" date="12 May" />);
  const title = screen.getByTestId('last-store-update-header-title');
  expect(styleOf(title)).toMatchObject({ fontSize: 18, color: LightTheme.corporateBlack900 });
  expect(title.props.numberOfLines).toBe(2);
  expect(screen.getByText('Last connection: 12 May')).toBeTruthy();

  rerender(
    <LastStoreUpdateHeader
      title="Score"
      date=""
      titleStyle={{ margin: 1 }}
      showLastUpdate={false}
    />,
  );
  expect(styleOf(title)).toEqual({ flexShrink: 1, margin: 1 });
  expect(screen.queryByText(/Last connection/)).toBeNull();
});

test.each([
  ['button', <Touchable key="" onPress={jest.fn()} />],
  ['button', <PrimaryButton key="" />],
  ['button', <CardFooterButton key="" />],
  ['tab', <TabItem key="" item={{ key: '', index: 0, title: '' }} onPress={jest.fn()} />],
] as const)('a %s of 100 × 32 is as high for a finger as one of 44 points: %#', (role, control) => {
  render(control);
  const layout = { width: 100, height: 32 };
  fireEvent(screen.getByRole(role), 'layout', { nativeEvent: { layout } });
  expect(screen.getByRole(role).props.hitSlop).toEqual({ left: 0, right: 0, top: 6, bottom: 6 });
});

test.each([
  { props: {}, opacity: 0.6, presses: 1 },
  { props: { disableActiveOpacity: true }, opacity: 1, presses: 1 },
  { props: { disabled: true }, opacity: 1, presses: 0 },
])('a touchable with $props dims to $opacity', ({ props, opacity, presses }) => {
  const onPress = jest.fn();
  render(<Touchable testID="area" onPress={onPress} {...props} />);
  expect(screen.UNSAFE_getByProps({ activeOpacity: opacity })).toBeTruthy();
  fireEvent.press(screen.getByTestId('area'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
