import { testHost } from '@demo/host/testHost';
import { reportIREvent } from '@/image_recognition/state/analytics/reportIREvent';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  currentSurveyPk,
  irBackgroundTraceId,
  irParams,
} from '@/image_recognition/state/signals/sessionSignals';

const eventName = 'RI.Camera.Shot.Mobile';
const getCall = (operation: string) =>
  testHost.calls.find((call) => call.operation === operation)?.args;
const getLines = () =>
  testHost.calls
    .filter(({ module }) => module === 'Logger')
    .map(({ args }) => String(args[0]))
    .filter((line) => !line.includes('IR_TRACE_ID'));
const report = () =>
  reportIREvent({ eventName: 'ri_take_photo', startTime: 5, duration: 6, meta: { a: 'b' } });

beforeEach(() => {
  irBackgroundTraceId.set('t');
  currentSurveyPk.set('pk');
  irParams.set({
    formId: 1,
    pointOfSaleId: 2,
    environmentId: 3,
    groupTypeText: 'CATEGORY',
    groupId: 0,
  } as IRParams);
});

test('every event carries the visit; group 0 is unknown to the analytics only', () => {
  trackIREvent({ eventName, properties: { zoom: 1, RI_SURVEY_PK: 'mine' } });
  report();
  const visit = { RI_TRACE_ID: 't', RI_SURVEY_PK: 'pk', RI_GROUP_TYPE: 'CATEGORY' };
  expect(getCall('track')).toEqual([
    eventName,
    {
      ...visit,
      zoom: 1,
      RI_INPUT_FORM_ID: 1,
      RI_POINT_OF_SALE_ID: 2,
      RI_ENVIRONMENT_ID: 3,
      RI_GROUP_ID: 'unknown',
    },
  ]);
  const meta = {
    ...visit,
    a: 'b',
    RI_INPUT_FORM_ID: '1',
    RI_POINT_OF_SALE_ID: '2',
    RI_ENVIRONMENT_ID: '3',
    RI_GROUP_ID: '0',
  };
  expect(getCall('reportEvent')).toEqual(['ri_take_photo', { startTime: 5, duration: 6, meta }]);
  expect(getLines()).toEqual([
    expect.stringContaining(`[IR_ANALYTICS] - [INFO] - Tracked event: ${eventName} with prop`),
    '[t] [IR_ANALYTICS] - [INFO] - Instana event reported: ri_take_photo',
  ]);
});

test('before the visit is known, all is unknown but the analytics’ trace id', () => {
  [irBackgroundTraceId, currentSurveyPk, irParams].forEach((signal) => signal.set(null));
  trackIREvent({ eventName, ignoreAudit: true });
  report();
  const unknown = {
    RI_TRACE_ID: 'unknown',
    RI_SURVEY_PK: 'unknown',
    RI_INPUT_FORM_ID: 'unknown',
    RI_POINT_OF_SALE_ID: 'unknown',
    RI_ENVIRONMENT_ID: 'unknown',
    RI_GROUP_TYPE: 'unknown',
    RI_GROUP_ID: 'unknown',
  };
  expect(getCall('track')).toEqual([eventName, { ...unknown, RI_TRACE_ID: null }]);
  expect(getCall('reportEvent')?.[1]).toMatchObject({ meta: { ...unknown, a: 'b' } });
  expect(getLines()).toHaveLength(1);
});

test('a host without the monitoring agent costs an error line only', () => {
  testHost.set('Instana', 'reportEvent', new Error('no agent'));
  report();
  expect(getLines()).toEqual([
    '[t] [IR_ANALYTICS] - [ERROR] - Error reporting Instana event: ri_take_photo - no agent',
  ]);
});
