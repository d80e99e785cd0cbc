import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { getTurnStyle } from '@/image_recognition/camera/controls/getTurnStyle';
import { useCameraBeacon } from '@/image_recognition/camera/v2/useCameraBeacon';
import { BeaconTooltip } from '@/image_recognition/components/beacons/BeaconTooltip';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import type { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { Touchable } from '@/ui/components/Touchable';
import { InfoCircleOutline } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface CameraHeaderInfoButtonProps {
  onInfo: () => void;
  orientation: ScreenOrientation;
  isVisible?: boolean;
}

/** Opens the questions and answers about the camera; hidden as long as there are none. */
export function CameraHeaderInfoButton({
  onInfo,
  orientation,
  isVisible = false,
}: CameraHeaderInfoButtonProps) {
  const { t } = useTranslation();
  const { dismissIfVisible, tooltipProps } = useCameraBeacon('camera.navbar.faq', isVisible);
  if (!isVisible) return null;

  const openInfo = () => {
    onInfo();
    dismissIfVisible();
  };
  return (
    <BeaconTooltip
      {...tooltipProps}
      placement="bottom"
      anchorComponent={
        <Touchable
          testID={CameraScreenV2TestIds.infoButton}
          accessibilityRole="button"
          accessibilityLabel={t(Resources.BEACONS_CAMERA_NAVBAR_FAQ_TITLE)}
          hitSlop={Spacing.REGULAR}
          style={getTurnStyle(orientation)}
          onPress={openInfo}
        >
          <InfoCircleOutline width={Spacing.LARGE} height={Spacing.LARGE} color={Color.WHITE} />
        </Touchable>
      }
    />
  );
}
