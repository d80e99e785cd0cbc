import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type {
  ActiveCameraDevice,
  AngleReading,
  CameraRef,
  CameraSetting,
  CameraSettings,
} from '@/image_recognition/state/records/CameraState';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createDefaultCameraSettings } from '@/image_recognition/state/stores/createDefaultCameraSettings';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface CameraStoreData {
  isFlashOn: boolean;
  isCameraInstructionsTooltipVisible: boolean;
  /** Remote flags: who may use the second-generation camera. */
  isCameraV2Enabled: boolean;
  usersAllowedUseCameraV2: string;
  isUltraWideCameraAccessProfileEnabled: boolean;
  activeCameraDevice: ActiveCameraDevice;
  activeCameraIsUltraWideSupported: boolean;
  cameraRef: CameraRef | null;
  currentAngleStatus: AngleReading | null;
  cameraSettings: CameraSettings;
}

interface CameraStoreActions {
  toggleFlash(): void;
  setInstructionsTooltipVisible(isVisible: boolean): void;
  setIsCameraV2Enabled(isEnabled: boolean): void;
  setUsersAllowedUseCameraV2(users: string): void;
  setIsUltraWideCameraAccessProfileEnabled(isEnabled: boolean): void;
  setActiveCameraDevice(device: ActiveCameraDevice): void;
  setActiveCameraIsUltraWideSupported(isSupported: boolean): void;
  setCameraRef(cameraRef: CameraRef | null): void;
  setCurrentAngleStatus(status: AngleReading | null): void;
  updateCameraSetting(key: keyof CameraSettings, changes: Partial<CameraSetting>): void;
  /** Resets all but the flags, the flash and the tooltip. */
  resetCameraScreenState(): void;
  reset(): void;
}

export const cameraStoreInitialState: CameraStoreData = {
  isFlashOn: false,
  isCameraInstructionsTooltipVisible: false,
  isCameraV2Enabled: false,
  usersAllowedUseCameraV2: '',
  isUltraWideCameraAccessProfileEnabled: false,
  activeCameraDevice: undefined,
  activeCameraIsUltraWideSupported: false,
  cameraRef: null,
  currentAngleStatus: null,
  cameraSettings: createDefaultCameraSettings(),
};

const log = (message: string) => auditStore('CameraStore', message, LoggerModules.IR_CAMERA);

export const createCameraStoreActions: CreateActions<CameraStoreData, CameraStoreActions> = (
  update,
  read,
  store,
) => ({
  toggleFlash: () => {
    update({ isFlashOn: !read().isFlashOn });
    log(`Flash has been turned ${read().isFlashOn ? 'on' : 'off'}`);
  },
  setInstructionsTooltipVisible: (isCameraInstructionsTooltipVisible) =>
    update({ isCameraInstructionsTooltipVisible }),
  setIsCameraV2Enabled: (isCameraV2Enabled) => {
    update({ isCameraV2Enabled });
    log(`isCameraV2Enabled set to: ${isCameraV2Enabled}`);
  },
  setUsersAllowedUseCameraV2: (usersAllowedUseCameraV2) => {
    update({ usersAllowedUseCameraV2 });
    log(`usersAllowedUseCameraV2 set to: ${usersAllowedUseCameraV2}`);
  },
  setIsUltraWideCameraAccessProfileEnabled: (isUltraWideCameraAccessProfileEnabled) => {
    update({ isUltraWideCameraAccessProfileEnabled });
    log(`isUltraWideCameraAccessProfileEnabled set to: ${isUltraWideCameraAccessProfileEnabled}`);
  },
  setActiveCameraDevice: (activeCameraDevice) => {
    update({ activeCameraDevice });
    log(`activeCameraDevice set to: ${activeCameraDevice?.id}`);
  },
  setActiveCameraIsUltraWideSupported: (activeCameraIsUltraWideSupported) => {
    update({ activeCameraIsUltraWideSupported });
    log(`activeCameraIsUltraWideSupported set to: ${activeCameraIsUltraWideSupported}`);
  },
  setCameraRef: (cameraRef) => update({ cameraRef }),
  setCurrentAngleStatus: (currentAngleStatus) => update({ currentAngleStatus }),
  updateCameraSetting: (key, changes) => {
    update(({ cameraSettings }) => {
      Object.assign(cameraSettings[key], changes);
      if (!cameraSettings[key].available) cameraSettings[key].status = 'OFF';
    });
    log(`cameraSettings[${key}] updated ${JSON.stringify(changes)}`);
  },
  resetCameraScreenState: () => {
    update({
      cameraSettings: createDefaultCameraSettings(),
      cameraRef: null,
      currentAngleStatus: null,
      activeCameraDevice: undefined,
      activeCameraIsUltraWideSupported: false,
    });
    log('Camera screen state reset');
  },
  reset: () => {
    update(store.getInitialState(), true);
    auditStore(
      'CameraStore',
      'Camera store has been reset to initial state',
      LoggerModules.IR_FINISH_SURVEY,
    );
  },
});

export const useCameraStore = createStore<CameraStoreData & CameraStoreActions>(
  (...operations) => ({
    ...cameraStoreInitialState,
    ...createCameraStoreActions(...operations),
  }),
);
