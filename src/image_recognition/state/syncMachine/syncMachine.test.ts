import { testHost } from '@demo/host/testHost';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { clearZustandStore } from '@/image_recognition/state/stores/clearZustandStore';
import { useForegroundSyncStore } from '@/image_recognition/state/stores/useForegroundSyncStore';
import { useSessionStore } from '@/image_recognition/state/stores/useSessionStore';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { ForegroundSurveySyncOrchestrator } from '@/image_recognition/state/syncMachine/ForegroundSurveySyncOrchestrator';
import {
  foregroundSyncStoreInitialState,
  type ForegroundSyncState,
  MachineState,
  SyncEvent,
  type SyncMachineEvent,
} from '@/image_recognition/state/syncMachine/ForegroundSyncState';
import { transition } from '@/image_recognition/state/syncMachine/transition';

const error = { kind: 'NON_RETRYABLE', message: 'no', attempts: 1 } as const;
const events: Record<string, SyncMachineEvent> = {
  ...Object.fromEntries(
    Object.values(SyncEvent).map((type) => [type, { type } as SyncMachineEvent]),
  ),
  SURVEY_CREATED: { type: 'SURVEY_CREATED', surveyPk: 'pk' },
  OP_FAILED: { type: 'OP_FAILED', retryableSurveyCreation: false, error },
  OP_FAILED_RETRYABLE: { type: 'OP_FAILED', retryableSurveyCreation: true, error },
};
const create = (changes: Partial<ForegroundSyncState>): ForegroundSyncState => ({
  ...foregroundSyncStoreInitialState,
  currentModuleId: 'm',
  ...changes,
});

test('each state answers its own events, and returns the very same record for all others', () => {
  const starts = Object.values(MachineState).flatMap((status) =>
    status === 'PAUSED'
      ? [create({ status, pausedReason: 'USER' }), create({ status, pausedReason: 'CONNECTION' })]
      : [create({ status })],
  );
  const steps = starts.flatMap((state) =>
    Object.entries(events).flatMap(([name, event]) => {
      const next = transition(state, event);
      const from = [state.status, state.pausedReason].filter(Boolean).join(' ');
      return next === state ? [] : `${from}: ${name} -> ${next.status}`;
    }),
  );
  expect(steps).toEqual([
    'AWAITING_SURVEY_PK: START -> CREATING_SURVEY',
    'CREATING_SURVEY: SURVEY_CREATED -> AWAITING_MODULES',
    'CREATING_SURVEY: OP_FAILED -> ERROR',
    'CREATING_SURVEY: OP_FAILED_RETRYABLE -> AWAITING_SURVEY_PK',
    'AWAITING_MODULES: CONNECTION_LOST -> PAUSED',
    'AWAITING_MODULES: PAUSE -> PAUSED',
    'PREPROCESSING: OP_FAILED -> ERROR',
    'PREPROCESSING: CONNECTION_LOST -> PAUSED',
    'PREPROCESSING: PAUSE -> PAUSED',
    'PREPROCESSING: OP_FAILED_RETRYABLE -> ERROR',
    'UPLOADING: OP_FAILED -> ERROR',
    'UPLOADING: CONNECTION_LOST -> PAUSED',
    'UPLOADING: PAUSE -> PAUSED',
    'UPLOADING: OP_FAILED_RETRYABLE -> ERROR',
    'PAUSED USER: RESUME -> AWAITING_MODULES',
    'PAUSED CONNECTION: CONNECTION_RESTORED -> AWAITING_MODULES',
    'PAUSED CONNECTION: RESUME -> AWAITING_MODULES',
  ]);
});

describe('the orchestrator', () => {
  const createSurvey = jest.fn();
  const machine = new ForegroundSurveySyncOrchestrator({ createSurvey });
  const getLines = () =>
    testHost.calls
      .map(({ args }) => String(args[0]).replace(/^\[t\] /, ''))
      .filter((line) => !line.includes('ZUSTAND'));

  beforeEach(() => {
    irBackgroundTraceId.set('t');
    clearZustandStore();
    const params = { environmentId: 1, formId: 2, pointOfSaleId: 3, tenant: 'acme' };
    useSessionStore.getState().setIrParams({ ...params, userId: 4, userName: 'ana' } as IRParams);
    useSurveyStore.getState().setCurrentSurveyUid('uid');
    createSurvey.mockReset().mockResolvedValue('pk');
    testHost.calls.length = 0;
  });

  test('creates the survey once', async () => {
    await machine.start();
    expect(createSurvey.mock.calls).toEqual([
      [
        {
          environmentId: 1,
          formId: 2,
          posId: 3,
          tenant: 'acme',
          userId: 4,
          userName: 'ana',
          surveyUid: 'uid',
          waitConfirmation: true,
        },
      ],
    ]);
    expect(machine.getState()).toMatchObject({ status: 'AWAITING_MODULES', surveyPk: 'pk' });
    const create = '[IR_SYNC] [IR_CREATE_SURVEY] - [runCreateSurvey]';
    const event = '[IR_SYNC] - [ForegroundSurveySyncOrchestrator] EVENT:';
    const lines = getLines();
    expect(lines).toEqual([
      expect.stringContaining(
        `${event} START | FROM: AWAITING_SURVEY_PK -> TO: CREATING_SURVEY - payload: {`,
      ),
      `${create} starting`,
      `${create} survey created with surveyPk: pk`,
      expect.stringContaining(
        `${event} SURVEY_CREATED | FROM: CREATING_SURVEY -> TO: AWAITING_MODULES - payload: {`,
      ),
    ]);

    await machine.start();
    expect(getLines()).toEqual(lines);
  });

  test('can start again after a failure of the service', async () => {
    createSurvey.mockRejectedValueOnce(new Error('busy'));
    await machine.start();
    expect(getLines()).toContain(
      '[IR_SYNC] [IR_CREATE_SURVEY] - [ERROR] - [runCreateSurvey] failed (retryable=true): busy',
    );
    expect(machine.getState()).toEqual(foregroundSyncStoreInitialState);
    await machine.start();
    expect(machine.getState().surveyPk).toBe('pk');
  });

  test('stops for good without launch parameters', async () => {
    useSessionStore.getState().reset();
    await machine.start();
    expect(machine.getState()).toMatchObject({
      status: 'ERROR',
      error: { kind: 'NON_RETRYABLE', message: 'Failed to create survey PK', attempts: 1 },
    });
    await machine.start();
    expect(getLines().at(-1)).toContain('EVENT: START ignored while in ERROR - payload: {');
    expect(createSurvey).not.toHaveBeenCalled();
  });

  test('doesn’t ask the service for a key that it has', async () => {
    useForegroundSyncStore.getState().applyState({ status: 'CREATING_SURVEY', surveyPk: 'old' });
    await machine.runEffect(machine.getState());
    expect(machine.getState()).toMatchObject({ status: 'AWAITING_MODULES', surveyPk: 'old' });
    expect(createSurvey).not.toHaveBeenCalled();
  });

  test('a pause leaves nothing behind in the store', async () => {
    useForegroundSyncStore.getState().applyState({ status: 'UPLOADING', currentModuleId: 'm' });
    await machine.dispatch({ type: 'PAUSE' });
    const resumeFrom = { phase: 'UPLOADING', moduleId: 'm' };
    expect(machine.getState()).toMatchObject({ pausedReason: 'USER', resumeFrom });
    await machine.dispatch({ type: 'RESUME' });
    expect(machine.getState()).toEqual(create({ status: 'AWAITING_MODULES' }));
  });
});
