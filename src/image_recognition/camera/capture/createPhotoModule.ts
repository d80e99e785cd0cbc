import {
  JobDisplayType,
  PhotoMode,
  ValidationStatus,
} from '@/image_recognition/state/enums/modules';
import type {
  CapturedModule,
  CapturedPhoto,
  ModuleMetadata,
} from '@/image_recognition/state/records/CapturedModule';
import { buildModuleTags } from '@/image_recognition/state/rules/buildModuleTags';

interface PhotoModule {
  id: string;
  protocol: PhotoMode;
  photo: CapturedPhoto;
  metadata: ModuleMetadata;
}

/** Creates the module of a new photo that isn't confirmed yet. */
export const createPhotoModule = ({
  id,
  protocol,
  photo,
  metadata,
}: PhotoModule): CapturedModule => ({
  id,
  landscape: photo.landscape,
  protocol,
  photos: [photo],
  displayType:
    protocol === PhotoMode.HORIZONTAL ? JobDisplayType.HORIZONTAL_FREEZER : JobDisplayType.SHELF,
  validationStatus: ValidationStatus.NOT_PROCESSED,
  metadata,
  tags: buildModuleTags(metadata.cameraLensType, protocol),
});
