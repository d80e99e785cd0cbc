import { ScreenMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface PhotoValidationStoreData {
  /** Remote flags: who may use the second-generation screen. */
  isPhotoValidationV2Enabled: boolean;
  usersAllowedUsePhotoValidationV2: string;
  inEditMode: boolean;
  screenMode: ScreenMode;
  selectedModules: CapturedModule[];
}

interface PhotoValidationStoreActions {
  setIsPhotoValidationV2Enabled(isEnabled: boolean): void;
  setUsersAllowedUsePhotoValidationV2(users: string): void;
  /** Only writes an audit line. */
  refreshSyncStatus(): void;
  setInEditMode(inEditMode: boolean): void;
  setScreenMode(screenMode: ScreenMode): void;
  setSelectedModules(modules: CapturedModule[]): void;
  reset(): void;
}

export const photoValidationStoreInitialState: PhotoValidationStoreData = {
  isPhotoValidationV2Enabled: false,
  usersAllowedUsePhotoValidationV2: '',
  inEditMode: false,
  screenMode: ScreenMode.Module,
  selectedModules: [],
};

const log = (message: string) => auditStore('PhotoValidationStore', message);

export const createPhotoValidationStoreActions: CreateActions<
  PhotoValidationStoreData,
  PhotoValidationStoreActions
> = (update, _read, store) => ({
  setIsPhotoValidationV2Enabled: (isPhotoValidationV2Enabled) => {
    update({ isPhotoValidationV2Enabled });
    log(`isPhotoValidationV2Enabled has been set to: ${isPhotoValidationV2Enabled}`);
  },
  setUsersAllowedUsePhotoValidationV2: (usersAllowedUsePhotoValidationV2) => {
    update({ usersAllowedUsePhotoValidationV2 });
    log(`usersAllowedUsePhotoValidationV2 has been set to: ${usersAllowedUsePhotoValidationV2}`);
  },
  refreshSyncStatus: () => log('refreshSyncStatus called'),
  setInEditMode: (inEditMode) => {
    update({ inEditMode });
    log(`inEditMode has been set to: ${inEditMode}`);
  },
  setScreenMode: (screenMode) => {
    update({ screenMode });
    log(`screenMode has been set to: ${screenMode}`);
  },
  setSelectedModules: (selectedModules) => {
    update({ selectedModules });
    log(`selectedModules has been set to: ${selectedModules.length} module(s)`);
  },
  reset: () => {
    update(store.getInitialState(), true);
    log('PhotoValidation store has been reset to initial state');
  },
});

export const usePhotoValidationStore = createStore<
  PhotoValidationStoreData & PhotoValidationStoreActions
>((...operations) => ({
  ...photoValidationStoreInitialState,
  ...createPhotoValidationStoreActions(...operations),
}));
