import { PortalProvider } from '@gorhom/portal';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import '@/i18n/i18n';
import { BeaconProvider } from '@/image_recognition/components/beacons/BeaconProvider';
import { BeaconTooltip } from '@/image_recognition/components/beacons/BeaconTooltip';
import { useBeacon } from '@/image_recognition/components/beacons/useBeacon';
import { BEACON_CATALOG } from '@/image_recognition/state/beacons/BEACON_CATALOG';

jest.useFakeTimers();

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
