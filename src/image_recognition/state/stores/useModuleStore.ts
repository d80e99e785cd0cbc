import { getNextModuleIndex } from '@/image_recognition/state/capture/getNextModuleIndex';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type {
  CapturedModule,
  CapturedPhoto,
} from '@/image_recognition/state/records/CapturedModule';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface ModuleStoreData {
  /** The stitched module that is being built, photo by photo. */
  currentModule: CapturedModule | null;
  /** The captured modules in their order. */
  cameraPhotoModules: CapturedModule[];
}

interface ModuleStoreActions {
  setCurrentModule(module: CapturedModule | null): void;
  setCameraPhotoModules(modules: CapturedModule[]): void;
  /** Adds the module, and numbers it if it has no numbers yet. */
  addCapturedModule(module: CapturedModule): void;
  /** Adds the module's first photo to the stitched module. */
  addInsufficientDistancePhoto(module: CapturedModule): void;
  /** Moves the stitched module, with these photos, to the captured ones. */
  finishInsufficientDistanceModule(photos: CapturedPhoto[]): void;
  reset(): void;
}

export const moduleStoreInitialState: ModuleStoreData = {
  currentModule: null,
  cameraPhotoModules: [],
};

const log = (message: string) => auditStore('ModuleStore', message);

export const createModuleStoreActions: CreateActions<ModuleStoreData, ModuleStoreActions> = (
  update,
  read,
  store,
) => ({
  setCurrentModule: (module) => {
    update({ currentModule: structuredClone(module) });
    log(`currentModule set to: ${module?.id ?? null}`);
  },
  setCameraPhotoModules: (modules) => {
    update({ cameraPhotoModules: structuredClone(modules) });
    log(`cameraPhotoModules set with ${modules.length} module(s)`);
  },
  addCapturedModule: (module) => {
    const { cameraPhotoModules } = read();
    const added = structuredClone(module);
    added.displayIndex ??= cameraPhotoModules.length + 1;
    if (added.protocol !== PhotoMode.HORIZONTAL) {
      added.moduleIndex ??= getNextModuleIndex(cameraPhotoModules);
    }
    update({ cameraPhotoModules: [...cameraPhotoModules, added] });
    log(`captured module added: ${module.id}`);
  },
  addInsufficientDistancePhoto: (module) => {
    const copy = structuredClone(module);
    const photo = copy.photos.at(0);
    if (photo) {
      const currentModule = read().currentModule ?? { ...copy, photos: [] };
      const isKnown = currentModule.photos.some(({ uri }) => uri === photo.uri);
      const photos = isKnown ? currentModule.photos : [...currentModule.photos, photo];
      update({ currentModule: { ...currentModule, photos } });
    }
    log(`insufficient-distance photo added: ${module.id}`);
  },
  finishInsufficientDistanceModule: (photos) => {
    const { currentModule, cameraPhotoModules } = read();
    if (!currentModule || photos.length === 0) return;
    const finished = {
      ...currentModule,
      photos: structuredClone(photos),
      displayIndex: cameraPhotoModules.length + 1,
      moduleIndex: getNextModuleIndex(cameraPhotoModules),
    };
    update({ cameraPhotoModules: [...cameraPhotoModules, finished], currentModule: null });
    log(`insufficient-distance module finished: ${finished.id}`);
  },
  reset: () => {
    update(store.getInitialState(), true);
    log('Module store has been reset to initial state');
  },
});

export const useModuleStore = createStore<ModuleStoreData & ModuleStoreActions>(
  (...operations) => ({
    ...moduleStoreInitialState,
    ...createModuleStoreActions(...operations),
  }),
);
