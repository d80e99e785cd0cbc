import { useEffect, type ReactElement } from 'react';
import { saveCameraSetting } from '@/image_recognition/state/capture/cameraSetters';
import type { CameraSetting, CameraSettings } from '@/image_recognition/state/records/CameraState';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import {
  AngleIcon,
  AngleOffIcon,
  ExposureSettingsIcon,
  ExposureSettingsOffIcon,
  FlashIcon,
  NoFlashIcon,
} from '@/ui/icons/IconsIndex';
import type { IconProps } from '@/ui/icons/IconProps';

export interface CameraSettingAction {
  key: keyof CameraSettings;
  renderIcon: (props: IconProps) => ReactElement;
  status: CameraSetting['status'];
  disabled: boolean;
}

interface CameraSettingsMenuOptions {
  isFocusExposureAvailable?: boolean;
  isAngleGuideAvailable?: boolean;
}

const CAMERA_SETTINGS_ACTION_DEFINITIONS = [
  { key: 'flash', IconOn: FlashIcon, IconOff: NoFlashIcon },
  { key: 'exposure', IconOn: ExposureSettingsIcon, IconOff: ExposureSettingsOffIcon },
  { key: 'angleGuide', IconOn: AngleIcon, IconOff: AngleOffIcon },
] as const;

export function useCameraSettingsMenu({
  isFocusExposureAvailable = true,
  isAngleGuideAvailable = true,
}: CameraSettingsMenuOptions = {}) {
  const settings = useCameraStore.use.cameraSettings();
  const isFlashOn = useCameraStore.use.isFlashOn();
  const device = useCameraStore.use.activeCameraDevice();
  const hasFlash = !!device && (device.hasFlash || device.hasTorch);

  useEffect(() => {
    makeAvailable('exposure', isFocusExposureAvailable);
    makeAvailable('angleGuide', isAngleGuideAvailable);
  }, [isFocusExposureAvailable, isAngleGuideAvailable]);

  const actions = CAMERA_SETTINGS_ACTION_DEFINITIONS.map(
    ({ key, IconOn, IconOff }): CameraSettingAction => {
      const isFlash = key === 'flash';
      const disabled = isFlash ? !hasFlash : !settings[key].available;
      const flashStatus = isFlashOn ? 'ON' : 'OFF';
      const status = isFlash ? flashStatus : settings[key].status;
      const Icon = status === 'ON' && (isFlash || !disabled) ? IconOn : IconOff;
      return { key, status, disabled, renderIcon: (props) => <Icon {...props} /> };
    },
  );

  const toggleAction = (key: keyof CameraSettings): void => {
    const action = actions.find((one) => one.key === key);
    if (!action || action.disabled) return;
    // The flash keeps its state when the camera closes, unlike the other settings.
    if (key === 'flash') useCameraStore.getState().toggleFlash();
    else saveCameraSetting(key, action.status === 'ON' ? 'OFF' : 'ON');
  };

  return { actions, toggleAction };
}

function makeAvailable(key: keyof CameraSettings, available: boolean): void {
  const { cameraSettings, updateCameraSetting } = useCameraStore.getState();
  if (cameraSettings[key].available !== available) updateCameraSetting(key, { available });
}
