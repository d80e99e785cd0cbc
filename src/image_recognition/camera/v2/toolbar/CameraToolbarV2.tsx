import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { styles } from '@/image_recognition/camera/v2/toolbar/CameraToolbarV2.styles';
import { useToolbar } from '@/image_recognition/camera/v2/toolbar/useToolbar';
import { useCameraBeacon } from '@/image_recognition/camera/v2/useCameraBeacon';
import { BeaconTooltip } from '@/image_recognition/components/beacons/BeaconTooltip';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { Touchable } from '@/ui/components/Touchable';
import { Close, GridIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

interface CameraToolbarV2Props {
  zoomSelector: ReactNode;
  /** Called only while the toolbar is open. */
  renderCameraSettings: () => ReactNode;
  onOpenChange?: (isOpen: boolean) => void;
}

/** The zoom selector, and a button that slides the camera's settings over it. */
export function CameraToolbarV2({
  zoomSelector,
  renderCameraSettings,
  onOpenChange,
}: CameraToolbarV2Props) {
  const { t } = useTranslation();
  const toolbar = useToolbar(onOpenChange);
  const { isOpen } = toolbar;
  const { dismissIfVisible, tooltipProps } = useCameraBeacon('camera.tools-menu.discovery');
  const pointerEvents = isOpen ? 'auto' : 'none';

  const press = () => {
    toolbar.toggleToolbar();
    dismissIfVisible();
  };
  return (
    <View style={styles.toolbar} onLayout={toolbar.handleLayout}>
      <View style={styles.base}>
        <View onLayout={toolbar.handleZoomSelectorLayout}>{zoomSelector}</View>
      </View>
      <Animated.View pointerEvents={pointerEvents} style={[styles.pill, toolbar.pillStyle]}>
        <Animated.View
          testID={CameraScreenV2TestIds.toolbarActions}
          pointerEvents={pointerEvents}
          style={[styles.actions, toolbar.actionsStyle]}
        >
          {isOpen && renderCameraSettings()}
        </Animated.View>
      </Animated.View>
      <BeaconTooltip
        {...tooltipProps}
        placement="top"
        anchorComponent={
          <Touchable
            testID={CameraScreenV2TestIds.toolbarTrigger}
            accessibilityRole="button"
            accessibilityLabel={t(tooltipProps.titleKey)}
            accessibilityState={{ expanded: isOpen }}
            hitSlop={4}
            style={styles.trigger}
            onPress={press}
          >
            <Animated.View style={[styles.triggerIcon, toolbar.closedIconStyle]}>
              <GridIcon width={20} height={20} color={Color.WHITE} />
            </Animated.View>
            <Animated.View
              testID={isOpen ? CameraScreenV2TestIds.toolbarClose : undefined}
              style={[styles.triggerIcon, toolbar.openIconStyle]}
            >
              <View style={styles.closeDisc}>
                <Close width={18} height={18} color={Color.WHITE} />
              </View>
            </Animated.View>
          </Touchable>
        }
      />
    </View>
  );
}
