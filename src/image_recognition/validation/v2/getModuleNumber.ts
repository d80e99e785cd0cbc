import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';

/** The number by which the promoter knows the module; chest-freezer photos have only their place. */
export const getModuleNumber = (
  { moduleIndex, displayIndex }: Pick<CapturedModule, 'moduleIndex' | 'displayIndex'>,
  position: number,
): number => moduleIndex ?? displayIndex ?? position + 1;
