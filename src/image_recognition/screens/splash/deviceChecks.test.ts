import { renderHook, waitFor } from '@testing-library/react-native';
import { testHost } from '@demo/host/testHost';
import { useEvaluateDevice } from '@/image_recognition/screens/splash/device/useEvaluateDevice';
import { HealthRunner } from '@/image_recognition/screens/splash/health/HealthRunner';
import { StorageCheck } from '@/image_recognition/screens/splash/health/StorageCheck';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { resetRunOnce } from '@/image_recognition/state/storage/runOnce';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { changeBrowserPhone, getBrowserPhone } from '@/platform/browserPhone';
import type { CameraDevice } from '@/platform/camera/CameraSource';

const GIGABYTE = 2 ** 30;
const REPORT = 'Device evaluation completed. Final report ';

const [someCamera] = getBrowserPhone().cameras;
const createCamera = (changes: Partial<CameraDevice>): CameraDevice => ({
  ...someCamera,
  position: 'back',
  physicalDevices: ['wide-angle-camera'],
  ...changes,
});
const MP_12 = { width: 4000, height: 3000 };
const MP_5 = { width: 2592, height: 1944 };
const MP_3 = { width: 2000, height: 1500 };
const WIDE_SCREEN = { width: 2560, height: 1440 };

const getReports = () =>
  testHost.calls
    .map(({ args }) => String(args[0]))
    .filter((line) => line.includes(REPORT))
    .map((line) => JSON.parse(line.split(REPORT)[1]));

beforeEach(() => {
  testHost.calls.length = 0;
  irBackgroundTraceId.set('t');
  resetRunOnce(MMKVKeys.IR_DEVICE_EVALUATION);
});

test.each([
  [[createCamera({ photoSizes: [MP_12, MP_3, MP_12, WIDE_SCREEN] })], 6, 128, [3, 3, 5, 11, 4]],
  [
    [
      createCamera({ photoSizes: [MP_5] }),
      createCamera({ photoSizes: [MP_5], physicalDevices: ['ultra-wide-angle-camera'] }),
      createCamera({ photoSizes: [MP_5], position: 'front' }),
    ],
    3.2,
    31.5,
    [20, 3, 3, 26, 14],
  ],
  [[], 2, 20, [0, 1, 1, 2, 1]],
])('grades a phone once: %#', async (cameras, memory, storage, expected) => {
  changeBrowserPhone({
    cameras,
    disk: { free: 0, total: storage * GIGABYTE },
    memory: memory * GIGABYTE,
  });
  renderHook(useEvaluateDevice);
  await waitFor(() => expect(getReports()).toHaveLength(1));
  const [report] = getReports();
  expect([
    report.camera.score,
    report.memory.score,
    report.storage.score,
    report.totalScore,
    report.totalScoreWithWeights,
  ]).toEqual(expected);
  expect(report.camera.devicesEvaluated[0]?.enhancedFormats[0]).toEqual(
    cameras[0] && {
      photoWidth: cameras[0].photoSizes[0].width,
      photoHeight: cameras[0].photoSizes[0].height,
      megaPixels: cameras[0].photoSizes[0] === MP_12 ? 12 : 5.04,
    },
  );

  renderHook(useEvaluateDevice);
  await Promise.resolve();
  expect(getReports()).toHaveLength(1);
});

test.each([
  [3.99, 128, 'Low disk space: only 3.99 GB available. Minimum disk capacity required: 4 GB'],
  [
    4,
    128,
    'Low disk space: only 4 GB available of 128 GB. Minimum disk capacity required: 6.4 GB (5%)',
  ],
  [6.4, 128, expect.stringMatching(/^Low disk space: only 6.4 GB available of 128 GB\./)],
  [6.41, 128, null],
])('%d GB free of %d: tells the monitoring %j', async (free, total, message) => {
  changeBrowserPhone({ disk: { free: free * GIGABYTE, total: total * GIGABYTE } });
  const runner = new HealthRunner();
  runner.register(new StorageCheck());
  const [result] = await runner.runAll();

  const events = testHost.calls.filter(({ operation }) => operation === 'reportEvent');
  expect(events.map(({ args }) => args)).toEqual(
    message === null
      ? []
      : [
          [
            'ri_health_check_low_disk_space',
            {
              meta: {
                name: 'Storage Healthcheck',
                status: 'WARNING',
                message,
                timestamp: new Date(result.timestamp).toISOString(),
              },
            },
          ],
        ],
  );
});
