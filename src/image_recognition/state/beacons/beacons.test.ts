import { testHost } from '@demo/host/testHost';
import { BeaconManager } from '@/image_recognition/state/beacons/BeaconManager';
import { BeaconStateRepository } from '@/image_recognition/state/beacons/BeaconStateRepository';
import { clearZustandStore } from '@/image_recognition/state/stores/clearZustandStore';
import { openKeyValueStore } from '@/platform/storage/keyValue';

jest.useFakeTimers();

const [TOOLS, ANGLE, FAQ] = [
  'camera.tools-menu.discovery',
  'camera.tools-menu.angulation',
  'camera.navbar.faq',
];
const repository = new BeaconStateRepository();

/** Opens image recognition on the given day of May. */
function open(day: number) {
  clearZustandStore();
  testHost.calls.length = 0;
  jest.setSystemTime(new Date(2025, 4, day, 12));
  BeaconManager.init({ repository, sessionId: `2025-05-0${day}` });
}
const register = (...ids: string[]) =>
  ids.forEach((id) => BeaconManager.register({ id, enabled: true }));
const getEvents = () =>
  testHost.calls
    .filter(({ module }) => module === 'Analytics')
    .map(({ args: [name, properties] }) => {
      const { beaconId, screen, viewCount } = properties as Record<string, unknown>;
      return [String(name).split('.')[2], beaconId, screen, viewCount];
    });

beforeEach(() => {
  repository.clear();
  open(1);
});

test('the most important beacon shows first, and each dismissal brings the next', () => {
  BeaconManager.setSuppressed(true);
  register(FAQ, ANGLE, 'camera.unknown', TOOLS);
  expect(BeaconManager.getActiveId()).toBeUndefined();
  BeaconManager.setSuppressed(false);

  const shown = [TOOLS, ANGLE, FAQ].map((id) => {
    const active = BeaconManager.getActiveId();
    BeaconManager.dismiss(id);
    return active;
  });
  expect(shown).toEqual([TOOLS, ANGLE, FAQ]);
  expect(BeaconManager.getActiveId()).toBeUndefined();
  BeaconManager.dismiss(TOOLS);
  expect(getEvents()).toEqual(
    [TOOLS, ANGLE, FAQ].flatMap((id) => [
      ['View', id, 'camera', 1],
      ['Dismiss', id, 'camera', 1],
    ]),
  );
});

test('a newcomer waits until the beacon on the screen is gone', () => {
  register(FAQ, TOOLS);
  expect(BeaconManager.getActiveId()).toBe(FAQ);
  BeaconManager.unregister(FAQ);
  expect(BeaconManager.getActiveId()).toBe(TOOLS);
});

test('among equals the first one shows', () => {
  BeaconManager.setSuppressed(true);
  BeaconManager.register({ id: FAQ, enabled: true, priority: 30 });
  BeaconManager.register({ id: TOOLS, enabled: true });
  BeaconManager.setSuppressed(false);
  expect(BeaconManager.getActiveId()).toBe(FAQ);
});

test('a beacon shows on three days, each counted once', () => {
  const shown = [1, 2, 3, 4].map((day) => {
    open(day);
    register(FAQ);
    const active = BeaconManager.getActiveId();
    BeaconManager.setSuppressed(true);
    BeaconManager.setSuppressed(false);
    return [active, getEvents().length];
  });
  expect(shown).toEqual([
    [FAQ, 1],
    [FAQ, 1],
    [FAQ, 1],
    [undefined, 0],
  ]);
  expect(repository.getState(FAQ)).toEqual({
    id: FAQ,
    viewCount: 3,
    dismissed: false,
    lastSessionDate: '2025-05-03',
    firstSeenAt: '2025-05-01T15:00:00.000Z',
    lastSeenAt: '2025-05-03T15:00:00.000Z',
  });
});

test("a stored state that can't be read counts as none", () => {
  openKeyValueStore('ir.beacons').set(`beacon:${FAQ}`, 'seen');
  register(FAQ);
  expect(repository.getState(FAQ)?.viewCount).toBe(1);
});

test('closing image recognition forgets what was on the screen', () => {
  register(FAQ);
  clearZustandStore();
  expect(BeaconManager.getActiveId()).toBeUndefined();
  register(TOOLS);
  BeaconManager.dismiss(TOOLS);
  expect(repository.getState(TOOLS)).toBeUndefined();
});
