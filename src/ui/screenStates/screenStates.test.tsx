import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import '@/i18n/i18n';
import { EmptyState } from '@/ui/screenStates/EmptyState';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { NoConnectionState } from '@/ui/screenStates/NoConnectionState';
import { ScreenStateFactory } from '@/ui/screenStates/ScreenStateFactory';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

const draw = (view: ReactElement) =>
  render(<ThemeProvider initialScheme="light">{view}</ThemeProvider>);

const LOADING = ['Loading', 'Please wait while we load your indicators'];
const EMPTY = ['Data not found', 'This POS has no synced answers from surveys yet'];
const ERROR = ['An unexpected error occurred', 'Please try again later'];
const OFFLINE = ['Offline', 'Please try again later'];

const callersTexts = { title: 'Own title', description: 'Own text' };

test.each([
  ['LoadingState', <LoadingState key="" />, LOADING, true],
  ['LoadingState inline', <LoadingState key="" showFullPage={false} />, LOADING, false],
  ['EmptyState', <EmptyState key="" />, EMPTY, false],
  ['EmptyState, empty texts', <EmptyState key="" title="" description="" />, EMPTY, false],
  ['EmptyState, own texts', <EmptyState key="" {...callersTexts} />, ['Own title', 'Own text']],
  ['ErrorState, own texts', <ErrorState key="" {...callersTexts} fullpage />, ERROR, true],
  ['NoConnectionState', <NoConnectionState key="" />, OFFLINE, false],
  ['NoConnectionState, page', <NoConnectionState key="" showFullPage />, OFFLINE, true],
])('%s', (_, view, texts, isFullPage = false) => {
  draw(view);
  texts.forEach((text) => expect(screen.getByText(text)).toBeTruthy());
  const fullPage = { flexGrow: 1, height: '100%' } as const;
  const panel = expect(screen.getByTestId('result'));
  if (isFullPage) panel.toHaveStyle(fullPage);
  else panel.not.toHaveStyle(fullPage);
});

describe('ScreenStateFactory', () => {
  const drawState = (screenState: ScreenState<string>) =>
    draw(
      <ScreenStateFactory
        screenState={screenState}
        stateDataHandler={(data) => <Text>{data}</Text>}
        stateWithoutDataHandler={(view) => <View testID="frame">{view}</View>}
      />,
    );

  test.each([
    [ScreenStates.LOADING, LOADING],
    [ScreenStates.EMPTY, EMPTY],
    [ScreenStates.ERROR, ERROR],
    [ScreenStates.EMPTY_RESULT, ERROR],
    [ScreenStates.EMPTY_NO_SYNC, ERROR],
  ] as const)('frames the full-page view of state %i', (state, [title]) => {
    drawState({ state });
    expect(screen.getByTestId('frame')).toContainElement(screen.getByText(title));
    expect(screen.getByTestId('result')).toHaveStyle({ height: '100%' });
  });

  test('draws the data without the frame', () => {
    drawState({ state: ScreenStates.DATA, data: '80 points' });
    expect(screen.getByText('80 points')).toBeTruthy();
    expect(screen.queryByTestId('frame')).toBeNull();
  });
});
