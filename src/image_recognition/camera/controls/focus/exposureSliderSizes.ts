import { horizontalScale, verticalScale } from '@/image_recognition/components/screenScale';

export const SLIDER_LENGTH = verticalScale(100);
export const SLIDER_THICKNESS = horizontalScale(28);
export const THUMB_SIZE = horizontalScale(16);
export const TRACK_WIDTH = horizontalScale(1);
export const FOCUS_YELLOW = '#FFFF00';
