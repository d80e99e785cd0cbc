import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  cameraPhotoModules,
  currentSurveyPk,
  irBackgroundTraceId,
  irParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSyncStore } from '@/image_recognition/state/stores/useSyncStore';
import { getClientManager } from '@/image_recognition/survey/graphql/getClientManager';
import { useOnSurveyChangeSubscription } from '@/image_recognition/survey/prevalidation/useOnSurveyChangeSubscription';
import { useQueryGetSurveyProcessResult } from '@/image_recognition/survey/prevalidation/validationHooks';
import { handlePreProcessResult } from '@/image_recognition/survey/prevalidation/results/handlePreProcessResult';
import { refreshAllSurveyPhotos } from '@/image_recognition/survey/prevalidation/results/refreshAllSurveyPhotos';
import { requestPreProcessResult } from '@/image_recognition/survey/prevalidation/results/requestPreProcessResult';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';
import { changeBrowserPhone } from '@/platform/browserPhone';

let service: RecognitionService;

beforeEach(() => {
  jest.useFakeTimers({ now: 10_000 });
  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
  service = connectRecognition();
  irBackgroundTraceId.set('t');
  currentSurveyPk.set('acme-uid');
  irParams.set({ groupId: 5, groupTypeText: 'shelf' } as IRParams);
});
afterEach(() => {
  useSyncStore.getState().clearSubscriptions();
  jest.useRealTimers();
});

function showModule(jobPk: string, changes?: Partial<CapturedModule>): CapturedModule {
  return {
    id: `module ${jobPk}`,
    protocol: 'SUFFICIENT',
    displayType: 'SHELF',
    photos: [],
    tags: [],
    jobPk,
    validationStatus: 'PROCESSING',
    metadata: { startedValidationTime: 5_500, cameraLensType: 'WIDE' as never },
    ...changes,
  };
}
const pass = (milliseconds = 100) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const getStatuses = () => cameraPhotoModules.get().map((module) => module.validationStatus);
const getLines = () =>
  testHost.calls.filter(({ operation }) => operation === 'audit').map(({ args }) => `${args[0]}`);
const getEvents = () =>
  testHost.calls
    .filter(({ operation }) => operation === 'track')
    .map(({ args }) => [args[0], args[1]] as const);

test.each([
  [{ status: 'PROCESSING' }, 'APPROVED', undefined, { RI_status: 'Aprovado' }],
  [
    { status: 'AUTO_IGNORED', problems: ['BAD_ANGLE', 'toString'] },
    'REJECTED',
    ['BAD_ANGLE', undefined],
    { RI_status: 'Reprovado', RI_problems: ['BAD_ANGLE', undefined] },
  ],
  [{ status: 'AUTO_IGNORED', problems: null }, 'REJECTED', [], { RI_status: 'Reprovado' }],
  [{ status: 'NEW' }, 'PROCESSING', undefined, undefined],
])('a result %j makes a module %s', async (result, validationStatus, problems, properties) => {
  cameraPhotoModules.set([showModule('other'), showModule('j')]);
  const shown = cameraPhotoModules.get();
  handlePreProcessResult({ jobPk: 'j', ...result });
  await pass();

  expect(cameraPhotoModules.get()[1]).toMatchObject({ validationStatus });
  expect(cameraPhotoModules.get()[1].validationProblems).toEqual(problems);
  expect(getStatuses()[0]).toBe('PROCESSING');
  expect(cameraPhotoModules.get() === shown).toBe(validationStatus === 'PROCESSING');

  const lens = { RI_CameraLensType: 'WIDE' };
  const events = getEvents();
  expect(events[0]).toEqual([
    'RI.PhotoValidation.Mobile',
    expect.objectContaining({ ...lens, RI_duration_in_seconds: '4.50' }),
  ]);
  expect(events.slice(1)).toEqual(
    properties
      ? [['RI.PhotoValidationResult.Mobile', expect.objectContaining({ ...lens, ...properties })]]
      : [],
  );
});

test('a result changes only a module that waits for it', () => {
  cameraPhotoModules.set([showModule('j', { validationStatus: 'UPLOADING' })]);
  handlePreProcessResult({ jobPk: 'j', status: 'PROCESSING' });
  expect(getStatuses()).toEqual(['UPLOADING']);
  expect(getEvents()).toEqual([]);
  expect(getLines().at(-1)).toContain('No module found with jobPk: j for onSurveyChanges result');
});

describe('the subscription', () => {
  const openScreen = () => renderHook(() => useOnSurveyChangeSubscription());
  const countOpenSockets = () =>
    testNetwork.sockets.filter(({ readyState }) => readyState === 1).length;
  const receive = (payload: object) =>
    testNetwork.sockets.at(-1)!.receive(JSON.stringify({ type: 'data', id: '1', payload }));
  const receiveResult = (preProcessResult: object | null) =>
    receive({ data: { onSurveyChanges: { preProcessResult } } });

  test('brings results until its screen is left', async () => {
    cameraPhotoModules.set([showModule('a'), showModule('b')]);
    const { result, rerender, unmount } = openScreen();
    result.current.startSubscription();
    result.current.startSubscription();
    expect(getLines().at(-1)).toContain(
      'onSurveyChanges subscription is already running. Skipping',
    );
    await pass(3_600_000);
    expect(service.calls).toEqual([
      {
        operation: 'onSurveyChanges',
        variables: { itemId: 5, itemType: 'shelf', surveyPk: 'acme-uid' },
      },
    ]);
    receiveResult({ jobPk: 'a', status: 'PROCESSING', problems: null });
    receiveResult({ jobPk: 'b', status: 'AUTO_IGNORED', problems: ['BAD_FOCUS'] });
    await pass();
    expect(getStatuses()).toEqual(['APPROVED', 'REJECTED']);

    const other = openScreen();
    other.result.current.startSubscription();
    other.unmount();
    rerender({});
    expect(result.current.isSubscriptionRunning).toBe(true);

    unmount();
    await pass();
    expect(countOpenSockets()).toBe(0);
    expect(validationMarks.isSubscriptionRunning).toBe(false);
    expect(useSyncStore.getState().activeSubscriptions).toHaveLength(1);
  });

  test.each([
    ['the survey result', () => receiveResult(null), 'No preProcessResult from onSurveyChanges'],
    [
      'a result that nobody understands',
      () => receiveResult({ jobPk: 'a', status: 'AUTO_IGNORED', problems: 7 }),
      'Error on receiving subscriptionData: ',
    ],
    ['an error', () => receive({ errors: [{ message: 'Unauthorized' }] }), 'Unauthorized'],
  ])('ends with %s and can start again', async (_, happen, reason) => {
    cameraPhotoModules.set([showModule('a')]);
    const { result } = openScreen();
    result.current.startSubscription();
    await pass();
    happen();
    await pass();
    expect(getLines().join('\n')).toContain(reason);
    expect(getLines().at(-1)).toContain('Ending onSurveyChanges subscription');
    expect(countOpenSockets()).toBe(0);

    result.current.startSubscription();
    await pass();
    expect(countOpenSockets()).toBe(1);
  });

  test('leaves nothing open when its screen is left early, or before it starts', async () => {
    const early = openScreen();
    early.result.current.startSubscription();
    early.unmount();
    early.result.current.startSubscription();
    await pass(1_000);
    expect(countOpenSockets()).toBe(0);
    expect(validationMarks.isSubscriptionRunning).toBe(false);
  });

  test.each([
    [() => currentSurveyPk.set(null), 'No SurveyPK found to start subscription'],
    [() => irParams.set(null), 'No params found for survey: acme-uid to start subscription'],
  ])('does not start without a survey', (forget, line) => {
    forget();
    openScreen().result.current.startSubscription();
    expect(getLines().at(-1)).toContain(line);
    expect(validationMarks.isSubscriptionRunning).toBe(false);
  });
});

describe('asking for results', () => {
  const answer = (data: object) => testNetwork.answer('POST', '/graphql', { body: { data } });
  const getAskedJobs = () =>
    testNetwork.requests.map(({ body }) => (body as { variables: object }).variables);

  test('all that wait, or exactly the given ones, one refresh at a time', async () => {
    const modules = [
      showModule('a'),
      showModule('b', { validationStatus: 'APPROVED' }),
      showModule('c', { jobPk: undefined }),
    ];
    cameraPhotoModules.set(modules);
    answer({ getPreProcessResult: { jobPk: 'a', status: 'PROCESSING', problems: [] } });
    void refreshAllSurveyPhotos();
    void refreshAllSurveyPhotos();
    await pass();
    expect(getAskedJobs()).toEqual([{ jobPk: 'a' }]);
    expect(getStatuses()).toEqual(['APPROVED', 'APPROVED', 'PROCESSING']);

    await refreshAllSurveyPhotos();
    expect(getLines().at(-1)).toContain('No modules to refresh');
    await refreshAllSurveyPhotos(modules);
    expect(getAskedJobs()).toEqual([{ jobPk: 'a' }, { jobPk: 'a' }, { jobPk: 'b' }]);
    expect(getLines().at(-1)).toContain('All Survey Photos refreshed');
  });

  test.each([
    [false, 0, 'Device is offline. Skipping requestPreProcessResult'],
    [null, 1, 'No data from PreProcessResult for a'],
  ])('with the internet reachable: %s', async (internetReachable, requests, line) => {
    changeBrowserPhone({ network: { connected: true, internetReachable } });
    answer({ getPreProcessResult: null });
    await requestPreProcessResult({ jobPk: 'a' });
    expect(testNetwork.requests).toHaveLength(requests);
    expect(getLines().at(-1)).toContain(line);
  });

  test('a failure is only told', async () => {
    service.getTrouble = () => 'error';
    await requestPreProcessResult({ jobPk: 'a' });
    expect(getLines().at(-1)).toContain('[ERROR] - Error on getting PreProcessResult - ');

    await refreshAllSurveyPhotos([null as never]);
    expect(getLines().at(-1)).toContain('[ERROR] - Error on refreshAllSurveyPhotos - ');
    expect(validationMarks.isRefreshRunning).toBe(false);
  });
});

test("the survey's own result can be asked for by a screen", async () => {
  const client = await getClientManager();
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useQueryGetSurveyProcessResult(), { wrapper });
  testNetwork.answer('POST', '/graphql', {
    body: { data: { getSurveyProcessResult: { totalProducts: 3 } } },
  });
  const [execute] = result.current;
  const variables = { itemId: 5, itemType: 'shelf', surveyPk: 'acme-uid' };
  await act(async () => {
    void execute({ variables });
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(result.current[1].data?.getSurveyProcessResult?.totalProducts).toBe(3);
});
