import { ModuleTags, type PhotoMode } from '@/image_recognition/state/enums/modules';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';

const LENS_TAGS: Record<ZoomFactor, ModuleTags> = {
  0.5: ModuleTags.LENS_ULTRAWIDE,
  1: ModuleTags.LENS_NORMAL,
};

const PROTOCOL_TAGS: Record<PhotoMode, ModuleTags> = {
  SUFFICIENT: ModuleTags.PROTOCOL_DISTANCE,
  INSUFFICIENT: ModuleTags.PROTOCOL_NO_DISTANCE,
  HORIZONTAL: ModuleTags.PROTOCOL_FREEZER,
};

/** Tells the recognition service how a module was photographed. */
export function buildModuleTags(
  zoomFactor: ZoomFactor | undefined,
  photoMode: PhotoMode | undefined,
): ModuleTags[] {
  const tags: ModuleTags[] = [];
  if (zoomFactor) tags.push(LENS_TAGS[zoomFactor]);
  if (photoMode) tags.push(PROTOCOL_TAGS[photoMode]);
  return tags;
}
