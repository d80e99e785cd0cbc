import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { CaptureSettings } from '@/image_recognition/state/records/CaptureSettings';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';
import {
  defaultCaptureSettings,
  parseCaptureConfig,
} from '@/image_recognition/state/stores/parseCaptureConfig';

interface CaptureSettingsStoreData {
  captureSettings: CaptureSettings;
}

interface CaptureSettingsStoreActions {
  /** Checks the host's configuration; values that can't be used are replaced by the defaults. */
  setCaptureSettings(configuration: unknown): void;
  reset(): void;
}

export const captureSettingsStoreInitialState: CaptureSettingsStoreData = {
  captureSettings: defaultCaptureSettings,
};

const log = (message: string) =>
  auditLog(LoggerModules.IR_ZUSTAND)(`[CaptureSettingsStore] - ${message}`);

export const createCaptureSettingsStoreActions: CreateActions<
  CaptureSettingsStoreData,
  CaptureSettingsStoreActions
> = (update, _read, store) => ({
  setCaptureSettings: (configuration) => {
    const captureSettings = parseCaptureConfig(configuration);
    update({ captureSettings });
    log(`Capture settings updated with: ${JSON.stringify(captureSettings)}`);
  },
  reset: () => {
    update(store.getInitialState(), true);
    log('Capture settings store reset to initial state');
  },
});

export const useCaptureSettingsStore = createStore<
  CaptureSettingsStoreData & CaptureSettingsStoreActions
>((...operations) => ({
  ...captureSettingsStoreInitialState,
  ...createCaptureSettingsStoreActions(...operations),
}));
