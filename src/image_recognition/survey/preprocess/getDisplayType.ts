import { JobDisplayType } from '@/image_recognition/state/enums/modules';

/** The service wants to be told of chest freezers only. */
export const getDisplayType = (displayType: string): JobDisplayType | undefined =>
  displayType === JobDisplayType.HORIZONTAL_FREEZER ? displayType : undefined;
