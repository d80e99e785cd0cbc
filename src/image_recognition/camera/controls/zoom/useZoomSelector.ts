import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { shouldShowZoomBadge } from '@/image_recognition/camera/controls/zoom/shouldShowZoomBadge';
import { CameraScreenTestIds, CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import {
  RI_CAMERA_BADGE_ALERT_LABEL,
  ZOOM_OPTIONS,
  ZoomFactor,
} from '@/image_recognition/state/enums/camera';
import { canUseCameraV2 } from '@/image_recognition/state/rules/cameraRules';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { useSignal } from '@/services/useSignal';
import { useFollowingState } from '@/ui/hooks/useFollowingState';

interface ZoomSelection {
  isUltraWideCameraAvailable: boolean;
  onChange: (zoomFactor: ZoomFactor) => void;
}

function generateZoomOptionTestID(zoomFactor: ZoomFactor): string {
  const isV2 = useCameraStore.getState().isCameraV2Enabled || canUseCameraV2();
  return (isV2 ? CameraScreenV2TestIds : CameraScreenTestIds).zoomOption(zoomFactor);
}

/** The lens options; the chosen one follows the camera. */
export function useZoomSelector({ isUltraWideCameraAvailable, onChange }: ZoomSelection) {
  const { t } = useTranslation();
  const [selected, setSelected] = useFollowingState(useSignal(currentZoomMode).zoomFactor);

  const zoomOptions = useMemo(
    () =>
      ZOOM_OPTIONS.map((option) => {
        const isActive = option.value === selected;
        const isDisabled = option.value === ZoomFactor.ZOOM_0_5X && !isUltraWideCameraAvailable;
        return {
          ...option,
          label: isActive ? option.selectedLabel : option.label,
          isActive,
          isDisabled,
          badge: {
            label: isDisabled ? RI_CAMERA_BADGE_ALERT_LABEL : t(Resources.RI_CAMERA_BADGE_NEW),
            status: shouldShowZoomBadge(option.value, isDisabled),
          },
        };
      }),
    [isUltraWideCameraAvailable, selected, t],
  );

  const handleSelect = (zoomFactor: ZoomFactor): void => {
    if (!isUltraWideCameraAvailable || zoomFactor === currentZoomMode.get().zoomFactor) return;
    setSelected(zoomFactor);
    onChange(zoomFactor);
  };

  return { zoomOptions, handleSelect, generateZoomOptionTestID };
}
