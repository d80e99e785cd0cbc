import { PortalProvider } from '@gorhom/portal';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import '@/i18n/i18n';
import { BeaconProvider } from '@/image_recognition/components/beacons/BeaconProvider';
import { BeaconTooltip } from '@/image_recognition/components/beacons/BeaconTooltip';
import { getBubblePlace, type Placement } from '@/ui/components/getBubblePlace';
import { useBeacon } from '@/image_recognition/components/beacons/useBeacon';
import { BEACON_CATALOG } from '@/image_recognition/state/beacons/BEACON_CATALOG';

jest.useFakeTimers();

const window = { width: 360, height: 800 };
const bubble = { width: 200, height: 100 };

test.each<[Placement, [x: number, y: number], { left: number; top: number; arrowOffset: number }]>([
  ['bottom', [160, 400], { left: 80, top: 448, arrowOffset: 93 }],
  ['top', [160, 400], { left: 80, top: 292, arrowOffset: 93 }],
  ['left', [300, 400], { left: 92, top: 370, arrowOffset: 43 }],
  ['right', [20, 400], { left: 68, top: 370, arrowOffset: 43 }],
  ['top', [320, 20], { left: 152, top: 8, arrowOffset: 178 }],
  ['right', [0, 780], { left: 48, top: 692, arrowOffset: 78 }],
])('%s of a control at %j', (placement, [x, y], place) => {
  const anchor = { x, y, width: 40, height: 40 };
  expect(getBubblePlace(placement, anchor, bubble, window)).toEqual(place);
});

test('a bubble wider than the window starts at its margin', () => {
  const anchor = { x: 300, y: 0, width: 40, height: 40 };
  const wide = { width: 350, height: 100 };
  expect(getBubblePlace('bottom', anchor, wide, window).left).toBe(8);
});

test('the controls of a screen show their beacons one after the other', () => {
  function Control({ id, tooltip }: (typeof BEACON_CATALOG)[number]) {
    const beacon = useBeacon(id);
    return <BeaconTooltip {...tooltip} {...beacon} anchorComponent={<View />} testID={id} />;
  }
  render(
    <PortalProvider>
      <BeaconProvider>
        {BEACON_CATALOG.map((entry) => (
          <Control key={entry.id} {...entry} />
        ))}
      </BeaconProvider>
    </PortalProvider>,
  );
  const shown = BEACON_CATALOG.map(({ id }) => {
    const bubbles = screen.getAllByRole('button').map(({ props }) => props.testID);
    fireEvent.press(screen.getByTestId(id));
    return bubbles;
  });
  expect(shown).toEqual(BEACON_CATALOG.map(({ id }) => [id]));
  expect(screen.queryByRole('button')).toBeNull();
});
