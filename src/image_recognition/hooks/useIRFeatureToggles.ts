import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import * as camera from '@/image_recognition/state/signals/cameraSignals';
import type { Signal } from '@/services/createSignal';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import * as results from '@/image_recognition/state/signals/resultSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import { usePhotoValidationStore } from '@/image_recognition/state/stores/usePhotoValidationStore';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import type { Flag } from '@/services/flags/Flag';
import * as flags from '@/services/flags/flags';
import { FeatureToggle } from '@/services/host/hostModules';

type Values = Record<string, unknown>;

/** Reads the remote flags into the signals and stores; answers their values by key. */
async function fetchFeatureToggles(): Promise<Values> {
  const values: Values = {};

  async function read<Value>(flag: Flag<Value>, write: (value: Value) => void | Promise<void>) {
    const value = await flag.parse();
    values[flag.info.key] = value;
    await write(value);
  }
  // Waits until the signal is written: the app chooses the first screen by these values.
  const into =
    <Value>(signal: Signal<Value>) =>
    (value: Value) =>
      onNextTick(() => signal.set(value));

  const { setShouldUseFreezerAccelerometer } = useDeviceStore.getState();
  const { setIsCameraV2Enabled, setUsersAllowedUseCameraV2 } = useCameraStore.getState();
  const { setIsPhotoValidationV2Enabled, setUsersAllowedUsePhotoValidationV2 } =
    usePhotoValidationStore.getState();

  try {
    await Promise.all([
      read(flags.RI_USE_ULTRA_WIDE_CAMERA, into(camera.shouldUseUltraWideCamera)),
      read(
        flags.RI_USERS_ALLOWED_USE_ULTRA_WIDE_CAMERA,
        into(camera.usersAllowedUseUltraWideCamera),
      ),
      read(flags.RI_PROMOTIONAL_TAGS, into(results.shouldShowPromotionalTags)),
      read(flags.RI_SKIP_HOME_SCREEN, into(results.shouldSkipHomeScreen)),
      read(flags.RI_GROUPED_RESULT_LIST_ENABLED, into(results.shouldGroupResultListProducts)),
      read(flags.RI_TUTORIAL_IR_CAMERA_ENABLED, into(camera.isTutorialIRCameraEnabled)),
      read(flags.RI_HIGH_RESOLUTION_ENABLED, into(camera.shouldUseHighResolution)),
      read(flags.RI_HIGH_RESOLUTION_USERS_ALLOWED, into(camera.usersAllowedUseHighResolution)),
      read(flags.RI_USE_FREEZER_ACCELEROMETER, setShouldUseFreezerAccelerometer),
      read(flags.RI_CAMERA_V2_ENABLED, setIsCameraV2Enabled),
      read(flags.RI_USERS_ALLOWED_USE_CAMERA_V2, setUsersAllowedUseCameraV2),
      read(flags.RI_PHOTO_VALIDATION_V2_ENABLED, setIsPhotoValidationV2Enabled),
      read(flags.RI_PHOTO_VALIDATION_V2_USERS_ALLOWED, setUsersAllowedUsePhotoValidationV2),
      readUltraWideAccess(values),
    ]);
  } catch (error) {
    auditLog(LoggerModules.IR_FEATURE_TOGGLES).error(
      `Error fetching feature toggles: ${stringifyForLog(error)}`,
    );
  }
  return values;
}

async function readUltraWideAccess(values: Values): Promise<void> {
  const isEnabled = await FeatureToggle.getAccesProfileConfigValue(
    AccessProfileConfig.FEATURE_RI_ULTRAWIDE_CAMERA,
  );
  values.isUltraWideCameraAccessProfileEnabled = isEnabled;
  useCameraStore.getState().setIsUltraWideCameraAccessProfileEnabled(isEnabled);
}

const operations = { fetchFeatureToggles };

export const useIRFeatureToggles = () => operations;
