import {
  ActionButton,
  type ActionButtonProps,
} from '@/image_recognition/camera/v2/toolbar/ActionButton';
import { useCameraBeacon } from '@/image_recognition/camera/v2/useCameraBeacon';
import { BeaconTooltip } from '@/image_recognition/components/beacons/BeaconTooltip';

/** The button of the angle guide, with its beacon. */
export function AngleGuideBeaconAnchor({ onPress, ...props }: ActionButtonProps) {
  const { dismissIfVisible, tooltipProps } = useCameraBeacon('camera.tools-menu.angulation');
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
