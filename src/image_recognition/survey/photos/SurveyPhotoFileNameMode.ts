import { PhotoMode, PhotoModeFile } from '@/image_recognition/state/enums/modules';

/** The capture protocol's word in a photo's file name. */
export const SurveyPhotoFileNameMode = PhotoModeFile;
export type SurveyPhotoFileNameMode = PhotoModeFile;

const WORDS: Record<PhotoMode, SurveyPhotoFileNameMode> = {
  SUFFICIENT: SurveyPhotoFileNameMode.STANDARD,
  INSUFFICIENT: SurveyPhotoFileNameMode.STITCH,
  HORIZONTAL: SurveyPhotoFileNameMode.HFREEZER,
};

export const getSurveyPhotoFileNameMode = (mode: PhotoMode): SurveyPhotoFileNameMode => WORDS[mode];

export const getPhotoModeFromSurveyPhotoFileNameMode = (word: string): PhotoMode =>
  Object.values(PhotoMode).find((mode) => WORDS[mode] === word) ?? PhotoMode.SUFFICIENT;
