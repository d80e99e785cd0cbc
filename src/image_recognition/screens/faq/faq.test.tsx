import { act, fireEvent, screen } from '@testing-library/react-native';
import { Resources } from '@/i18n/Resources';
import { FaqScreen } from '@/image_recognition/screens/faq/FaqScreen';
import { openTestStack } from '@/image_recognition/screens/testStack';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { i18n } from '@/i18n/i18n';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

test('thirteen questions open and close by themselves', () => {
  irBackgroundTraceId.set('t');
  openTestStack({ [NavigationRoutes.IMAGE_RECOGNITION_FAQ]: FaqScreen });
  const headers = screen.getAllByTestId('faq-collapsable-card-header');
  expect(headers).toHaveLength(13);
  const getOpen = () =>
    [1, 2, 13].filter((number) =>
      screen.queryByText(i18n.t(Resources[`RI_FAQ_ANSWER_${number}` as 'RI_FAQ_ANSWER_1'])),
    );
  expect(getOpen()).toEqual([]);
  act(() => fireEvent.press(headers[0]));
  act(() => fireEvent.press(headers[12]));
  expect(getOpen()).toEqual([1, 13]);
  act(() => fireEvent.press(headers[0]));
  expect(getOpen()).toEqual([13]);
});
