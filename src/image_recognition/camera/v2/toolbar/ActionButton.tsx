import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Resources } from '@/i18n/Resources';
import type { CameraSettingAction } from '@/image_recognition/camera/v2/toolbar/useCameraSettingsMenu';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { Spacing } from '@/ui/theme/Spacing';

export interface ActionButtonProps {
  ref?: Ref<View>;
  action: CameraSettingAction;
  isActive: boolean;
  color: string;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

const ICON_SIZE = 20;

const LABELS = {
  exposure: Resources.RI_CAMERA_TUTORIAL_FOCUS_EXPOSURE_TITLE,
  angleGuide: Resources.RI_CAMERA_TUTORIAL_ANGLE_TITLE,
};

/** Turns one of the camera's settings on and off. */
export function ActionButton({ action, isActive, color, ...props }: ActionButtonProps) {
  const { t } = useTranslation();
  const { key, disabled, renderIcon } = action;
  return (
    <Pressable
      {...props}
      testID={CameraScreenV2TestIds.toolbarAction(key)}
      accessibilityRole="switch"
      accessibilityLabel={key === 'flash' ? 'Flash' : t(LABELS[key])}
      accessibilityState={{ checked: isActive, disabled }}
      disabled={disabled}
      hitSlop={6}
      style={styles.button}
    >
      <View style={styles.icon}>{renderIcon({ width: ICON_SIZE, height: ICON_SIZE, color })}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 32,
    height: 40,
    paddingHorizontal: Spacing.EXTRA_SMALL,
    justifyContent: 'center',
  },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
