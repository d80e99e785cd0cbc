import { StyleSheet, View } from 'react-native';
import { useZoomSelector } from '@/image_recognition/camera/controls/zoom/useZoomSelector';
import { ZoomOption } from '@/image_recognition/camera/controls/zoom/ZoomOption';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { canUseUltraWideCamera } from '@/image_recognition/state/rules/cameraRules';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface ZoomSelectorProps {
  isUltraWideCameraAvailable: boolean;
  photoMode: PhotoMode;
  onChange: (zoomFactor: ZoomFactor) => void;
  testID?: string;
  orientation?: 'horizontal' | 'vertical';
  disabled?: boolean;
}

/** Lets the promoter choose the lens, if allowed; never for stitched photos. */
export function ZoomSelector({
  isUltraWideCameraAvailable,
  photoMode,
  onChange,
  testID,
  orientation = 'horizontal',
  disabled = false,
}: ZoomSelectorProps) {
  const { zoomOptions, handleSelect, generateZoomOptionTestID } = useZoomSelector({
    isUltraWideCameraAvailable,
    onChange,
  });
  if (!canUseUltraWideCamera() || photoMode === PhotoMode.INSUFFICIENT) return null;
  return (
    <View
      testID={testID}
      accessibilityRole="radiogroup"
      pointerEvents={disabled ? 'none' : 'auto'}
      style={[styles.pill, styles[orientation], disabled && styles.disabled]}
    >
      {zoomOptions.map(({ value, label, isActive, isDisabled, badge }) => (
        <ZoomOption
          key={value}
          testID={generateZoomOptionTestID(value)}
          label={label}
          option={value}
          selected={isActive}
          disabled={isDisabled}
          badgeLabel={badge.label}
          badgeStatus={badge.status}
          onPress={handleSelect}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SMALL,
    padding: Spacing.EXTRA_SMALL,
    borderRadius: 20,
    backgroundColor: Color.DARK_MODE_ELEVATION_2,
  },
  horizontal: { flexDirection: 'row' },
  vertical: { flexDirection: 'column-reverse' },
  disabled: { opacity: 0.5 },
});
