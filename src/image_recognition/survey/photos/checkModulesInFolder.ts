import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import { buildModuleTags } from '@/image_recognition/state/rules/buildModuleTags';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import {
  JobDisplayType,
  PhotoMode,
  ValidationStatus,
} from '@/image_recognition/state/enums/modules';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { adoptFormerPhotos } from '@/image_recognition/survey/photos/adoptFormerPhotos';
import { settleInterruptedFinishing } from '@/image_recognition/survey/photos/finishWithPhotos';
import { listPhotoPaths } from '@/image_recognition/survey/photos/moduleFolder';
import { renumberModules } from '@/image_recognition/survey/photos/renumberModules';
import { sortPhotoNames, type NamedPhoto } from '@/image_recognition/survey/photos/sortPhotoNames';

/** The modules of the current survey item that were photographed before the app ended. */
export async function checkModulesInFolder(): Promise<CapturedModule[]> {
  try {
    await settleInterruptedFinishing();
    await adoptFormerPhotos();
    const paths = await listPhotoPaths();
    if (paths.length === 0) return [];

    const modules = renumberModules(sortPhotoNames(paths).map(toModule));
    auditLog(LoggerModules.IR_SPLASH_SCREEN).info(
      `Restoring modules from folder: ${stringifyForLog(modules)}`,
    );
    return modules;
  } catch (error) {
    auditLog(LoggerModules.IR_CAMERA).error(`Error checking modules in folder: ${error}`);
    return [];
  }
}

function toModule(photos: NamedPhoto[], position: number): CapturedModule {
  const [{ photoMode, groupIndex, photoIndex }] = photos;
  const isFreezer = photoMode === PhotoMode.HORIZONTAL;
  return {
    id: generateV4Uuid(),
    photos: photos.map(({ name }) => ({ uri: formatFilePhotoPath(name) })),
    protocol: photoMode,
    displayIndex: position + 1,
    displayType: isFreezer ? JobDisplayType.HORIZONTAL_FREEZER : JobDisplayType.SHELF,
    validationStatus: ValidationStatus.NOT_PROCESSED,
    tags: buildModuleTags(undefined, photoMode),
    ...(isFreezer && { freezerIndex: groupIndex, freezerPhotoIndex: photoIndex }),
  };
}
