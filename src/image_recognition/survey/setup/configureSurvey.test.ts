import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { Trouble } from '@demo/services/recognition/meetTrouble';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { clearSignalsStoreUseCase } from '@/image_recognition/state/capture/clearSignalsStoreUseCase';
import { testParams } from '@/image_recognition/state/records/testParams';
import type { UserParams } from '@/image_recognition/state/records/UserParams';
import {
  currentSurveyPk,
  expectedTotalModules,
  irBackgroundTraceId,
  userParams,
  workForegroundAbortControllerSignal,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { configureSurveyPkAndModuleAlert } from '@/image_recognition/survey/setup/configureSurveyPkAndModuleAlert';
import { changeBrowserPhone } from '@/platform/browserPhone';

let service: RecognitionService;

const configure = () =>
  configureSurveyPkAndModuleAlert({ params: testParams, auditModule: 'IR_SPLASH_SCREEN' });
const openSurvey = (uid: string) => useSurveyStore.getState().setCurrentSurveyUid(uid);
const getOperations = () => service.calls.map(({ operation }) => operation);
const getLines = () =>
  testHost.calls.filter(({ module }) => module === 'Logger').map(({ args }) => String(args[0]));
const planTroubles = (...troubles: (Trouble | undefined)[]) => {
  service.getTrouble = () => troubles.shift();
};

beforeEach(async () => {
  jest.useFakeTimers();
  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
  service = connectRecognition();
  clearSignalsStoreUseCase();
  await jest.runAllTimersAsync();
  irBackgroundTraceId.set('t');
  userParams.set({ expectedShelf: true });
  openSurvey('u1');
});
afterEach(() => jest.useRealTimers());

test('an open survey gets its key and its expected modules, once', async () => {
  void configure();
  void configure();
  await jest.runAllTimersAsync();
  expect(service.calls).toEqual([
    {
      operation: 'createSurvey',
      variables: {
        surveyUid: 'u1',
        environmentId: 1,
        formId: 3,
        posId: 70,
        tenant: 'acme',
        userId: 34,
        userName: 'ana',
        waitConfirmation: true,
      },
    },
    {
      operation: 'getExpectedShelfCount',
      variables: { surveyPk: 'acme-u1', itemId: 5, itemType: 'CATEGORY' },
    },
  ]);
  expect(currentSurveyPk.get()).toBe('acme-u1');
  expect(expectedTotalModules.get()).toBe(2);

  void configure();
  await jest.runAllTimersAsync();
  expect(service.calls).toHaveLength(2);
  expect(getLines().at(-1)).toBe(
    '[t] [IR_SPLASH_SCREEN] [IR_SURVEY] - [INFO] - Survey already configured acme-u1. Skipping',
  );
});

test.each<[string, UserParams, number]>([
  ['for every form', { expectedShelf: true }, 1],
  ['for this form', { expectedShelf: true, expectedShelfForm: [2, 3] }, 1],
  ['for another form', { expectedShelf: true, expectedShelfForm: [2] }, 0],
  ['for no form', { expectedShelf: true, expectedShelfForm: [] }, 0],
  ['not at all', { expectedShelf: false, expectedShelfForm: [3] }, 0],
])('the expected modules are wanted %s', async (_, wanted, requests) => {
  userParams.set(wanted);
  service.expectedShelfCount = 0;
  void configure();
  await jest.runAllTimersAsync();
  expect(getOperations().filter((name) => name === 'getExpectedShelfCount')).toHaveLength(requests);
  expect(expectedTotalModules.get()).toBeNull();
});

test('a refused key is asked for three times, 2 seconds apart', async () => {
  planTroubles('error', 'error');
  void configure();
  await jest.advanceTimersByTimeAsync(3_900);
  expect(getOperations()).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(currentSurveyPk.get()).toBe('acme-u1');
  expect(getLines().filter((line) => line.includes('Attempt'))).toEqual([
    expect.stringMatching(/Attempt 1 failed - .*told to fail.*\. Retrying in 2 seconds\.\.\.$/),
    expect.stringContaining('Attempt 2 failed'),
  ]);

  currentSurveyPk.set(null);
  service.getTrouble = () => 'error';
  void configure();
  await jest.runAllTimersAsync();
  expect(currentSurveyPk.get()).toBeNull();
  expect(getLines().at(-1)).toContain('[ERROR] - Error configuring survey - ');
});

test('nothing is asked offline or after the work was cancelled', async () => {
  const controller = new AbortController();
  workForegroundAbortControllerSignal.set(controller);
  planTroubles('error');
  void configure();
  await jest.advanceTimersByTimeAsync(1_000);
  controller.abort();
  await jest.runAllTimersAsync();
  void configure();
  await jest.runAllTimersAsync();
  expect(getLines().at(-1)).toContain('Survey configuration aborted.');

  changeBrowserPhone({ network: { connected: true, internetReachable: null } });
  void configure();
  await jest.runAllTimersAsync();
  expect(getLines().at(-1)).toContain('No internet connection to configure survey. Skipping');
  expect(service.calls).toEqual([]);
});

test('a survey opened meanwhile gets its own key and count, not those of the former', async () => {
  planTroubles(1_000, 2_000, 5_000);
  void configure();
  await jest.advanceTimersByTimeAsync(10);
  openSurvey('u2');
  void configure();
  await jest.advanceTimersByTimeAsync(1_500);
  expect(getOperations()).toEqual(['createSurvey']);
  expect(currentSurveyPk.get()).toBeNull();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(currentSurveyPk.get()).toBe('acme-u2');

  openSurvey('u3');
  await jest.runAllTimersAsync();
  expect(getOperations().at(-1)).toBe('getExpectedShelfCount');
  expect(expectedTotalModules.get()).toBeNull();
});
