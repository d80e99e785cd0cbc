import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { getRealm } from '@/database/getRealm';
import '@/i18n/i18n';
import { createOrUpdateSurveyProduct } from '@/image_recognition/results/edits/surveyProducts';
import { ResultFinishScreen } from '@/image_recognition/results/finish/ResultFinishScreen';
import type { ResultScreenType } from '@/image_recognition/state/enums/results';
import { testParams } from '@/image_recognition/state/records/testParams';
import { defaultResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { irBackgroundTraceId, irParams } from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { changeBrowserPhone } from '@/platform/browserPhone';

let service: RecognitionService;

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const count = (wanted: string) =>
  testHost.calls.filter(({ operation }) => operation === wanted).length;
const getEvents = () =>
  testHost.calls.filter(({ operation }) => operation === 'track').map(({ args }) => args);

function openScreen(resultType: ResultScreenType = 'EDITION', currentSurveyId = 'a') {
  resultScreenConfig.set({ ...defaultResultScreenConfig, resultType, currentSurveyId });
  render(
    <NavigationContainer>
      <ResultFinishScreen />
    </NavigationContainer>,
  );
}

beforeEach(async () => {
  jest.useFakeTimers();
  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
  irBackgroundTraceId.set('b');
  irParams.set(testParams);
  service = connectRecognition();
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
  const sentAt = new Date().toISOString();
  const keys = { applicationId: '12/7/5', surveyPk: 'pk', itemId: 5, sentAt };
  // An earlier survey of the same item, which must not be mistaken for the open one.
  await createSurvey(testSurvey({ id: '0', tenant: 'demo', ...keys, surveyPk: 'earlier' }));
  await createSurvey(testSurvey({ id: 'a', tenant: 'demo', ...keys }));
  useSurveyStore.getState().setApplicationId('12/7/5');
  useSurveyStore.getState().setCurrentPersistedSurvey(await getSurvey('a'));
});
afterEach(() => jest.useRealTimers());

test('corrections reach the service, also the one that is still being stored', async () => {
  const facing = { field: 'FACING_SHELF', intValue: 7 };
  const price = { field: 'PRICE', floatValue: 4 };
  void createOrUpdateSurveyProduct({ ean: '1', changes: [facing, price] }, 'a');
  void createOrUpdateSurveyProduct({ ean: '2', changes: [facing] }, 'a');
  openScreen();
  expect(screen.getByText('Sending results')).toBeTruthy();
  await screen.findByText('Success!');
  screen.getByText('Results sent');
  expect(service.edits).toMatchObject([
    { surveyPk: 'pk', products: [{ ean: '1', changes: [facing, price] }, { ean: '2' }] },
  ]);
  expect(getEvents()).toEqual([
    [
      'RI.Review.Click.Mobile',
      expect.objectContaining({
        RI_SentReview: 'Sim',
        RI_EditedWithMassEdit: 'Não',
        RI_EditedFieldsTotal: 3,
        RI_EditedFacingShelfCount: 2,
        RI_EditedPriceCount: 1,
      }),
    ],
  ]);
  expect(count('finishWithResult')).toBe(0);
  await pass(2_000);
  expect(count('finishWithResult')).toBe(1);
});

test.each([
  ['refuses', 'error' as const],
  ['doesn’t answer', 'silence' as const],
])('when the service %s, the corrections are sent later', async (_, trouble) => {
  service.getTrouble = () => trouble;
  openScreen();
  await screen.findByText('Success!', {}, { timeout: 15_500 });
  expect(screen.queryByText('Results sent')).toBeNull();
  await pass(2_000);
  expect(count('finishWithResult')).toBe(1);
  expect(getEvents()).toEqual([]);
  expect(await getSurvey('a')).toMatchObject({ editAt: expect.any(String), sendEditAt: null });

  service.getTrouble = () => undefined;
  await pass(5 * 60_000);
  expect(service.edits).toContainEqual(expect.objectContaining({ surveyPk: 'pk' }));
});

test('a result that was only looked at sends nothing', async () => {
  openScreen('VISUALIZATION');
  await screen.findByText('Success!');
  screen.getByText('Results sent');
  expect([service.edits, getEvents()]).toEqual([[], []]);
});

test.each([
  [null, 'a'],
  ['12/7/5', 'unknown'],
])('without the open survey (%s, %s) there is a way out', async (applicationId, surveyId) => {
  useSurveyStore.getState().setApplicationId(applicationId);
  openScreen('EDITION', surveyId);
  await pass(100);
  expect(screen.queryByText('Success!')).toBeNull();
  expect(count('finishWithResult')).toBe(1);
});
