import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';

type Numbered = Pick<
  CapturedModule,
  'protocol' | 'moduleIndex' | 'freezerIndex' | 'freezerPhotoIndex'
>;

/** The numbers under which the recognition service knows a module. */
export const getDisplayAndModuleByJob = (module: Numbered): { display: number; module: number } =>
  module.protocol === PhotoMode.HORIZONTAL
    ? { display: module.freezerIndex ?? 1, module: module.freezerPhotoIndex ?? 1 }
    : { display: 1, module: module.moduleIndex ?? 1 };
