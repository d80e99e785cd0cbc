export const SEPARATOR = '-';

/** Where the pieces of a photo's file name stand when it is split at `SEPARATOR`. */
export const SurveyPhotoFileNameIndex = {
  DISPLAY_INDEX: 1,
  GROUP_INDEX: 2,
  PHOTO_INDEX: 3,
  PHOTO_MODE: 4,
} as const;
