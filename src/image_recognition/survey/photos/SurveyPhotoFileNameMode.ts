import { PhotoMode } from '@/image_recognition/state/enums/PhotoMode';

/** The capture protocol's word in a photo's file name. */
export const SurveyPhotoFileNameMode = {
  STANDARD: 'STANDARD',
  STITCH: 'STITCH',
  HFREEZER: 'HFREEZER',
} as const;

export type SurveyPhotoFileNameMode =
  (typeof SurveyPhotoFileNameMode)[keyof typeof SurveyPhotoFileNameMode];

const MODES: Record<SurveyPhotoFileNameMode, PhotoMode> = {
  STANDARD: PhotoMode.SUFFICIENT,
  STITCH: PhotoMode.INSUFFICIENT,
  HFREEZER: PhotoMode.HORIZONTAL,
};

const WORDS: Record<PhotoMode, SurveyPhotoFileNameMode> = {
  SUFFICIENT: SurveyPhotoFileNameMode.STANDARD,
  INSUFFICIENT: SurveyPhotoFileNameMode.STITCH,
  HORIZONTAL: SurveyPhotoFileNameMode.HFREEZER,
};

export const getSurveyPhotoFileNameMode = (mode: PhotoMode): SurveyPhotoFileNameMode => WORDS[mode];

export const getPhotoModeFromSurveyPhotoFileNameMode = (word: string): PhotoMode =>
  Object.hasOwn(MODES, word) ? MODES[word as SurveyPhotoFileNameMode] : PhotoMode.SUFFICIENT;
