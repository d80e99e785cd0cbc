import type { ModuleRecord } from '@/database/schemas/imageRecognition';
import type { SavedPhoto } from '@/image_recognition/survey/photos/savePhotos';

/** The modules of a finished survey, from its photos in their order. */
export function mapSavedPhotosToModuleEntity(photos: SavedPhoto[]): ModuleRecord[] {
  const modules = new Map<string, ModuleRecord>();
  for (const { filename, moduleId, moduleIndex, jobPk, ...rest } of photos) {
    const module = modules.get(moduleId) ?? {
      ...rest,
      id: moduleId,
      index: moduleIndex,
      jobPk: jobPk ?? null,
      sentAt: null,
      photos: [],
    };
    module.photos.push({ filename });
    modules.set(moduleId, module);
  }
  return [...modules.values()];
}
