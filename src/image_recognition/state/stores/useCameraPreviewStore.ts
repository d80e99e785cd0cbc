import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface CameraPreviewStoreData {
  /** The module just photographed, until the promoter confirms or discards it. */
  cameraPreview: CapturedModule | null;
}

interface CameraPreviewStoreActions {
  setCameraPreview(module: CapturedModule | null): void;
  reset(): void;
}

export const cameraPreviewStoreInitialState: CameraPreviewStoreData = { cameraPreview: null };

export const createCameraPreviewStoreActions: CreateActions<
  CameraPreviewStoreData,
  CameraPreviewStoreActions
> = (update, _read, store) => ({
  setCameraPreview: (module) => {
    update({ cameraPreview: structuredClone(module) });
    auditStore(
      'CameraPreviewStore',
      `cameraPreview set to: ${module?.id ?? null}`,
      LoggerModules.IR_CAMERA,
    );
  },
  reset: () => {
    update(store.getInitialState(), true);
    auditStore(
      'CameraPreviewStore',
      'CameraPreview store has been reset to initial state',
      LoggerModules.IR_FINISH_SURVEY,
    );
  },
});

export const useCameraPreviewStore = createStore<
  CameraPreviewStoreData & CameraPreviewStoreActions
>((...operations) => ({
  ...cameraPreviewStoreInitialState,
  ...createCameraPreviewStoreActions(...operations),
}));
