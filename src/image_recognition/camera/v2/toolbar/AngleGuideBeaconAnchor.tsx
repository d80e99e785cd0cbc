import { useEffect, useState } from 'react';
import {
  ActionButton,
  type ActionButtonProps,
} from '@/image_recognition/camera/v2/toolbar/ActionButton';
import { TOOLBAR_OPEN_ANIMATION_DURATION } from '@/image_recognition/camera/v2/toolbar/useToolbar';
import { useCameraBeacon } from '@/image_recognition/camera/v2/useCameraBeacon';
import { BeaconTooltip } from '@/image_recognition/components/beacons/BeaconTooltip';

/** The button of the angle guide, with its beacon. */
export function AngleGuideBeaconAnchor({ onPress, ...props }: ActionButtonProps) {
  const [isInPlace, setIsInPlace] = useState(false);
  const { dismissIfVisible, tooltipProps } = useCameraBeacon(
    'camera.tools-menu.angulation',
    isInPlace,
  );

  // While the toolbar is still opening, a tooltip would point past the button.
  useEffect(() => {
    const timer = setTimeout(() => setIsInPlace(true), 2 * TOOLBAR_OPEN_ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, []);

  const press = () => {
    onPress();
    dismissIfVisible();
  };
  return (
    <BeaconTooltip
      {...tooltipProps}
      placement="top"
      anchorComponent={<ActionButton {...props} onPress={press} />}
    />
  );
}
