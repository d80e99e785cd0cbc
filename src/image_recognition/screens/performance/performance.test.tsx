import { act, fireEvent, screen } from '@testing-library/react-native';
import { testHost } from '@demo/host/testHost';
import { connectCloudDocuments } from '@demo/services/documents/connectCloudDocuments';
import { testNetwork } from '@demo/services/testNetwork';
import { getChartLabel } from '@/image_recognition/screens/performance/figures/useChartLabel';
import {
  getHistoryBar,
  getLastWeekScore,
} from '@/image_recognition/screens/performance/figures/history';
import { MyPerformanceScreen } from '@/image_recognition/screens/performance/MyPerformanceScreen';
import { openTestStack } from '@/image_recognition/screens/testStack';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { ProgressBar } from '@/ui/components/ProgressBar';
import { ArrowDropDownIcon, ArrowDropUpIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';

const { GREEN_700, RED_700 } = Color;

test.each<[number, number, number | undefined, [number, number, string]]>([
  [12, 4, 0.8, [75, 93, RED_700]],
  [17, 3, 0.8, [85, 94, GREEN_700]],
  [0, 0, 0.8, [0, 0, RED_700]],
  [1, 1, 0, [50, 0, GREEN_700]],
  [0, 5, 0, [0, 0, RED_700]],
  // 100 × 0.29 and 100 × 0.58 are a little less than whole in binary arithmetic.
  [29, 71, 0.29, [29, 100, RED_700]],
  [58, 42, 0.57, [58, 98, GREEN_700]],
  [17, 3, undefined, [85, 0, RED_700]],
])('%d valid and %d rejected photos after %d show %j', (good, bad, before, expected) => {
  const { score, scoreVariation, color, isPositive } = getChartLabel(good, bad, before);
  expect([score, scoreVariation, color]).toEqual(expected);
  expect(isPositive).toBe(color === GREEN_700);
});

test.each<[number[], number | undefined]>([
  [[], undefined],
  [[0.1], 0.1],
  [[0.1, 0.2], 0.1],
  [[0.1, 0.2, 0.3, 0.4, 0.5], 0.4],
])('of the weeks %j the one before the last counts %d', (scores, expected) => {
  expect(getLastWeekScore(scores.map((score) => ({ date: '', score })))).toBe(expected);
});

test('a week keeps its exact share in its bar', () => {
  expect(getHistoryBar({ date: '2024-07-06', score: 0.4567 })).toEqual({
    percent: 45.67,
    value: '45%',
    label: '06/07',
  });
});

describe('the dashboard', () => {
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

  async function open(documents: Record<string, object>) {
    const cloud = connectCloudDocuments();
    const { client, username } = await testHost.getModule('AccessInfo')!.currentAccess();
    for (const [name, fields] of Object.entries(documents)) {
      cloud.documents.set(`dashData/${client}/${username}/${name}`, { ...fields });
    }
    openTestStack({ [NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE]: MyPerformanceScreen });
    await settle();
  }

  beforeEach(() => {
    jest.useFakeTimers({ now: new Date(2024, 6, 10, 12) });
    irBackgroundTraceId.set('t');
    // The phone keeps a copy of the figures for the case that the cloud has none.
    keyValueStorage.remove(MMKVKeys.DASH_DATA_USER);
  });
  afterEach(() => jest.useRealTimers());

  const photo = (url: string) => ({ url, date: '2024-03-05T23:30:00-03:00', pos: 'Mercado Azul' });

  test('shows the week before, its alerts and their photos', async () => {
    await open({
      dashData: {
        goodImages: 17,
        badImages: 3,
        totalPos: 4,
        problems: { BAD_FOCUS: 3, BAD_ANGLE: 1, NEW: 0 },
        examples: { BAD_FOCUS: [photo('https://photos.example/1.jpg'), photo('https://')] },
      },
      history: {
        history: [0.29, 0.8, 0.85].map((score, week) => ({ date: `2024-06-${22 + week}`, score })),
      },
    });

    for (const text of ['PERIOD FROM 30/06 TO 06/07', '20', '29%', '80%', '75%', '25%', '0%']) {
      expect(screen.getByText(text)).toBeTruthy();
    }
    // The reported week's share stands in the ring and above the last bar.
    expect(screen.getAllByText('85%')).toHaveLength(2);
    expect(screen.getByText('94%')).toBeTruthy();
    expect(screen.UNSAFE_getByType(ArrowDropUpIcon).props.color).toBe(GREEN_700);
    expect(screen.UNSAFE_getAllByType(ProgressBar).map(({ props }) => props.value)).toEqual([
      75, 25, 0,
    ]);
    expect(screen.getAllByText('06/03/2024')).toHaveLength(2);

    fireEvent.press(screen.getAllByText('View')[1]);
    await settle();
    expect(screen.getByText('Unable to open the image')).toBeTruthy();
    fireEvent.press(screen.getAllByText('View')[0]);
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW,
      params: { imagesUri: ['https://photos.example/1.jpg'] },
    });
  });

  test('without a history has no bars and nothing to compare with', async () => {
    await open({
      dashData: { goodImages: 17, badImages: 3, totalPos: 4 },
      history: { history: [] },
    });
    expect(screen.getByText('85%')).toBeTruthy();
    expect(screen.getByText('0%')).toBeTruthy();
    expect(screen.UNSAFE_getByType(ArrowDropDownIcon).props.color).toBe(RED_700);
  });

  test('is empty while the cloud holds nothing', async () => {
    await open({});
    expect(screen.getByText('Your history is empty')).toBeTruthy();
  });

  test('says that the cloud failed when the phone has no copy', async () => {
    const opening = open({});
    testNetwork.answer('GET', '', { status: 503 });
    await opening;
    expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
  });
});
